/*
 * Shows one value with a step button above and below; a press on the value opens the whole list.
 * The arrows and keys step through useTimeList, a press in the list chooses directly, and both end
 * in the caller's onSelect. The chosen value lives with the caller, while only the open state is
 * kept here.
 */
import clsx from 'clsx';
import { useLayoutEffect, useRef, useState, type RefObject } from 'react';
import { usePopoverLayer } from 'modules/ui/components/layers/use-popover-layer';
import { StepButton } from './StepButton';
import styles from './TimeLists.module.css';
import { useTimeList, type TimeListProps } from './use-time-list';

/** Hours or minutes as a value between two arrows, which opens a list. */
export function TimeDropdownList(props: TimeListProps) {
  // The control ref sits on the outer element, so the arrow keys also work while the focus is on
  // something inside it, such as the value.
  const { label, selectedValue, onSelect, control } = props;
  const { step, isFirst, isLast } = useTimeList(props);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <div ref={control as RefObject<HTMLDivElement | null>} className={styles.Dropdown}>
      <StepButton direction="top" disabled={isFirst} onClick={() => step(-1)} />
      <button
        type="button"
        aria-label={`${label}: ${selectedValue}`}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        className={styles.Value}
        onClick={() => setIsOpen(!isOpen)}
      >
        {selectedValue}
      </button>
      <StepButton direction="bottom" disabled={isLast} onClick={() => step(1)} />
      {isOpen && (
        <Choices
          {...props}
          close={() => setIsOpen(false)}
          onSelect={(item) => {
            // An item closes the list as well; steps by arrow leave it open.
            setIsOpen(false);
            onSelect(item);
          }}
        />
      )}
    </div>
  );
}

function Choices({ label, items, selectedValue, onSelect, close }: TimeListProps & { close: () => void }) {
  const list = useRef<HTMLDivElement>(null);
  const chosen = useRef<HTMLButtonElement>(null);
  // Both callbacks of the layer do the same: they close the list without choosing.
  usePopoverLayer(list, close, close);
  // Runs before the browser paints, so the list appears with its choice in the middle. It runs
  // again when the arrow keys change the value of an open list.
  useLayoutEffect(() => void chosen.current?.scrollIntoView({ block: 'center', behavior: 'instant' }), [selectedValue]);
  return (
    <div ref={list} role="listbox" aria-label={label} className={styles.Choices}>
      {items.map((item) => {
        // Compared as numbers, so that "08" and "8" are the same choice.
        const isChosen = Number(item) === Number(selectedValue);
        return (
          <button
            key={item}
            ref={isChosen ? chosen : undefined}
            type="button"
            role="option"
            aria-selected={isChosen}
            tabIndex={-1}
            className={clsx(styles.Choice, isChosen && styles.Chosen)}
            onClick={() => onSelect(item)}
          >
            {item}
          </button>
        );
      })}
    </div>
  );
}
