import clsx from 'clsx';
import { useRef, useState, type DragEvent } from 'react';
import { uploadProfilePhoto } from 'core/api/profile-photo';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { Button } from 'modules/ui/components/buttons/Button';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Profile.module.css';
import type { ProfileStepProps } from './profile-step-props';

/** Drawings in SVG can carry scripts. */
const isPicture = ({ type }: File) => type.startsWith('image/') && !type.includes('svg');

const SIZE = { width: 200, height: 200 };

export function ProfilePictureForm({ state, errors, onChange }: ProfileStepProps) {
  const { t } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const [status, setStatus] = useState<'idle' | 'over' | 'busy' | 'failed'>('idle');
  const isBusy = status === 'busy';

  async function upload(file: File | undefined) {
    if (!file || isBusy) return setStatus(isBusy ? 'busy' : 'idle');
    if (!isPicture(file)) return setStatus('failed');
    setStatus('busy');
    try {
      onChange({ photo: await uploadProfilePhoto(file) });
      setStatus('idle');
    } catch (failure) {
      console.warn('uploadProfilePhoto', failure);
      setStatus('failed');
    }
  }
  const hover = (next: 'over' | 'idle') => (event: DragEvent) => {
    event.preventDefault();
    if (!isBusy) setStatus(next);
  };
  const error = status === 'failed' ? t('Inbox.Profile.uploadFailed') : errors.photo;
  return (
    // oxlint-disable-next-line jsx-a11y/no-static-element-interactions -- the button does the same
    <div
      className={clsx(styles.Picture, status === 'over' && styles.Over)}
      onDragEnter={hover('over')}
      onDragOver={hover('over')}
      onDragLeave={hover('idle')}
      onDrop={(event) => {
        event.preventDefault();
        void upload(event.dataTransfer.files[0]);
      }}
    >
      <Image {...SIZE} src={state.photo || settings.defaultAvatar} options={{ ...SIZE, crop: 'scale' }} />
      <input
        ref={input}
        hidden
        type="file"
        name="photo"
        accept="image/jpeg,image/png,image/webp,image/gif,image/heic,image/avif"
        onChange={({ target }) => {
          void upload(target.files?.[0]);
          target.value = ''; // the same file may be tried again
        }}
      />
      <Button invertedBorder size="S" type="button" isLoading={isBusy} onClick={() => input.current?.click()}>
        {t(status === 'over' ? 'Inbox.Profile.dropHere' : 'Inbox.Profile.uploadPhoto')}
      </Button>
      {error && <FieldError role="alert">{error}</FieldError>}
    </div>
  );
}
