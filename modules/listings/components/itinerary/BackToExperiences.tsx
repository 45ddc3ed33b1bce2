import { browserHistory } from 'core/navigation/history';
import { BackButton } from 'modules/ui/components/buttons/BackButton';
import styles from './BackToExperiences.module.css';

/** One step back; to the host's experiences when the page was opened by its address. */
export const BackToExperiences = () => (
  <BackButton className={styles.Back} onClick={() => browserHistory.goBack('/host/experiences/')} />
);
