/*
 * Gives administrators a button on the host's page that opens the host's admin row in a dialog.
 * The open state is local, and the button as well as the dialog can end it.
 */
import { useState } from 'react';
import type { Account } from 'core/records/account';
import type { PublicHostProfile } from 'core/records/host';
import { withRealAccount } from 'modules/auth/with-account';
import { AdminHostRow } from 'modules/experience/components/admin/AdminHostRow';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import styles from './HostAdminPanel.module.css';

/** Shortcuts for our own people, whomever they act as. */
export const HostAdminPanel = withRealAccount(({ realAccount, host }: { realAccount?: Account; host?: PublicHostProfile }) => {
  const [isOpen, setIsOpen] = useState(false);
  // Judged by the real account, so the button remains while an administrator acts as someone else.
  // It must come after useState, since hooks have to run in the same order on every render.
  if (!realAccount?.is_admin || !host) return null;
  return (
    <>
      <button type="button" className={styles.HostAdminButton} onClick={() => setIsOpen(!isOpen)}>
        admin
      </button>
      <Modal show={isOpen} aria-label="admin" onClose={() => setIsOpen(false)}>
        <ModalBody>
          <AdminHostRow hasPictures host={host} />
        </ModalBody>
      </Modal>
    </>
  );
});
