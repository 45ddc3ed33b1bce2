import { useState } from 'react';
import { failureText } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { Button } from 'modules/ui/components/buttons/Button';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { Modal, ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import { useInbox } from 'modules/conversations/use-inbox';
import styles from './RejectConfirmationModal.module.css';

/** Asks a host once more before a guest's wish for an offer is turned down. */
export function RejectConfirmationModal() {
  const { t } = useTranslation();
  const { messageId } = useParams<{ messageId: string }>();
  const { rejectUserRequest } = useInbox().actions.messages;
  const [isRejecting, setIsRejecting] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const close = () => browserHistory.goBack('/messages/');

  async function reject() {
    setIsRejecting(true);
    setFailure(undefined);
    try {
      await rejectUserRequest({ requestId: messageId });
      close();
    } catch (error) {
      setFailure(error);
    }
    setIsRejecting(false);
  }

  return (
    <Modal show className={styles.Modal} onClose={close}>
      <ModalHeader hasBorder>
        <h2 className={styles.Title}>{t('Inbox.Request.rejectTitle')}</h2>
      </ModalHeader>
      <ModalBody>
        <p>{t('Inbox.Request.rejectQuestion')}</p>
        {!!failure && <FieldError>{failureText(failure)}</FieldError>}
      </ModalBody>
      <ModalFooter>
        <Button invertedBorder onClick={close}>
          {t('Inbox.Share.cancel')}
        </Button>
        <Button isLoading={isRejecting} onClick={reject}>
          {t('Inbox.Request.reject')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
