/*
 * Ties a label, a growing text area and its error together by one generated id, and passes the
 * other props on to the area.
 */
import { useId, type ComponentProps } from 'react';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { errorOf, LabelledField } from 'modules/ui/components/inputs/LabelledField';
import styles from './LabelledTextArea.module.css';

interface Props extends ComponentProps<typeof AutoGrowTextArea> {
  labelName: string;
  error?: string | null;
}

/** A question with room for a longer answer. */
export function LabelledTextArea({ labelName, error, ...rest }: Props) {
  // Set after `rest` is spread, so an `id` from the caller can't part the label from its field.
  const id = useId();
  return (
    <LabelledField {...{ id, labelName, error }} alwaysShowLabel className={styles.LabelledTextArea}>
      <AutoGrowTextArea {...errorOf(id, error)} {...rest} id={id} error={error} />
    </LabelledField>
  );
}
