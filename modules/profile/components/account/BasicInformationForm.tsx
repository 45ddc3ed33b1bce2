/*
 * Lets a host edit name, birthday, gender, title, biography and photo. The text fields share one
 * form state, which is created by a hook and passed into the component, and they are sent
 * together. The photo takes a path of its own: it is uploaded and kept as soon as it is picked,
 * then put into the account. Both meet in the save bar, which counts as sending while either is
 * being stored.
 */
import { useId, useState } from 'react';
import { keepProfilePhoto, uploadProfilePhoto } from 'core/api/profile-photo';
import { announce } from 'core/browser/announce';
import { useTranslation } from 'core/i18n/use-translation';
import { logRequest } from 'core/store/log-dispatch';
import { refreshAccount } from 'modules/auth/refresh-account';
import { useAccountForm } from 'modules/profile/use-account-form';
import { useOwnAccount } from 'modules/profile/use-own-account';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Input } from 'modules/ui/components/inputs/Input';
import { LabelledField } from 'modules/ui/components/inputs/LabelledField';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { isDefaultAvatar } from 'modules/ui/components/pictures/default-avatar';
import { FormIntro } from '../frame/FormIntro';
import { SaveBar } from '../frame/SaveBar';
import styles from './AccountForms.module.css';
import { ProfilePhotoField } from './ProfilePhotoField';

/**
 * Each value is also the end of a translation key under `HostProfile.Genders`, so a new one needs
 * a text there.
 */
const GENDERS = ['man', 'woman', 'other', 'not-to-disclose'] as const;

/**
 * Kept apart from the component so that whoever renders the form holds its state and can use it,
 * too.
 */
export function useBasicInformationForm() {
  const { t } = useTranslation();
  return useAccountForm({
    name: 'Basic information',
    fields: ['firstName', 'lastName', 'day_of_birth', 'gender', 'personalTitle', 'long_bio'],
    // Null means that a field is fine, a text is its error. Names are trimmed first, so one of
    // spaces alone counts as empty.
    check: ({ firstName, lastName }) => ({
      firstName: firstName?.trim() ? null : t('SignUpForm.Errors.firstNameEmptyInline'),
      lastName: lastName?.trim() ? null : t('SignUpForm.Errors.lastNameEmptyInline'),
    }),
  });
}

/**
 * Replacing the photo doesn't touch the form's fields, and changes there that are not saved yet
 * stay as they are.
 */
function usePhoto() {
  const { t } = useTranslation();
  const { photo } = useOwnAccount();
  const [isKeeping, setIsKeeping] = useState(false);
  // Two steps: the file is uploaded, then the result is kept as the profile photo. What the second
  // step answers goes into the account, from which `photo` is read again.
  async function replace(file: File) {
    const uploaded = await uploadProfilePhoto(file);
    // Set after the upload, so a failed upload rejects before the save bar is affected.
    setIsKeeping(true);
    try {
      await refreshAccount({ photo: await logRequest('UPDATE_PHOTO', () => keepProfilePhoto(uploaded), JSON.stringify) });
      // Reached only when the photo is kept and the account refreshed; a failure in either skips
      // it.
      announce(t('HostProfile.Frame.saved'));
    } finally {
      // Runs after a failure as well, or the save bar would go on as if sending. The error itself
      // still reaches the caller of `replace`.
      setIsKeeping(false);
    }
  }
  // A default avatar counts as no photo, so the photo field gets `undefined` for it.
  return { photo: photo && !isDefaultAvatar(photo) ? photo : undefined, isKeeping, replace };
}

export function BasicInformationForm({ form }: { form: ReturnType<typeof useBasicInformationForm> }) {
  const { t } = useTranslation();
  const { photo, isKeeping, replace } = usePhoto();
  // Ties the label to the text area, which is passed as a child and has to be given the same id by
  // hand.
  const bioId = useId();
  const isPrivate = t('HostProfile.Basics.private');
  // The remaining props are spread onto the text area, so the error is taken out first.
  const { error: _error, ...bio } = form.field('long_bio');
  return (
    <form {...form.props}>
      <FormIntro title={t('HostProfile.Sections.basic-info')} whatFor={false} />
      <div className={styles.Fields}>
        <Input
          {...form.field('firstName')}
          alwaysShowLabel
          labelName={`${t('HostProfile.Basics.firstName')} *`}
          placeholder={t('HostProfile.Basics.firstNameHint')}
          autoComplete="given-name"
        />
        <Input
          {...form.field('lastName')}
          alwaysShowLabel
          labelName={`${t('HostProfile.Basics.lastName')} *`}
          hint={isPrivate}
          placeholder={t('HostProfile.Basics.lastNameHint')}
          autoComplete="family-name"
        />
        <Input
          {...form.field('day_of_birth')}
          type="date"
          alwaysShowLabel
          labelName={`${t('HostProfile.Basics.birthday')} *`}
          hint={isPrivate}
          autoComplete="bday"
        />
        <LabelledSelect
          {...form.field('gender')}
          labelName={t('HostProfile.Basics.gender')}
          hint={t('HostProfile.Basics.genderHint')}
        >
          <option value="" disabled>
            {t('HostProfile.Basics.chooseGender')}
          </option>
          {GENDERS.map((gender) => (
            <option key={gender} value={gender}>
              {t(`HostProfile.Genders.${gender}`)}
            </option>
          ))}
        </LabelledSelect>
        <ProfilePhotoField photo={photo} onPicture={replace} />
        <Input
          {...form.field('personalTitle')}
          alwaysShowLabel
          labelName={t('HostProfile.Basics.title')}
          hint={t('HostProfile.Basics.titleExamples')}
          placeholder={t('HostProfile.Basics.titleHint')}
        />
        <LabelledField id={bioId} alwaysShowLabel labelName={t('HostProfile.Basics.bio')}>
          <AutoGrowTextArea {...bio} id={bioId} initialRows={8} placeholder={t('HostProfile.Basics.bioHint')} />
        </LabelledField>
      </div>
      <SaveBar form={{ ...form, isSending: form.isSending || isKeeping }} text={t('HostProfile.Frame.save')} />
    </form>
  );
}
