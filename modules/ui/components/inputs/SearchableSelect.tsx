/*
 * Keeps two things apart: the choice, which the owner holds in `chosen`, and the search, which
 * lives here in `typed` and `active`. Opening sets `typed` to an empty text, typing filters
 * `options` into `found`, and the arrows move `active` through that list. Choosing reports a whole
 * new array through `onChange` and closes the list; Escape and leaving the field close it too, but
 * leave the choice alone.
 */
import clsx from 'clsx';
import { useId, useRef, useState, type KeyboardEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import field from './Field.module.css';
import { errorOf, LabelledField, type FieldLabel } from './LabelledField';
import styles from './SearchableSelect.module.css';

interface Option {
  value: string;
  label: string;
}

interface Props extends Omit<FieldLabel, 'alwaysShowLabel'> {
  name: string;
  options: readonly Option[];
  /**
   * Shown as given, without a copy: nothing changes on screen until the owner passes the new array
   * back. Without `isMulti` only the first entry fills the field.
   */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
  /** Takes several; each can be taken away again. */
  isMulti?: boolean;
  placeholder?: string;
}

/** For comparing: "Curaçao" is found by "curacao". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/**
 * Serves as a ref, which React calls with null when the option stops being active. Defined out
 * here it stays the same function; one made in the component would scroll on every render.
 */
const showActive = (option: HTMLElement | null) => option?.scrollIntoView?.({ block: 'nearest' });

/** A choice from a list that is too long to read: typing shortens it. */
export function SearchableSelect({
  labelName,
  error,
  className,
  name,
  options,
  chosen,
  onChange,
  isMulti = false,
  placeholder,
}: Props) {
  const { t } = useTranslation();
  const id = useId();
  const input = useRef<HTMLInputElement>(null);
  /** Null while the list is closed. */
  const [typed, setTyped] = useState<string | null>(null);
  // An index into `found`, not into `options`. New options can leave it past the end, hence the
  // checks on `found[active]`.
  const [active, setActive] = useState(0);
  const isOpen = typed !== null;
  const labels = new Map(options.map(({ value, label }) => [value, label]));
  // An empty search matches everything, and a match may lie anywhere in the label: "ra" finds
  // "Curaçao". With `isMulti` what is chosen is left out, so `choose` can't add it twice.
  const found = options.filter(
    ({ value, label }) => plain(label).includes(plain(typed ?? '')) && !(isMulti && chosen.includes(value)),
  );
  const only = isMulti ? undefined : labels.get(chosen[0] ?? '');

  function search(text: string) {
    setTyped(text);
    setActive(0);
  }
  function choose({ value }: Option) {
    onChange(isMulti ? [...chosen, value] : [value]);
    setTyped(null); // it would lie over what comes next
  }
  function onKeyDown(event: KeyboardEvent) {
    const { key } = event;
    const option = found[active];
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      event.preventDefault();
      // The first arrow only opens the list. After that it wraps: of three options, up from 0
      // gives (0 - 1 + 3) % 3 = 2, and down from 2 gives (2 + 1 + 3) % 3 = 0. Without the added
      // length, up from 0 would give -1.
      if (!isOpen) search('');
      else if (found.length) setActive((active + (key === 'ArrowDown' ? 1 : -1) + found.length) % found.length);
    } else if (key === 'Enter' && isOpen) {
      event.preventDefault(); // the form isn't complete yet
      if (option) choose(option);
    } else if (key === 'Escape' && isOpen) {
      // Overlays listen for the key on the window, which it no longer reaches. With the list
      // closed it goes through to them.
      event.stopPropagation(); // the dialog around it stays
      setTyped(null);
    } else if (key === 'Backspace' && isMulti && !typed) {
      onChange(chosen.slice(0, -1));
    }
  }

  // Pressing the mouse on an option would blur the input, and `onBlur` would remove the list
  // before the click arrived; that is why the options prevent the default of mouse down.
  return (
    <LabelledField {...{ id, labelName, error, className }} alwaysShowLabel>
      <div className={styles.SearchableSelect}>
        {/* oxlint-disable-next-line jsx-a11y/click-events-have-key-events, jsx-a11y/no-static-element-interactions -- a larger way to the field */}
        <div className={clsx(field.Field, styles.Box, error && field.FieldWrong)} onClick={() => input.current?.focus()}>
          {isMulti &&
            chosen.map((value) => (
              <button
                key={value}
                type="button"
                className={styles.Chosen}
                aria-label={t('Forms.Buttons.remove', { name: labels.get(value) ?? value })}
                onClick={() => onChange(chosen.filter((one) => one !== value))}
              >
                {labels.get(value) ?? value}
                <CrossIcon width={8} height={8} />
              </button>
            ))}
          <input
            {...errorOf(id, error)}
            ref={input}
            id={id}
            name={name}
            type="text"
            role="combobox"
            autoComplete="off"
            spellCheck={false}
            aria-expanded={isOpen}
            aria-controls={`${id}list`}
            aria-activedescendant={isOpen && found[active] ? `${id}option${active}` : undefined}
            className={styles.Input}
            placeholder={only ?? (isMulti && chosen.length ? '' : placeholder)}
            value={typed ?? only ?? ''}
            onClick={() => isOpen || search('')}
            onBlur={() => setTyped(null)}
            onChange={({ target }) => search(target.value)}
            onKeyDown={onKeyDown}
          />
        </div>
        {isOpen && (
          <div
            id={`${id}list`}
            role="listbox"
            tabIndex={-1}
            aria-label={labelName}
            aria-multiselectable={isMulti}
            className={styles.List}
          >
            {found.map((option, i) => (
              // oxlint-disable-next-line jsx-a11y/click-events-have-key-events -- the field has the keys
              <div
                key={option.value}
                id={`${id}option${i}`}
                role="option"
                tabIndex={-1}
                aria-selected={chosen.includes(option.value)}
                ref={i === active ? showActive : undefined}
                className={clsx(styles.Option, i === active && styles.Active)}
                onMouseDown={(event) => event.preventDefault()} // the field keeps the focus
                onClick={() => choose(option)}
              >
                {option.label}
              </div>
            ))}
            {found.length === 0 && <div className={styles.Nothing}>{t('Forms.Errors.nothingFound')}</div>}
          </div>
        )}
      </div>
    </LabelledField>
  );
}
