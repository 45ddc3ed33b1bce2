import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { Party } from 'modules/experience/use-price-per-person';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './BookBox.module.css';
import { ExperiencePrice } from './ExperiencePrice';
import { KidsForFree } from './KidsForFree';

interface Props extends Required<Party> {
  ref?: Ref<HTMLDivElement>;
  experience: Experience;
  /** The stars of who or what is booked. */
  rating: ReactNode;
  /** Where the day, the time and the group are chosen. */
  children: ReactNode;
  /** With whom. */
  host: ReactNode;
  buttonText: string;
  onPress: () => void;
  isBooking: boolean;
  hasFailed?: boolean;
}

/** What a booking costs, what is chosen for it, and the button that makes it. */
export function BookBox(props: Props) {
  const { ref, experience, nrOfAdults, nrOfChildren, children } = props;
  const { t } = useTranslation();
  return (
    <div ref={ref} className={styles.BookBox}>
      <ExperiencePrice experience={experience} nrOfAdults={nrOfAdults} nrOfChildren={nrOfChildren} />
      <KidsForFree experience={experience} />
      <div className={styles.Rating}>{props.rating}</div>
      <div className={styles.Selectors}>{children}</div>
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
