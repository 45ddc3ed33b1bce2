/*
 * Asks for the date of birth and the gender within the profile wizard. It keeps no state: values
 * and errors come from the step's form, and each answer goes back as a change of that one field.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { GenderChoice } from 'modules/auth/components/GenderChoice';
import type { Gender } from 'core/records/account';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { DayMonthYearInput } from './DayMonthYearInput';
import styles from './Profile.module.css';
import type { ProfileStepProps } from './profile-step-props';

/**
 * The message for the gender is rendered here below the choice, while the date input renders its
 * own.
 */
export function PersonalInfoForm({ state, errors, onChange }: ProfileStepProps) {
  const { t } = useTranslation();
  return (
    <>
      <DayMonthYearInput
        name="dateOfBirth"
        label={t('Forms.Labels.dateOfBirth')}
        value={state.dateOfBirth}
        error={errors.dateOfBirth}
        onChange={(dateOfBirth) => onChange({ dateOfBirth })}
      />
      <GenderChoice selected={state.gender} error={errors.gender} onChange={(gender) => onChange({ gender: gender as Gender })} />
      {errors.gender && <FieldError className={styles.SharedError}>{errors.gender}</FieldError>}
    </>
  );
}
