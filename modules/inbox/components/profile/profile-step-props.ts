import type { ProfileForm } from 'modules/inbox/profile-form';
import type { FieldErrors } from 'modules/ui/components/forms/use-form';

/** What the form of a step gets of the profile. */
export interface ProfileStepProps {
  state: ProfileForm;
  errors: FieldErrors<ProfileForm>;
  onChange: (changes: Partial<ProfileForm>) => void;
}
