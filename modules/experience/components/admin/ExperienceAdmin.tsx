/*
 * Puts an admin button on an experience's page that opens a menu in a modal. Whether it shows
 * depends on the real account behind the session, not on the one being acted as. The menu's code
 * is loaded apart, when the modal first renders it, with loading dots meanwhile.
 */
import { lazy, Suspense, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import type { Account } from 'core/records/account';
import type { Experience } from 'core/records/experience';
import { useAccount } from 'modules/auth/use-account';
import { withRealAccount } from 'modules/auth/with-account';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './ExperienceAdmin.module.css';

const ExperienceAdminMenu = lazy(() => importWithRetry(() => import('./ExperienceAdminMenu')));

/** Shortcuts for our own people, whomever they act as. */
export const ExperienceAdmin = withRealAccount(
  ({ realAccount, experience }: { realAccount?: Account; experience: Experience }) => {
    const isLoggedIn = !!useAccount().account;
    const [isOpen, setIsOpen] = useState(false);
    // Both must hold: somebody is logged in, and the real account is an admin. The hooks stand
    // above this return because their order has to be the same in every render.
    if (!isLoggedIn || !realAccount?.is_admin) return null;
    return (
      <>
        <button type="button" className={styles.ExperienceAdminButton} onClick={() => setIsOpen(!isOpen)}>
          admin
        </button>
        <Modal show={isOpen} className={styles.Modal} aria-label="admin" onClose={() => setIsOpen(false)}>
          <ModalBody>
            <Suspense fallback={<LoadingDots />}>
              <ExperienceAdminMenu experience={experience} />
            </Suspense>
          </ModalBody>
        </Modal>
      </>
    );
  },
);
