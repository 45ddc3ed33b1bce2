/*
 * Puts together the settings page for notice before bookings: a greeting with the host's name,
 * then the general setting and the list of exceptions. The page itself only reads the account and
 * keeps no state; the two settings components get no props from it.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { Page } from 'modules/page/components/Page';
import { BookAheadExceptionList } from '../components/settings/BookAheadExceptionList';
import { BookAheadTimeSetting } from '../components/settings/BookAheadTimeSetting';
import { SettingsTopBar } from '../components/settings/SettingsTopBar';
import styles from '../components/settings/BookAheadTime.module.css';

/** How long before a tour guests have to book it. */
export default function BookAheadTimePage() {
  const { t, rich } = useTranslation();
  // `||` rather than `??`, so that an empty first name, like a missing account, gives way to the
  // translated word.
  const name = useAccount().account?.firstName || t('HostAgenda.Settings.there');
  const heading = (
    <>
      {rich('HostAgenda.Settings.hi', { name: <span className={styles.Name}>{name}</span> })}
      <br />
      {t('HostAgenda.BookAheadTime.title')}
    </>
  );
  return (
    <>
      <SettingsTopBar above="/host-agenda/settings/" />
      <Page title={t('HostAgenda.BookAheadTime.BookAheadTime')} heading={heading} column="narrow">
        <BookAheadTimeSetting />
        <BookAheadExceptionList />
      </Page>
    </>
  );
}
