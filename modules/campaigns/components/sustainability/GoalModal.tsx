/*
 * Shows one goal in a dialog: title, introduction, text and a list of actions. The dialog keeps no
 * open or closed state. It is shown for as long as it is rendered, and closing it is a step in the
 * browser history, after which the parent decides what is on the page.
 */
import { useId } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import type { SustainabilityGoal } from 'modules/campaigns/sustainability/goals';
import styles from './GoalModal.module.css';

/**
 * Shared by the dialog's onClose and the button, so both ways out do the same. It needs nothing
 * from the component and can stand outside it.
 */
const close = () => browserHistory.goBack('/sustainability/');

/** What we do for one goal, over the page. */
export function GoalModal({ title, intro, text, actionPoints }: SustainabilityGoal) {
  // Links the dialog to its h1, so that a screen reader announces the goal's title as the dialog's
  // name.
  const titleId = useId();
  // hideClose goes with the button below, which takes the place of the dialog's own.
  return (
    <Modal show hideClose fullscreen={useIsMobile()} aria-labelledby={titleId} className={styles.Modal} onClose={close}>
      <button type="button" aria-label="Close modal" className={styles.CloseButton} onClick={close}>
        <CrossIcon width={14} height={14} className={styles.CloseIcon} />
      </button>
      {/* On a phone it scrolls and has nothing else to reach by keyboard. */}
      <ModalBody tabIndex={0} className={styles.ModalBody}>
        <h1 id={titleId} className={styles.Title}>
          {title}
        </h1>
        <p className={styles.Intro}>{intro}</p>
        <p>{text}</p>
        <div className={styles.BottomContainer}>
          <h2 className={styles.SubTitle}>How we take action:</h2>
          <ul className={styles.ActionPoints}>
            {actionPoints.map((point) => (
              <li key={point} className={styles.ActionPoint}>
                <CheckmarkIcon width={17} height={15} className={styles.CheckmarkIcon} />
                {point}
              </li>
            ))}
          </ul>
        </div>
      </ModalBody>
    </Modal>
  );
}
