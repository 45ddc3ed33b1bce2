/*
 * Shows a row of steps side by side, with the header of the active one above and dots and a button
 * below. Dots, button and arrow keys go through goTo, which sets the active step at once and then
 * scrolls. A swipe works the other way round: the row scrolls first, and the step where it rests
 * becomes active.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useWindowEvent } from 'core/browser/use-window-event';
import { useTranslation } from 'core/i18n/use-translation';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { ModalFooter } from 'modules/ui/components/layers/Modal';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import styles from './OnboardingStepper.module.css';

interface OnboardingStep {
  header: ReactNode;
  title: ReactNode;
  content: ReactNode;
}

/** How long the row has to rest before the step in sight counts. */
const REST = 40;

/** Explains something in steps that follow a finger, the arrow keys and the buttons below. */
export function OnboardingStepper({ steps, onClose }: { steps: readonly OnboardingStep[]; onClose: () => void }) {
  const { t } = useTranslation();
  const row = useRef<HTMLOListElement>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [active, setActive] = useState(0);
  /** The step that the row moves to by itself; what passes by on the way doesn't count, however long it takes. */
  const goal = useRef<number>(undefined);
  const isLast = active === steps.length - 1;
  // A timer that outlived the component would read a row that is gone.
  useEffect(() => () => clearTimeout(resting.current), []);

  // Takes a step to be as wide as the row: at 320 pixels, step 2 begins at 640.
  const move = (step: number) => row.current!.scrollTo({ left: step * row.current!.clientWidth });
  function goTo(step: number) {
    // Nothing wraps around: the left arrow on the first step and the right one on the last do
    // nothing.
    if (step < 0 || step >= steps.length) return;
    setActive(step);
    // Has to stand before the scrolling starts, or a rest on the way could make a passing step
    // active again.
    goal.current = step;
    move(step);
  }
  function onScroll() {
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      // Rounds to the nearest step: 500 pixels in a row of 320 are 1.56, so step 2.
      const step = Math.round(row.current!.scrollLeft / row.current!.clientWidth);
      // The row stopped short of its goal, so it is sent there again and the active step stays.
      if (goal.current !== undefined && goal.current !== step) return move(goal.current);
      goal.current = undefined;
      setActive(step);
    }, REST);
  }
  // A finger or the wheel cancels the goal; from then on the place where the row rests decides.
  const takeOver = () => (goal.current = undefined);
  // Listens on the window, so the arrows work wherever the focus is. Without preventDefault a
  // focused row would also scroll by itself.
  useWindowEvent('keydown', (event) => {
    if (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight') return;
    event.preventDefault();
    goTo(active + (event.key === 'ArrowLeft' ? -1 : 1));
  });

  return (
    <>
      {steps[active]?.header}
      {/* oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- it scrolls */}
      <ol ref={row} tabIndex={0} className={styles.Steps} onScroll={onScroll} onPointerDown={takeOver} onWheel={takeOver}>
        {steps.map(({ title, content }, at) => (
          <li key={at} inert={at !== active} className={styles.Step}>
            <h2>{title}</h2>
            {content}
          </li>
        ))}
      </ol>
      <ModalFooter className={styles.Footer}>
        <CarouselDots length={steps.length} activeIndex={active} onDotClick={goTo} />
        {isLast ? (
          <Button type="button" size="S" onClick={onClose}>
            {t('HostProfile.Hours.letsStart')}
          </Button>
        ) : (
          <Button type="button" size="S" inverted className={styles.Next} onClick={() => goTo(active + 1)}>
            {t('HostProfile.Hours.next')} <ChevronIcon width={7} height={12} className={styles.Chevron} />
          </Button>
        )}
      </ModalFooter>
    </>
  );
}
