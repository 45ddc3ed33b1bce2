/*
 * Shows three radio buttons for the gender and keeps no choice itself: `selected` comes from the
 * caller, and a change goes back through `onChange`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { RadioButton } from 'modules/ui/components/inputs/RadioButton';
import styles from './GenderChoice.module.css';

interface Props {
  /**
   * One of `man`, `woman` and `other`; with another string, such as an empty one, no button is
   * checked.
   */
  selected: string;
  onChange: (gender: string) => void;
  error?: string | null;
}

export function GenderChoice({ selected, onChange, error }: Props) {
  const { t } = useTranslation();
  // The first of each pair is what `onChange` gets, the same in every language; only the second is
  // translated.
  const choices = [
    ['man', t('Forms.Gender.male')],
    ['woman', t('Forms.Gender.female')],
    ['other', t('Forms.Gender.other')],
  ] as const;
  return (
    <fieldset className={styles.GenderChoice}>
      <legend className={styles.Label}>{t('Forms.Labels.gender')}</legend>
      {choices.map(([value, name]) => (
        <label key={value} className={styles.Choice}>
          <RadioButton
            size="S"
            required
            name="gender"
            value={value}
            checked={selected === value}
            error={error}
            onChange={() => onChange(value)}
          />
          {name}
        </label>
      ))}
    </fieldset>
  );
}
