/*
 * Draws a round-trip arrow of a slider as a button whose chevron and spoken name both follow from
 * previous; without it, the arrow points to the next photo. What a click does is left to the
 * parent.
 */
import clsx from 'clsx';
import { useRef } from 'react';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { useArrowNames } from 'modules/ui/components/pictures/use-arrow-names';
import styles from './SliderArrowButton.module.css';

interface Props {
  onClick: () => void;
  previous?: boolean;
  className?: string;
}

/** Moves on to the next photo, or back. */
export function SliderArrowButton({ onClick, previous, className }: Props) {
  const button = useRef<HTMLButtonElement>(null);
  // The hook gets the button's ref, so the same ref must stay on the button drawn below.
  const nameOf = useArrowNames(button, 1);
  return (
    <button
      ref={button}
      type="button"
      className={clsx(styles.SliderArrowButton, className)}
      aria-label={nameOf(previous ? 'previous' : 'next')}
      onClick={onClick}
    >
      <ChevronIcon direction={previous ? 'left' : 'right'} width={9} height={15} />
    </button>
  );
}
