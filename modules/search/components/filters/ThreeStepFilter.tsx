/*
 * Draws a filter's options as buttons whose size follows their position, with the choice kept by
 * the caller. The options must therefore come in ascending order, as nothing here sorts them.
 */
import clsx from 'clsx';
import type { BlockProps } from './MoreFilterMultiBlock';
import block from './MoreFilterMultiBlock.module.css';
import styles from './ThreeStepFilter.module.css';

/** English is short enough to be shorter still. */
const shorten = (name: string) => (/less than 3 hours/i.test(name) ? 'Short' : name.replace(' per person', ''));

/**
 * Indexed by position: the first option keeps the base size, as clsx skips undefined, the second
 * is medium and the third large. A fourth would fall back to the base size.
 */
const SIZES = [undefined, styles.FilterButtonMedium, styles.FilterButtonLarge];

/** Three options from little to much, as growing dots. */
export const ThreeStepFilter = ({ name, options, isChosen, onToggle }: BlockProps) => (
  <section className={block.Block}>
    <h2 className={block.Name}>{name}</h2>
    <div className={styles.ThreeStepFilter}>
      {options.map((option, index) => (
        <button
          key={option.value}
          type="button"
          value={option.value}
          aria-pressed={isChosen(option.value)}
          className={clsx(styles.FilterButton, SIZES[index], isChosen(option.value) && styles.FilterButtonSelected)}
          onClick={() => onToggle(option.value)}
        >
          {shorten(option.name)}
        </button>
      ))}
    </div>
  </section>
);
