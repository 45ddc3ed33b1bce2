import { useId, useState, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { HelpButton } from 'modules/ui/components/buttons/HelpButton';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody, type ModalProps } from 'modules/ui/components/layers/Modal';
import styles from './OfferHelp.module.css';

interface Advice {
  icon?: ReactNode;
  title: string;
  text: string;
}

interface Props extends Pick<ModalProps, 'show' | 'onClose' | 'portalId'> {
  title: ReactNode;
  advice: readonly Advice[];
}

/** Some advice, to be read and closed. */
export function OfferHelpModal({ title, advice, onClose, ...modal }: Props) {
  const { t } = useTranslation();
  const headingId = useId();
  return (
    <Modal {...modal} hideClose className={styles.Modal} aria-labelledby={headingId} onClose={onClose}>
      <ModalBody data-test-id="HelpModal" className={styles.Body}>
        <h2 id={headingId} className={styles.Title}>
          {title}
        </h2>
        <ul className={styles.List}>
          {advice.map(({ icon, title: heading, text }) => (
            <li key={heading}>
              {icon && <span className={styles.Icon}>{icon}</span>}
              <div>
                <h3>{heading}</h3>
                <p>{text}</p>
              </div>
            </li>
          ))}
        </ul>
        <Button gradient fullWidth type="button" onClick={onClose}>
          {t('PersonalizedOfferForm.HelpModal.button')}
        </Button>
      </ModalBody>
    </Modal>
  );
}

/** A question mark beside a text, and the advice that it opens. */
export function OfferHelp({ label, ...modal }: Omit<Props, 'show' | 'onClose'> & { label: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <HelpButton label={label} isOpen={isOpen} onClick={() => setIsOpen(!isOpen)} />
      <OfferHelpModal {...modal} show={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
