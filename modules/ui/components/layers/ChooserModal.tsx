import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { Button } from '../buttons/Button';
import styles from './ChooserModal.module.css';
import { Modal, ModalBody, ModalFooter } from './Modal';
import { TopBar } from '../layout/TopBar';

interface Props {
  title: string;
  /** By the way back, by Escape and by a press outside. */
  onClose: () => void;
  saveText: string;
  onSave: () => void;
  isSaving?: boolean;
  /** Stands at the right end of the bar. */
  actions?: ReactNode;
  className?: string;
  children: ReactNode;
}

/** A dialog to choose something in: a bar that leads back, the choice, and a button to save it. It fills a phone's screen. */
export function ChooserModal({ title, onClose, saveText, onSave, isSaving, actions, className, children }: Props) {
  const isMobile = useIsMobile();
  return (
    <Modal show hideClose fullscreen={isMobile} className={className} aria-label={title} onClose={onClose}>
      <TopBar
        className={styles.Bar}
        title={!isMobile && <h2 className={styles.BarTitle}>{title}</h2>}
        onBack={onClose}
        actions={actions}
        noBorder={isMobile}
      />
      {isMobile && <h2 className={styles.Title}>{title}</h2>}
      <ModalBody className={styles.Body}>{children}</ModalBody>
      <ModalFooter>
        <Button gradient fullWidth isLoading={isSaving} onClick={onSave}>
          {saveText}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
