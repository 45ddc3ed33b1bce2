/*
 * Asks for the first and last name within the profile wizard. It keeps no state of its own: each
 * key press hands the text of the one input to the step's form, which gives it back as the new
 * value.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Input } from 'modules/ui/components/inputs/Input';
import type { ProfileStepProps } from './profile-step-props';

/**
 * Texts are passed on as typed, spaces included; nothing is trimmed here.
 */
export function UserNameForm({ state, errors, onChange }: ProfileStepProps) {
  const { t } = useTranslation();
  return (
    <>
      <Input
        alwaysShowLabel
        name="firstName"
        autoComplete="given-name"
        labelName={t('Forms.Labels.firstName')}
        value={state.firstName}
        error={errors.firstName}
        onChange={({ target }) => onChange({ firstName: target.value })}
      />
      <Input
        alwaysShowLabel
        name="lastName"
        autoComplete="family-name"
        labelName={t('Forms.Labels.lastName')}
        value={state.lastName}
        error={errors.lastName}
        onChange={({ target }) => onChange({ lastName: target.value })}
      />
    </>
  );
}
