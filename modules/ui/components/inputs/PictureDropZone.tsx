import clsx from 'clsx';
import { useState, type DragEvent, type ReactNode } from 'react';
import styles from './PictureDropZone.module.css';

interface Zone {
  /** A picture hangs over the zone, is on its way, or couldn't be taken. */
  status: 'idle' | 'over' | 'busy' | 'failed';
  /** Opens the device's chooser of files. */
  choose: () => void;
}

interface Props {
  name: string;
  /** Takes the picture to where it belongs. */
  onPicture: (file: File) => Promise<unknown>;
  className?: string;
  children: (zone: Zone) => ReactNode;
}

/** Drawings in SVG can carry scripts. */
const isPicture = ({ type }: File) => type.startsWith('image/') && !type.includes('svg');

/** Takes one picture at a time, dropped onto it or chosen. Give it a button that calls `choose`. */
export function PictureDropZone({ name, onPicture, className, children }: Props) {
  const [input, setInput] = useState<HTMLInputElement | null>(null);
  const [status, setStatus] = useState<Zone['status']>('idle');
  const isBusy = status === 'busy';

  async function take(file: File | undefined) {
    if (isBusy) return;
    if (!file) return setStatus('idle');
    if (!isPicture(file)) return setStatus('failed');
    setStatus('busy');
    try {
      await onPicture(file);
      setStatus('idle');
    } catch (failure) {
      console.warn('PictureDropZone', failure);
      setStatus('failed');
    }
  }
  const hover = (next: 'over' | 'idle') => (event: DragEvent) => {
    event.preventDefault();
    if (!isBusy) setStatus(next);
  };
  return (
    <div
      className={clsx(styles.PictureDropZone, status === 'over' && styles.Over, className)}
      onDragEnter={hover('over')}
      onDragOver={hover('over')}
      onDragLeave={hover('idle')}
      onDrop={(event) => {
        event.preventDefault();
        void take(event.dataTransfer.files[0]);
      }}
    >
      <input
        ref={setInput}
        hidden
        type="file"
        name={name}
        accept="image/jpeg,image/png,image/webp,image/gif,image/heic,image/avif"
        onChange={({ target }) => {
          void take(target.files?.[0]);
          target.value = ''; // the same file may be tried again
        }}
      />
      {children({ status, choose: () => input?.click() })}
    </div>
  );
}
