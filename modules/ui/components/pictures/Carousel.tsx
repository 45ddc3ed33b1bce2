import clsx from 'clsx';
import { Children, useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { auditTime, combineLatest, debounceTime, distinctUntilKeyChanged, filter, fromEvent, map, merge, startWith } from 'rxjs';
import { useResized } from 'core/browser/use-resized';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './Carousel.module.css';
import { useArrowNames } from './use-arrow-names';

type Direction = 'previous' | 'next';

interface Props {
  /** The cards, each a list item. */
  children?: ReactNode;
  className?: string;
  containerClassName?: string;
  isOrderedList?: boolean;
  /** The card to bring to the left edge. */
  scrollTo?: number;
  /** Told once the list has come to rest which card is at the left edge, or was to come there and is too near the end. */
  onSlide?: (index: number) => void;
  onSideButton?: (direction: Direction) => void;
  noButtons?: boolean;
  /** Puts the buttons as a pair beside the heading that stands above the list. */
  topButtons?: boolean;
  isInverted?: boolean;
  previousButtonClassName?: string;
  nextButtonClassName?: string;
}

/** From the edge of one card to that of the next. */
function stepOf(list: Element) {
  const [first, second] = [...list.children].slice(0, 2).map((card) => card.getBoundingClientRect());
  return second ? second.left - first!.left : (first?.width ?? 0);
}

/** A row of cards that scrolls sideways, by finger, wheel or its two buttons. The buttons are there when the cards don't fit. */
export function Carousel({
  children,
  className,
  containerClassName,
  isOrderedList,
  scrollTo,
  onSlide,
  onSideButton,
  noButtons,
  topButtons,
  isInverted,
  previousButtonClassName,
  nextButtonClassName,
}: Props) {
  const list = useRef<HTMLElement>(null);
  const buttons = useRef<Partial<Record<Direction, HTMLButtonElement | null>>>({});
  /** Where a press sent the list, until it rests there: a second press goes on from the card and not from the way to it. */
  const goal = useRef<number>(undefined);
  const [hasOverflow, setHasOverflow] = useState(false);
  const [isReachable, setIsReachable] = useState(true);
  const [edges, setEdges] = useState<Record<Direction, boolean>>();
  const isAtEdge = edges ?? { previous: false, next: false };
  const width = useResized(() => window.innerWidth);
  const count = Children.count(children);
  const nameOf = useArrowNames(list, count);

  useLayoutEffect(() => {
    const { scrollWidth, clientWidth } = list.current!;
    setHasOverflow(scrollWidth > clientWidth + 1);
    setIsReachable(!!list.current!.querySelector('a, button, input'));
  }, [width, count]);

  useLayoutEffect(() => {
    if (scrollTo === undefined || scrollTo < 0) return;
    list.current!.scrollTo({ left: scrollTo * stepOf(list.current!), behavior: 'instant' });
  }, [scrollTo]);

  const rest = useEffectEvent(() => {
    goal.current = undefined;
    const { scrollLeft, clientWidth, scrollWidth } = list.current!;
    const step = stepOf(list.current!);
    // The browser may stop a fraction of a pixel before the card's edge.
    const first = step ? Math.floor((scrollLeft + 1) / step) : 0;
    const isAtEnd = scrollLeft + clientWidth > scrollWidth - 1;
    onSlide?.(isAtEnd ? Math.max(first, scrollTo ?? 0) : first);
  });

  useEffect(() => {
    const element = list.current!;
    const listen = (name: string) => fromEvent<TouchEvent>(element, name, { passive: true });
    const scroll$ = listen('scroll');
    const edges$ = scroll$.pipe(startWith(null), auditTime(400));
    // Under a finger that pauses the list isn't at rest.
    const isHeld$ = merge(listen('touchstart'), listen('touchend'), listen('touchcancel')).pipe(
      map(({ touches }) => touches.length > 0),
      startWith(false),
    );
    const rest$ = combineLatest([scroll$, isHeld$]).pipe(
      debounceTime(40),
      filter(([, isHeld]) => !isHeld),
      distinctUntilKeyChanged(0),
    );
    const subscription = edges$.subscribe(() => {
      const { scrollLeft, clientWidth, scrollWidth } = element;
      const previous = scrollLeft < 1;
      const next = scrollLeft + clientWidth > scrollWidth - 1;
      setEdges((was) => (was?.previous === previous && was.next === next ? was : { previous, next }));
    });
    subscription.add(rest$.subscribe(() => rest()));
    return () => subscription.unsubscribe();
  }, [width, count]);

  // At either end the pressed button goes away, and would take the focus with it.
  useLayoutEffect(() => {
    const { previous, next } = buttons.current;
    if (edges?.previous && document.activeElement === previous) next?.focus();
    if (edges?.next && document.activeElement === next) previous?.focus();
  }, [edges]);

  function move(direction: Direction) {
    const { scrollLeft, scrollWidth, clientWidth } = list.current!;
    const step = direction === 'next' ? stepOf(list.current!) : -stepOf(list.current!);
    goal.current = Math.max(0, Math.min((goal.current ?? scrollLeft) + step, scrollWidth - clientWidth));
    list.current!.scrollTo({ left: goal.current });
    if (!isAtEdge[direction]) onSideButton?.(direction);
  }

  const button = (direction: Direction, look: string | false | undefined, size: { width: number; height: number }) => (
    <button
      type="button"
      ref={(element) => {
        buttons.current[direction] = element;
      }}
      className={clsx(styles.Button, look)}
      aria-label={nameOf(direction)}
      disabled={isAtEdge[direction]}
      onClick={() => move(direction)}
    >
      <ChevronIcon
        {...size}
        direction={direction === 'next' ? 'right' : 'left'}
        className={clsx(isInverted && styles.InvertedIcon, isAtEdge[direction] && styles.DisabledIcon)}
      />
    </button>
  );

  const List = isOrderedList ? 'ol' : 'ul';
  const inverted = isInverted && styles.InvertedButton;
  return (
    <div className={clsx(styles.Container, !edges && styles.Unsure, containerClassName)}>
      {hasOverflow && topButtons && (
        <div className={styles.ButtonContainer}>
          {button('previous', undefined, { width: 8, height: 14 })}
          {button('next', undefined, { width: 8, height: 14 })}
        </div>
      )}
      <List
        ref={(element: HTMLElement | null) => {
          list.current = element;
        }}
        className={clsx(styles.List, className)}
        tabIndex={hasOverflow && !isReachable ? 0 : undefined}
      >
        {children}
      </List>
      {hasOverflow && !noButtons && !topButtons && (
        <>
          {button('previous', clsx(styles.PrevButton, inverted, previousButtonClassName), { width: 9, height: 15 })}
          {button('next', clsx(styles.NextButton, inverted, nextButtonClassName), { width: 9, height: 15 })}
        </>
      )}
    </div>
  );
}
