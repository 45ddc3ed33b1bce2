/*
 * Asks for a confirmation and then removes the licences through removeAll. It uses useForm without
 * any fields, just for its sending and error states, so a failure shows a warning in the dialog,
 * where the host can try again or go back.
 */
import { announce } from 'core/browser/announce';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { PathDialog } from 'modules/page/components/PathDialog';
import type { Licenses } from 'modules/profile/use-licenses';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from '../frame/Question.module.css';
import { WarningMessage } from '../frame/WarningMessage';
import { LICENSE_PAGE } from './license-page';

/**
 * Shared by the dialog itself, the button that backs out and the end of a removal. It needs no
 * state, as there is no input that could be lost.
 */
const close = () => browserHistory.goBack(LICENSE_PAGE);

/** Asks before all licences go at once. */
export function RemoveLicensesModal({ removeAll }: Pick<Licenses, 'removeAll'>) {
  const { t } = useTranslation();
  const removal = useForm({
    start: {},
    send: removeAll,
    // The dialog is about to go and can't show a message of its own, so the success is announced
    // instead.
    leadOn() {
      announce(t('HostProfile.Frame.saved'));
      close();
    },
  });
  return (
    <PathDialog page={LICENSE_PAGE} path="remove-licenses" onClose={close}>
      <ModalBody className={styles.Body}>
        <h2>{t('HostProfile.Licenses.sure')}</h2>
        <Paragraph>{t('HostProfile.Licenses.sureText')}</Paragraph>
        {removal.error && <WarningMessage text={t('HostProfile.Frame.notSaved')} />}
      </ModalBody>
      <ModalFooter className={styles.Footer}>
        <Button type="button" size="S" invertedBorder onClick={close}>
          {t('HostProfile.Licenses.takeMeBack')}
        </Button>
        <Button type="button" size="S" isLoading={removal.isSending} onClick={() => void removal.submit()}>
          {t('HostProfile.Licenses.removeAll')}
        </Button>
      </ModalFooter>
    </PathDialog>
  );
}
