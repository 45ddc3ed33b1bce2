import clsx from 'clsx';
import { useId, type ComponentProps } from 'react';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import field from './Field.module.css';
import { LabelledField, errorOf, type FieldLabel } from './LabelledField';
import styles from './LabelledSelect.module.css';

interface Props extends FieldLabel, Omit<ComponentProps<'select'>, 'className'> {
  /** Stands there while nothing is chosen, with the value "". What is required can’t be taken back to it. */
  placeholderOption?: string;
}

/** A choice from a list (its children), drawn like `Input`. What is chosen doesn't name the field, so the label stays. */
export function LabelledSelect(props: Props) {
  const { labelName, hint, error, alwaysShowLabel = true, className, placeholderOption, children, ...rest } = props;
  const ownId = useId();
  const { id = ownId } = rest;
  return (
    <LabelledField {...{ id, labelName, hint, error, alwaysShowLabel, className }}>
      <span className={styles.Box}>
        <select
          {...errorOf(id, error)}
          {...rest}
          id={id}
          className={clsx(field.Field, styles.Select, error && field.FieldWrong, rest.value === '' && styles.PlaceholderOption)}
        >
          {placeholderOption !== undefined && (
            <option value="" disabled={rest.required}>
              {placeholderOption}
            </option>
          )}
          {children}
        </select>
        <ChevronIcon direction="bottom" className={styles.Chevron} width={12} height={7} />
      </span>
    </LabelledField>
  );
}
