/*
 * Shows the reasons to book as a plain list or as a slider that takes its state from the scroll
 * position. goTo only scrolls; the scroll event then sets current, which moves the dots and makes
 * the effect plan the next turn. Swipes, arrow keys, dots and the timer all take this path.
 */
import { useEffect, useRef, useState } from 'react';
import { smoothly, prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import { useTranslation } from 'core/i18n/use-translation';
import { useIsPointedAt } from 'modules/experience/use-is-pointed-at';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import styles from './ExperienceHighlights.module.css';
import { ExperienceSectionTitle } from './ExperienceSectionTitle';
import { Tick } from 'modules/ui/components/text/Tick';

interface Props {
  highlights: readonly string[];
  /** One after the other, to be swiped through; otherwise all at once. */
  isSlider?: boolean;
  /** The slider goes on by itself, and begins anew after the last one. */
  isRunning?: boolean;
}

/** How long a reason is on show, in milliseconds. */
const PACE = 5000;

/** The reasons to book. */
export function ExperienceHighlights({ highlights, isSlider, isRunning }: Props) {
  const { t } = useTranslation();
  const list = useRef<HTMLUListElement>(null);
  const [current, setCurrent] = useState(0);
  const [isHeld, hold] = useIsPointedAt();
  // Filtered before anything is counted, so that the title's number, the dots and the wrap-around
  // agree with the items rendered.
  const shown = highlights.filter(Boolean);
  // An item is taken to be as wide as the list: at a width of 300, index 2 scrolls to 600. On the
  // way back onScroll adds 1 before dividing, so that a fractional 599.5 still counts as 2, not 1.
  const goTo = (index: number) => list.current!.scrollTo({ left: index * list.current!.clientWidth, behavior: smoothly() });
  useEffect(() => {
    if (!isSlider || !isRunning || isHeld || shown.length < 2 || prefersReducedMotion()) return undefined;
    // A timer covers one turn only, and the modulo leads from the last reason to the first: with 3
    // of them, (2 + 1) % 3 is 0.
    const turn = setTimeout(() => goTo((current + 1) % shown.length), PACE);
    // Without this, an old timer could still turn the slider after a swipe, while it is held, or
    // once the list is gone and the ref is null. After a hold, the full PACE runs again.
    return () => clearTimeout(turn);
  }, [isSlider, isRunning, isHeld, shown.length, current]);
  // Has to stay below the hooks, which React needs in the same order at each render.
  if (!shown.length) return null;
  return (
    <section className={styles.Highlights} {...hold}>
      <ExperienceSectionTitle>
        {t('ExperiencePage.SubTitles.thisIsWhatMakesThisTourUnique', { number: shown.length })}
      </ExperienceSectionTitle>
      <ul
        ref={list}
        className={isSlider ? styles.Slider : styles.List}
        // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- arrow keys scroll it
        tabIndex={isSlider ? 0 : undefined}
        onScroll={({ currentTarget: { scrollLeft, clientWidth } }) => setCurrent(Math.floor((scrollLeft + 1) / clientWidth))}
      >
        {shown.map((highlight) => (
          <Tick key={highlight}>{highlight}</Tick>
        ))}
      </ul>
      {isSlider && <CarouselDots className={styles.Dots} length={shown.length} activeIndex={current} onDotClick={goTo} />}
    </section>
  );
}
