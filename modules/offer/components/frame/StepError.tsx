import { FieldError } from 'modules/ui/components/inputs/FieldError';
import styles from './StepError.module.css';

interface Props {
  /** For the field that it is about. */
  id?: string;
  children?: string | false;
}

const show = (error: HTMLElement | null) => error?.scrollIntoView?.({ block: 'nearest' });

/** What keeps a step from being saved. It comes into sight, and is read aloud. */
export const StepError = ({ id, children }: Props) => (
  <div ref={children ? show : undefined} role="alert" className={styles.StepError}>
    {children && <FieldError id={id}>{children}</FieldError>}
  </div>
);
