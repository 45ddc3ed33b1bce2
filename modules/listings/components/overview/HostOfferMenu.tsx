/*
 * Puts a round cog button on the page and attaches a popover that holds the delete button. One
 * boolean decides whether the popover shows, and the deletion itself is left to the caller through
 * onDelete.
 */
import { useState } from 'react';
import { CogIcon } from 'modules/icons/components/CogIcon';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './HostOfferMenu.module.css';

/** What is rarely done with a tour. */
export function HostOfferMenu({ title, onDelete }: { title: string; onDelete: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the popover's own onClose and the delete button, whereas the cog button toggles.
  const close = () => setIsOpen(false);
  return (
    <div className={styles.HostOfferMenu}>
      <RoundButton label={`More options: ${title}`} aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)}>
        <CogIcon width={16} height={16} />
      </RoundButton>
      <Popover show={isOpen} noBackdrop name="hostOfferMenu" className={styles.DropDown} onClose={close}>
        <button
          type="button"
          className={styles.DeleteButton}
          onClick={() => {
            // Closes the menu before the caller's handler runs, so the menu does not depend on
            // what onDelete does.
            close();
            onDelete();
          }}
        >
          Delete offer
        </button>
      </Popover>
    </div>
  );
}
