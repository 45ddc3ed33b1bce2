import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { Party } from 'modules/experience/use-price-per-person';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './BookBox.module.css';
import { DesktopPeopleSelector } from './DesktopPeopleSelector';
import { ExperiencePrice } from './ExperiencePrice';
import { KidsForFree } from './KidsForFree';
import type { useOpenChoice } from './use-open-choice';

interface Props extends Required<Party> {
  ref?: Ref<HTMLDivElement>;
  experience: Experience;
  /** The stars of who or what is booked. */
  rating: ReactNode;
  /** Where the day and the time are chosen. */
  children: ReactNode;
  choices: ReturnType<typeof useOpenChoice>;
  /** With whom. */
  host: ReactNode;
  buttonText: string;
  onPress: () => void;
  isBooking: boolean;
  hasFailed: boolean;
}

/** What a booking costs, what is chosen for it, and the button that makes it. */
export function BookBox(props: Props) {
  const { ref, experience, nrOfAdults, nrOfChildren, children, choices } = props;
  const { t } = useTranslation();
  const party = { experience, nrOfAdults, nrOfChildren };
  return (
    <div ref={ref} className={styles.BookBox}>
      <ExperiencePrice {...party} />
      <KidsForFree experience={experience} />
      <div className={styles.Rating}>{props.rating}</div>
      <div className={styles.Selectors}>
        {children}
        <DesktopPeopleSelector {...party} {...choices.of('people')} />
      </div>
      {props.host}
      <Button
        gradient
        fullWidth
        size="L"
        type="button"
        data-test-id="BookButton"
        isLoading={props.isBooking}
        onClick={props.onPress}
      >
        {props.buttonText}
      </Button>
      {props.hasFailed && (
        <p role="alert" className={styles.Failure}>
          {t('Errors.general')}
        </p>
      )}
    </div>
  );
}
