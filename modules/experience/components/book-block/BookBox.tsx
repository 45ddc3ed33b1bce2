import { useRef, type MouseEvent, type ReactNode, type Ref } from 'react';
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
  /** Why it couldn't be booked. */
  error?: string;
}

/** For how many milliseconds a press at the place of the last one counts as its repetition. */
const REPETITION = 1000;

/**
 * The button opens what is missing, and that may come to lie under the pointer: who presses there once more means the button,
 * and chooses nothing.
 */
function useRepeatedPress() {
  const last = useRef<MouseEvent>(undefined);
  return {
    remember: (event: MouseEvent) => void (last.current = event),
    ignore(event: MouseEvent) {
      const { clientX, clientY, timeStamp } = last.current ?? {};
      const isSame = event.detail > 0 && event.clientX === clientX && event.clientY === clientY;
      if (isSame && event.timeStamp - timeStamp! < REPETITION) event.stopPropagation();
    },
  };
}

/** What a booking costs, what is chosen for it, and the button that makes it. */
export function BookBox(props: Props) {
  const { ref, experience, nrOfAdults, nrOfChildren, children } = props;
  const { remember, ignore } = useRepeatedPress();
  return (
    <div ref={ref} className={styles.BookBox}>
      <ExperiencePrice experience={experience} nrOfAdults={nrOfAdults} nrOfChildren={nrOfChildren} />
      <KidsForFree experience={experience} />
      <div className={styles.Rating}>{props.rating}</div>
      <div className={styles.Selectors} onClickCapture={ignore}>
        {children}
      </div>
      {props.host}
      <Button
        gradient
        fullWidth
        size="L"
        type="button"
        data-test-id="BookButton"
        isLoading={props.isBooking}
        onClick={(event) => {
          remember(event);
          props.onPress();
        }}
      >
        {props.buttonText}
      </Button>
      {props.error && (
        <p role="alert" className={styles.Failure}>
          {props.error}
        </p>
      )}
    </div>
  );
}
