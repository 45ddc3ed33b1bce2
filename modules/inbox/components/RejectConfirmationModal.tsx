/*
 * Puts the question in a dialog whose address names both the contact and the request, and sends
 * the refusal when the second button is pressed. Closing and cancelling leave through the same
 * `close` that is handed to the change as its way on. An error is drawn in the dialog's body with
 * the buttons still below it, so the refusal can be tried again from there.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { useChange } from 'core/queries/use-change';
import { Button } from 'modules/ui/components/buttons/Button';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { Modal, ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import { useInbox } from 'modules/conversations/use-inbox';
import { useContactListPath } from 'modules/inbox/use-contact-list-path';
import styles from './RejectConfirmationModal.module.css';

/** Asks a host once more before a guest's wish for an offer is turned down. */
export function RejectConfirmationModal() {
  const { t } = useTranslation();
  const { id, messageId } = useParams<{ id: string; messageId: string }>();
  const { path } = useContactListPath();
  const { rejectUserRequest } = useInbox().actions.messages;
  // The address handed over is that of the contact below the list's path: `/messages` and the id
  // `7` give `/messages/7/`.
  const close = () => browserHistory.goBack(`${path}/${id}/`);
  const rejecting = useChange({
    // What the address calls `messageId` goes out as `requestId`: the request is named by the id
    // of its message.
    send: () => rejectUserRequest({ contactId: id, requestId: messageId }),
    leadOn: close,
  });

  return (
    <Modal show className={styles.Modal} onClose={close}>
      <ModalHeader hasBorder>
        <h2 className={styles.Title}>{t('Inbox.Request.rejectTitle')}</h2>
      </ModalHeader>
      <ModalBody>
        <p>{t('Inbox.Request.rejectQuestion')}</p>
        {rejecting.error && <FieldError>{rejecting.error}</FieldError>}
      </ModalBody>
      <ModalFooter>
        <Button invertedBorder onClick={close}>
          {t('Inbox.Share.cancel')}
        </Button>
        <Button isLoading={rejecting.isRunning} onClick={() => void rejecting.run()}>
          {t('Inbox.Request.reject')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
