/*
 * Lays out the choices of a filter: a titled block and two kinds of lists to put in it. Neither
 * list holds a state. The caller passes the chosen value, hears of a press through `onChoose` and
 * has to pass the new value back for the mark to move.
 */
import { useId, type ReactNode } from 'react';
import { RadioButton } from 'modules/ui/components/inputs/RadioButton';
import styles from './FilterOptions.module.css';

export interface FilterOption<Value extends string> {
  value: Value;
  text: string;
  /**
   * Heeded by `ButtonOptions`, which disables the button. `RadioOptions` does not look at it.
   */
  isDisabled?: boolean;
}

interface Props<Value extends string> {
  options: readonly FilterOption<Value>[];
  /**
   * A plain string, so it may match none of the options. Then nothing is marked.
   */
  value: string;
  /** Also told of the option that is chosen already. */
  onChoose: (value: Value) => void;
}

/** A part of a filter with its heading. */
export function FilterBlock({ title, children }: { title: string; children: ReactNode }) {
  // Ties the group to its own heading, even with several blocks on one page.
  const id = useId();
  return (
    <section role="group" aria-labelledby={id} className={styles.FilterBlock}>
      <h3 id={id}>{title}</h3>
      {children}
    </section>
  );
}

/** One of a few, below each other. */
export function RadioOptions<Value extends string>({ options, value, onChoose }: Props<Value>) {
  // Radio buttons with the same name form a group. A generated one keeps two lists on a page from
  // sharing theirs.
  const name = useId();
  // The click is listened to because a radio button that is already checked fires no change event
  // when it is pressed again.
  return (
    <ul className={styles.RadioOptions}>
      {options.map((option) => (
        <li key={option.value}>
          <label>
            <RadioButton
              size="S"
              name={name}
              value={option.value}
              checked={option.value === value}
              onClick={() => onChoose(option.value)}
            />
            {option.text}
          </label>
        </li>
      ))}
    </ul>
  );
}

/** One of many, in rows of as many as there are columns. */
export const ButtonOptions = <Value extends string>({
  columns,
  options,
  value,
  onChoose,
}: Props<Value> & { columns: number }) => (
  <ol className={styles.ButtonOptions} style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
    {options.map((option) => (
      <li key={option.value}>
        <button
          type="button"
          aria-pressed={option.value === value}
          disabled={option.isDisabled}
          onClick={() => onChoose(option.value)}
        >
          {option.text}
        </button>
      </li>
    ))}
  </ol>
);
