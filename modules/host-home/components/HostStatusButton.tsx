/*
 * Turns the host's status into a button to the page where it is managed. The wrapper is drawn in
 * any state, and what stands in it depends on how the request went: nothing at first, the label
 * when loaded, or another try after a failure.
 */
import { HostStatusType } from 'core/constants/host-status';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { getHostStatusLabel, useHostStatus } from '../use-host-status';
import styles from './HostStatusButton.module.css';

/** Says whether guests can book, and leads to where that is changed. Its place is kept until the status is known. */
export function HostStatusButton() {
  const { status, type, retry } = useHostStatus();
  // An inactive host cannot change the status from here: the button still names it, but is
  // disabled and loses its arrow.
  const isFinal = type === HostStatusType.INACTIVE;
  return (
    <div className={styles.HostStatus}>
      {status === LOADING_STATUS.LOADED && type && (
        <NavigationButton className={styles.Button} data-status={type} disabled={isFinal} to="/host/manage-status/">
          Status: {getHostStatusLabel(type)} {!isFinal && <ChevronIcon direction="right" width={7} height={12} />}
        </NavigationButton>
      )}
      {status === LOADING_STATUS.FAILED && (
        <button type="button" className={styles.Button} onClick={retry}>
          Status: try again
        </button>
      )}
    </div>
  );
}
