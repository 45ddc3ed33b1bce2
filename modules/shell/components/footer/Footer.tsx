/*
 * Draws the footer in three parts: the social links, the blocks of text links, and a last row with
 * the year and the legal pages. Footer asks once whether the window is a phone's and hands the
 * answer to the upper two, which then leave out the wordmark and the button back to the top. The
 * blocks come from footerBlocks, called at each drawing, and their texts are translated here.
 */
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper } from 'core/navigation/external-pages';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { pageSettings } from 'core/settings/pages';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { SocialIcon } from 'modules/icons/components/SocialIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { footerBlocks } from './footer-links';
import styles from './Footer.module.css';

/**
 * Read once when the module loads, so a page left open over New Year keeps the old year until it
 * is loaded again.
 */
const year = new Date().getFullYear();

/**
 * Each key serves three times: as the name of the icon, as the key of the address in
 * pageSettings.socialPages, and as the key in the list. The value is what a screen reader says,
 * since the link holds nothing but a picture.
 */
const NETWORKS = {
  facebook: 'Facebook',
  instagram: 'Instagram',
  youtube: 'YouTube',
  twitter: 'Twitter',
  pinterest: 'Pinterest',
  messenger: 'Facebook Messenger',
} as const;
/**
 * Object.keys gives plain strings, so the list below is cast to this type to index the addresses
 * and names.
 */
type Network = keyof typeof NETWORKS;

/**
 * Spread into links that leave the page open behind them. The rel value keeps the new tab from
 * reaching this window through window.opener and sends no referrer.
 */
const newTab = { target: '_blank', rel: 'noopener noreferrer' } as const;

/** What stands at the end of every page on the web. */
export default function Footer() {
  const isMobile = useIsMobile();
  return (
    <div className={styles.Footer}>
      <PageContainer component="footer">
        <FooterTop isMobile={isMobile} />
        <FooterMiddle isMobile={isMobile} />
        <FooterBottom />
      </PageContainer>
    </div>
  );
}

function FooterTop({ isMobile }: { isMobile: boolean }) {
  // The icons are drawn once this part comes within 100 pixels of the visible area, and they stay
  // from then on. The links themselves are there from the start, so their addresses and labels
  // don't wait for scrolling.
  const [watch, isNear] = useInView({ rootMargin: '100px', triggerOnce: true });
  return (
    <div ref={watch} className={styles.Top}>
      {!isMobile && <LogoWordmark width={190} height={30} className={styles.Wordmark} />}
      <ul className={styles.Social}>
        {(Object.keys(NETWORKS) as Network[]).map((name) => (
          <li key={name}>
            <a {...newTab} href={pageSettings.socialPages[name]} aria-label={NETWORKS[name]}>
              {isNear && <SocialIcon name={name} width={20} height={20} fill="#fff" />}
            </a>
          </li>
        ))}
      </ul>
    </div>
  );
}

/**
 * A text that is a plain string is shown as it stands, one with a key is translated. Titles and
 * addresses double as React keys, so two links in one block must not share an address.
 */
function FooterMiddle({ isMobile }: { isMobile: boolean }) {
  const { t } = useTranslation();
  return (
    <div className={styles.Middle}>
      {footerBlocks().map(({ title, links }) => (
        <section key={title}>
          <h2 className={styles.Title}>{t(title)}</h2>
          <ul className={styles.Links}>
            {links.map(({ text, to }) => (
              <li key={to}>
                <a {...newTab} href={to}>
                  {typeof text === 'string' ? text : t(text.key)}
                </a>
              </li>
            ))}
          </ul>
        </section>
      ))}
      {!isMobile && (
        <button type="button" aria-label="Scroll back to top" className={styles.ToTop} onClick={() => window.scrollTo(0, 0)}>
          <ChevronIcon direction="top" width={12} height={7} />
        </button>
      )}
    </div>
  );
}

/**
 * The home link goes through the router in the same tab, while the privacy and cookie pages open
 * in a new one.
 */
function FooterBottom() {
  const { t } = useTranslation();
  return (
    <div className={styles.Bottom}>
      <p>
        ©&nbsp;{year}
        <i>|</i>
        <Link to={withCurrentLanguagePrefix('/')}>Tavendi</Link>
        <i>|</i>
        <a {...newTab} href={UrlHelper.url('/info/privacy-policy/')}>
          {t('Footer.Links.privacy')}
        </a>
        <i>|</i>
        <a {...newTab} href={UrlHelper.url('/info/cookie-policy/')}>
          {t('Footer.Links.cookies')}
        </a>
      </p>
      <p>See a city through local eyes</p>
    </div>
  );
}
