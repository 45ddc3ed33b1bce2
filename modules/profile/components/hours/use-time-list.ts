import type { RefObject } from 'react';
import { useWindowEvent } from 'core/browser/use-window-event';

export interface TimeListProps {
  /** What a screen reader calls the list. */
  label: string;
  items: readonly string[];
  selectedValue: string;
  onSelect: (item: string) => void;
  /** Takes the focus for the list. */
  control: RefObject<HTMLElement | null>;
}

/** Steps through hours or minutes, with the arrow keys too while the list has the focus. Nothing wraps around. */
export function useTimeList({ items, selectedValue, onSelect, control }: Omit<TimeListProps, 'label'>) {
  const index = items.findIndex((item) => Number(item) === Number(selectedValue));
  const step = (by: 1 | -1) => {
    const next = items[Math.min(Math.max(index + by, 0), items.length - 1)];
    if (next !== undefined && next !== selectedValue) onSelect(next);
  };
  useWindowEvent('keydown', (event) => {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault(); // the page stays where it is
    if (control.current?.contains(document.activeElement)) step(event.key === 'ArrowUp' ? -1 : 1);
  });
  return { index, step, isFirst: index === 0, isLast: index === items.length - 1 };
}
