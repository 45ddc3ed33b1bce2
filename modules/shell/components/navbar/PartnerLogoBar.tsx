/*
 * Draws a partner's logo, a separator, the partnership text and a link to the host home that holds
 * our own wordmark and mark. Without a logo address, the company's name stands in bold instead. A
 * partner that brings no imageOptions gets a height of 32, which goes both to the image element
 * and to the options for its picture; one that brings 48 gets 48 in both.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { LogoMark } from 'modules/icons/components/LogoMark';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import type { NavbarCobranding } from './cobranding';
import styles from './PartnerLogoBar.module.css';

/** A partner's logo in front of our name. */
export default function PartnerLogoBar({ companyName, companyLogo, imageOptions = { height: 32 } }: NavbarCobranding) {
  const { t } = useTranslation();
  return (
    <div className={styles.PartnerLogoBar}>
      {companyLogo ? (
        <Image
          src={companyLogo}
          alt={`${companyName} logo`}
          height={imageOptions.height}
          options={imageOptions}
          className={styles.Logo}
        />
      ) : (
        <strong className={styles.Name}>{companyName}</strong>
      )}
      <i className={styles.Separator}>|</i>
      <span className={styles.Text}>{t('Partners.Login.inPartnershipWith')}</span>
      <Link to="/host/home/" aria-label="Tavendi" className={styles.Wordmark}>
        <LogoWordmark width={100} height={16} className={styles.Words} />
        <LogoMark width={36} height={19} className={styles.Mark} />
      </Link>
    </div>
  );
}
