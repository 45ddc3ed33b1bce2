/*
 * Draws a host's progress as a heading with the count, a row of steps and a line of text. The row
 * is one progress bar to assistive technology, with its range and value in ARIA attributes, while
 * the single steps differ by style alone.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './ProfileProgressBar.module.css';

interface Props {
  /** How many sections there are. */
  nrOfSteps: number;
  /**
   * With 2 of 7, steps 1 and 2 are completed and 3 is current. With 7 of 7 no step is current.
   */
  stepsCompleted: number;
  /** Smaller, as one of many cards. */
  isOnHome?: boolean;
}

/** How much of a host's profile is filled in. */
export function ProfileProgressBar({ nrOfSteps, stepsCompleted, isOnHome = false }: Props) {
  const { t, rich } = useTranslation();
  // Handed to `rich` as an element, so the translation decides where in the sentence it stands.
  const count = (
    <Strong color="razzmatazz">
      {stepsCompleted}/{nrOfSteps}
    </Strong>
  );
  const Title = isOnHome ? 'h3' : 'h2';
  // Counted from 1, so that a step can be compared with `stepsCompleted` directly.
  const steps = Array.from({ length: nrOfSteps }, (_, at) => at + 1);
  return (
    <div>
      <Title className={clsx(styles.Title, !isOnHome && styles.Large)}>{rich('HostProfile.Progress.count', { count })}</Title>
      <div
        role="progressbar"
        aria-label={t('HostProfile.Progress.label')}
        aria-valuemin={0}
        aria-valuemax={nrOfSteps}
        aria-valuenow={stepsCompleted}
        aria-valuetext={t('HostProfile.Progress.label')}
        className={styles.Steps}
      >
        {steps.map((step) => (
          <span
            key={step}
            className={clsx(
              styles.Step,
              step <= stepsCompleted && styles.Completed,
              step === stepsCompleted + 1 && styles.Current,
            )}
          />
        ))}
      </div>
      <Paragraph>{t('HostProfile.Progress.text')}</Paragraph>
    </div>
  );
}
