/*
 * Shows a filter as a titled block of toggle buttons with one more button to select or deselect
 * them all. The choice lives with the caller; the block turns it into pressed states and passes
 * option values back. FilterOptionButton draws a single option and is exported for use on its own.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import type { FilterOption } from 'modules/search/search-filters';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './MoreFilterMultiBlock.module.css';

/**
 * Also the props of ThreeStepFilter, so both blocks can be fed from the same kind of group.
 */
export interface BlockProps {
  name: string;
  options: readonly FilterOption[];
  isChosen: (value: string) => boolean;
  onToggle: (value: string) => void;
}

interface Props extends BlockProps {
  /**
   * Shows all options as pressed, whatever isChosen says, and turns the header button's label from
   * select to deselect.
   */
  isAllChosen: boolean;
  onToggleAll: () => void;
}

/** Options for fingers, of which any number can be chosen. */
export function MoreFilterMultiBlock({ name, options, isChosen, onToggle, isAllChosen, onToggleAll }: Props) {
  const { t } = useTranslation();
  // A filter without options leaves no heading or button behind.
  if (options.length === 0) return null;
  return (
    <section className={styles.Block}>
      <header className={styles.Header}>
        <h2 className={styles.Name}>{name}</h2>
        <Button plain onClick={onToggleAll}>
          {t(`UserEnvironment.Filters.${isAllChosen ? 'deselectAll' : 'selectAll'}`)}
        </Button>
      </header>
      <div className={styles.Options}>
        {options.map((option) => (
          <FilterOptionButton
            key={option.value}
            name={option.name}
            value={option.value}
            checked={isAllChosen || isChosen(option.value)}
            onClick={() => onToggle(option.value)}
          />
        ))}
      </div>
    </section>
  );
}

interface OptionProps {
  name: string;
  value: string;
  checked: boolean;
  onClick: () => void;
}

/**
 * The pressed state goes to aria-pressed as well as to the styling, so assistive technology hears
 * what the colour shows.
 */
export const FilterOptionButton = ({ name, value, checked, onClick }: OptionProps) => (
  <button
    type="button"
    value={value}
    aria-pressed={checked}
    className={clsx(styles.Option, checked && styles.ButtonSelected)}
    onClick={onClick}
  >
    {name}
  </button>
);
