/*
 * Closes the flow of entering hosting hours: a team member's header, thanks with the host's first
 * name, the weekly hours and one button. The number comes in as a prop and nothing is stored here.
 * Where the button leads depends on the state of the current location.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { hostSettings } from 'core/settings/hosts';
import { useOwnAccount } from 'modules/profile/use-own-account';
import { Button } from 'modules/ui/components/buttons/Button';
import { ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { TeamMemberHeader } from './TeamMemberHeader';
import styles from './HostingHoursSuccess.module.css';

/** Thanks for hosting hours, and leads back to what asked for them. */
export function HostingHoursSuccess({ hours }: { hours: number }) {
  // The language also formats the number: 12.5 reads "12,5" in German.
  const { t, language } = useTranslation();
  const { firstName } = useOwnAccount();
  const { state } = useLocation();
  // With an origin, two history entries are stepped back over. Without one, the current entry is
  // replaced, so that Back doesn't return to these thanks.
  const leave = () => (state?.origin ? browserHistory.go(-2) : browserHistory.replace('/host/profile/'));
  return (
    <>
      <TeamMemberHeader {...hostSettings.hostTeam.marketing} role={t('HostProfile.Hours.marketeer')} />
      <ModalBody className={styles.Body}>
        <h2>
          {t('HostProfile.Hours.thanks', { firstName })}
          <br />
          {t('HostProfile.Hours.isSaved')}
        </h2>
        <Paragraph>{t('HostProfile.Hours.isSet', { hours: hours.toLocaleString(language) })}</Paragraph>
        <Paragraph>{t('HostProfile.Hours.isSetMore')}</Paragraph>
      </ModalBody>
      <ModalFooter>
        <Button type="button" onClick={leave}>
          {t('HostProfile.Hours.done')}
        </Button>
      </ModalFooter>
    </>
  );
}
