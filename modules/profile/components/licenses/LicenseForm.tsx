/*
 * Adds, changes or deletes one licence. Saving goes in order: find the licence as the backend has
 * it now, store number and last day, then the photos, which need a licence to belong to. The
 * stored ref carries that licence from one attempt to the next. Deleting runs through a second
 * form of its own, so its progress and errors stay apart from those of the fields. Both lead back
 * to the licence page, except that a changed licence stays open with a message.
 */
import deepEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import type { LicenseDetails } from 'core/api/portfolio';
import { announce } from 'core/browser/announce';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { withChangedFields } from 'core/queries/with-changed-fields';
import type { HostLicense } from 'core/records/portfolio';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { unsavedPhotos, type Licenses } from 'modules/profile/use-licenses';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Input } from 'modules/ui/components/inputs/Input';
import { ProfileSavedMessage } from '../frame/ProfileSavedMessage';
import { WarningMessage } from '../frame/WarningMessage';
import { LICENSE_PAGE } from './license-page';
import styles from './LicenseForm.module.css';
import { LicensePhotoUploader } from './LicensePhotoUploader';
import { useReportUnsaved } from './use-report-unsaved';

interface Props {
  /** Nothing for a new licence. */
  license?: HostLicense;
  licenses: Licenses;
  /** Told whether something would be lost. */
  onChanged: (isChanged: boolean) => void;
}

/**
 * The field holds an empty string where the record has null; without this step the two would count
 * as different.
 */
const detailsOf = ({ permitId, expirationDate }: LicenseDetails) => ({ permitId, expirationDate: expirationDate || null });
const photosOf = ({ photos }: { photos: string[] }) => photos;

/** Number, last day and photos of one licence. */
export function LicenseForm({ license, licenses, onChanged }: Props) {
  const { t } = useTranslation();
  /** The licence as the backend has it: a new one is there even when its photos then fail, and isn't made twice. */
  const stored = useRef(license);
  /** The backend replaces number and last day together. What wasn't changed here stays as it stands now. */
  const toStore = (now: HostLicense | undefined, values: LicenseDetails, before: readonly LicenseDetails[]) =>
    license && now ? withChangedFields(detailsOf(now), before.map(detailsOf), detailsOf(values)) : detailsOf(values);
  // Blocks the submit button during an upload, so that a photo still on its way isn't left out.
  const [isUploading, setIsUploading] = useState(false);
  // No last day means that the licence never expires, so a new one starts with that box ticked and
  // an empty date.
  const form = useForm({
    start: {
      permitId: license?.permitId ?? '',
      expirationDate: license?.expirationDate ?? '',
      neverExpires: !license?.expirationDate,
      photos: license?.photos.map(({ url }) => url) ?? [],
    },
    // A date is required unless the licence never expires. Number and photos aren't checked.
    check: (values) => ({
      expirationDate: values.neverExpires || values.expirationDate ? null : t('Forms.Errors.fieldRequired'),
    }),
    async send(values, before) {
      // Asks anew at each attempt, since the licence may have changed, or been made by an attempt
      // whose answer got lost.
      const now = await licenses.find(stored.current, before.slice(1));
      // Fills the ref if it is still empty; a licence that is already known isn't replaced here.
      stored.current ??= now;
      // The result is kept before the photos are sent. If those fail, the next attempt goes on
      // with this licence.
      stored.current = await licenses.saveDetails(stored.current, toStore(now, values, before));
      if (stored.current) await licenses.savePhotos(stored.current, values.photos, before.map(photosOf));
    },
    // Tells whether the values are stored after all, by comparing them with what the backend holds
    // now.
    async hasArrived(values, before) {
      const now = await licenses.find(stored.current, [...before.slice(1), values]);
      // No licence found means that nothing has arrived.
      if (!now) return false;
      stored.current = now;
      const { added, removed } = unsavedPhotos(now, values.photos, before.map(photosOf));
      // No photo may be left to add or remove, and the details must equal what would be sent
      // again. They are fresh objects, so they are compared by content.
      return added.length + removed.length === 0 && deepEqual(detailsOf(now), toStore(now, values, before));
    },
    // After a change the form stays open; a new licence is announced and its dialog left.
    leadOn() {
      if (license) return;
      licenses.sayAdded();
      browserHistory.goBack(LICENSE_PAGE);
    },
  });
  const { photos, neverExpires } = form.values;
  useReportUnsaved(form.isChanged, onChanged);

  /** An upload ends later than it began: it joins the photos that are there by then. */
  const latest = useRef(photos);
  // Kept in a ref because the uploader may call an onAdd from an earlier render. If two uploads
  // end one after the other, the second then still finds the photo of the first.
  useEffect(() => void (latest.current = photos), [photos]);

  // Has no fields; it is used for its sending state, its error and leadOn.
  const removal = useForm({
    start: {},
    // The button for this is drawn only when there is a licence, so it can't be missing here.
    send: () => licenses.remove(license!),
    leadOn() {
      announce(t('HostProfile.Frame.saved'));
      browserHistory.goBack(LICENSE_PAGE);
    },
  });
  // Declining the question ends it here, before anything is sent.
  const remove = () => window.confirm(t('HostProfile.Licenses.confirmDelete')) && void removal.submit();

  return (
    <form {...form.props} className={styles.Form}>
      <h2>{t('HostProfile.Licenses.formTitle')}</h2>
      <div className={styles.Subtitle}>
        <h3>{t(license ? 'HostProfile.Licenses.one' : 'HostProfile.Licenses.add')}</h3>
        {license && (
          <button type="button" className={styles.Delete} disabled={removal.isSending} onClick={remove}>
            <CrossIcon width={10} height={10} /> {t('HostProfile.Licenses.delete')}
          </button>
        )}
      </div>
      <Input
        {...form.field('permitId')}
        alwaysShowLabel
        labelName={t('HostProfile.Licenses.number')}
        placeholder={t('HostProfile.Licenses.numberHint')}
      />
      <Input
        {...form.field('expirationDate')}
        type="date"
        alwaysShowLabel
        labelName={t('HostProfile.Licenses.expiration')}
        disabled={neverExpires}
      />
      <Checkbox
        checked={neverExpires}
        className={styles.NeverExpires}
        onChange={(event) => form.change({ neverExpires: event.target.checked, expirationDate: '' })}
      >
        {t('HostProfile.Licenses.neverExpires')}
      </Checkbox>
      <LicensePhotoUploader
        photos={photos}
        onAdd={(url) => form.change({ photos: [...latest.current, url] })}
        onRemove={(url) => form.change({ photos: photos.filter((one) => one !== url) })}
        onBusy={setIsUploading}
      />
      {form.isSent && <ProfileSavedMessage />}
      {(form.error || removal.error) && <WarningMessage text={t('HostProfile.Frame.notSaved')} />}
      <Button gradient size="S" type="submit" disabled={!form.isChanged || isUploading} isLoading={form.isSending}>
        {t(license ? 'HostProfile.Frame.save' : 'HostProfile.Licenses.add')}
      </Button>
    </form>
  );
}
