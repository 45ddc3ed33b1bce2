/*
 * Draws a text input and gives one id to the field, its label and its error, which `LabelledField`
 * lays out.
 */
import clsx from 'clsx';
import { useId, type ComponentProps } from 'react';
import field from './Field.module.css';
import { LabelledField, errorOf, type FieldLabel } from './LabelledField';

/** A text field with its label above and its error below. */
export function Input({ labelName, hint, error, alwaysShowLabel, className, ...rest }: FieldLabel & ComponentProps<'input'>) {
  const ownId = useId();
  const { id = ownId } = rest;
  // `id` comes after `rest`, so an undefined id from the caller can't wipe out the generated one.
  return (
    <LabelledField {...{ id, labelName, hint, error, alwaysShowLabel, className }}>
      <input {...errorOf(id, error)} {...rest} id={id} className={clsx(field.Field, error && field.FieldWrong)} />
    </LabelledField>
  );
}
