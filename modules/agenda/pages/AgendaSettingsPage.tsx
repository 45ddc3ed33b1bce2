/*
 * Links to the two settings, each drawn from one entry of a fixed list with its heading,
 * explanation and link. Nothing is loaded or saved here; the pages behind the links do that.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { CogIcon } from 'modules/icons/components/CogIcon';
import { Page } from 'modules/page/components/Page';
import { Link } from 'modules/ui/components/buttons/Link';
import { SettingsTopBar } from '../components/settings/SettingsTopBar';
import styles from './AgendaSettingsPage.module.css';

/**
 * The heading, text and link are translation keys, whereas label goes to analytics as it stands
 * and so reads the same in every language. The address also serves as the React key, so no two
 * entries may share one. The second entry leads out of the agenda to the host's profile.
 */
const SETTINGS = [
  {
    heading: 'HostAgenda.BookAheadTime.BookAheadTime',
    text: 'HostAgenda.Settings.bookAheadText',
    link: 'HostAgenda.Settings.editBookAhead',
    to: '/host-agenda/settings/book-ahead-time/',
    label: 'Edit your book ahead time',
  },
  {
    heading: 'HostAgenda.Settings.hostingHours',
    text: 'HostAgenda.Settings.hostingHoursText',
    link: 'HostAgenda.Settings.editHostingHours',
    to: '/host/profile/hosting-hours/',
    label: 'Edit your hosting hours',
  },
] as const;

/** What decides when guests can book the host. */
export default function AgendaSettingsPage() {
  const { t } = useTranslation();
  // The bar above shows the same words without the icon. The page's title is a text of its own,
  // since it is given apart from this element.
  const heading = (
    <span className={styles.Heading}>
      <CogIcon width={24} height={24} />
      {t('HostAgenda.Title.settings')}
    </span>
  );
  return (
    <>
      <SettingsTopBar title={t('HostAgenda.Title.settings')} above="/host-agenda/" />
      <Page title={t('HostAgenda.Settings.title')} heading={heading} column="narrow">
        <p>{t('HostAgenda.Settings.intro')}</p>
        <ul className={styles.List}>
          {SETTINGS.map((setting) => (
            <li key={setting.to} className={styles.Setting}>
              <h2 className={styles.Title}>{t(setting.heading)}</h2>
              <p>{t(setting.text)}</p>
              <Link
                to={setting.to}
                className={styles.Link}
                onClick={() => Analytics.track('Host agenda', 'Click', setting.label)}
              >
                {t(setting.link)}
                <ChevronIcon width={7} height={12} />
              </Link>
            </li>
          ))}
        </ul>
      </Page>
    </>
  );
}
