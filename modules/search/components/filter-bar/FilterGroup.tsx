/*
 * Draws one filter as a fieldset of checkboxes and keeps no state: what is ticked comes in through
 * props, and presses go back out through the callbacks. The legend is a checkbox when the group
 * can be toggled as a whole, and plain text otherwise.
 */
import clsx from 'clsx';
import type { FilterOption } from 'modules/search/search-filters';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './MoreFilters.module.css';

interface Props {
  name: string;
  options: readonly FilterOption[];
  /**
   * Overruled by isAllChosen, which shows all options as ticked. With 2 of 5 options chosen and
   * isAllChosen false, the box in the legend is indeterminate.
   */
  isChosen: (value: string) => boolean;
  onToggle: (value: string) => void;
  /** For a group that can be chosen as a whole. */
  isAllChosen?: boolean;
  /**
   * Its presence alone turns the legend into a checkbox and indents the options.
   */
  onToggleAll?: () => void;
}

/** A filter with its options, under a box for all of them or under its name. */
export function FilterGroup({ name, options, isChosen, onToggle, isAllChosen = false, onToggleAll }: Props) {
  // The long layout starts at 9 options; 8 still get the normal one.
  return (
    <fieldset className={clsx(styles.Group, options.length > 8 && styles.Long)}>
      <legend className={styles.Name}>
        {onToggleAll ? (
          <Checkbox
            id={`more-all-${name}`}
            value={name}
            checked={isAllChosen}
            indeterminate={!isAllChosen && options.some(({ value }) => isChosen(value))}
            onChange={onToggleAll}
          >
            {name}
          </Checkbox>
        ) : (
          name
        )}
      </legend>
      <div className={clsx(styles.Options, onToggleAll && styles.Indented)}>
        {options.map(({ value, name: label }) => (
          <Checkbox
            key={value}
            id={`more-${value}`}
            value={value}
            checked={isAllChosen || isChosen(value)}
            onChange={() => onToggle(value)}
          >
            {label}
          </Checkbox>
        ))}
      </div>
    </fieldset>
  );
}
