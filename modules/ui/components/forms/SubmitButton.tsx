import type { ComponentProps } from 'react';
import { Button } from '../buttons/Button';
import styles from './SubmitButton.module.css';

interface Props extends Omit<ComponentProps<typeof Button>, 'type' | 'isLoading'> {
  text: string;
  loading?: boolean;
}

/** The one main step of a form. It shows that the form is on its way, and takes no further press. */
export const SubmitButton = ({ text, loading, ...rest }: Props) => (
  <Button gradient fullWidth className={styles.SubmitButton} {...rest} type="submit" isLoading={loading}>
    {text}
  </Button>
);
