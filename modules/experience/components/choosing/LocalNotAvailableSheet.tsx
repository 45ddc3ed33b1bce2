/*
 * Opens a bottom sheet when the chosen host has no time on the chosen day, and sends the guest on
 * to the other hosts. An effect looks up the day and the host in allHostTimes and raises a flag;
 * the sheet is drawn only if that flag is up, the experience is loaded and another host exists.
 * Closing merely lowers the flag, so the sheet can open again once the day, the host or the times
 * change.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { ExperienceHost } from 'core/records/host';
import { toDateString, type DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { BottomSheet } from 'modules/ui/components/layers/BottomSheet';
import { Button } from 'modules/ui/components/buttons/Button';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './LocalNotAvailableSheet.module.css';

export interface LocalsOfDay {
  experience?: { data: { hosts: Pick<ExperienceHost, 'id' | 'firstName' | 'photo'>[]; pretty_url: string } | null };
  /** By day, then by the host's id. */
  allHostTimes?: Partial<Record<DateString, { data: Record<string, TimeString[]> | null }>>;
  isLoadingTimes?: boolean;
}

interface Props extends LocalsOfDay {
  hostId: string;
  hostName: string;
  selectedDate: Date;
}

const PHOTO = { width: 48, height: 48 };

/** Opens when the chosen host turns out to have no time on the chosen day, and offers the other hosts. */
export function LocalNotAvailableSheet({ experience, hostId, hostName, selectedDate, allHostTimes, isLoadingTimes }: Props) {
  const { t } = useTranslation();
  const [show, setShow] = useState(false);
  // The text, not the Date, is what the effect depends on: another hour on the same day gives the
  // same text and doesn't reopen a sheet that was closed. It is also the key into allHostTimes and
  // the date in the address.
  const day = toDateString(selectedDate);
  const others = experience?.data?.hosts.filter(({ id }) => id !== hostId) ?? [];

  useEffect(() => {
    const timesOfDay = allHostTimes?.[day]?.data;
    // Times that are not there yet must not pass for a host without any, so this waits for the
    // day's data. With { a: ['10:00'], b: [] } the sheet opens for b, and also for a host c who
    // isn't listed, but not for a.
    if (isLoadingTimes || !timesOfDay || timesOfDay[hostId]?.length) return;
    console.info('The host has no times on this day', timesOfDay[hostId], isLoadingTimes);
    // oxlint-disable-next-line react/set-state-in-effect
    setShow(true);
  }, [day, allHostTimes, isLoadingTimes, hostId]);

  const [first] = others;
  if (!show || !experience?.data || !first) return null;
  const path = `/experience/${encodeURIComponent(experience.data.pretty_url)}/locals/`;
  // The sentence names the first host and counts the rest: with three others, nrOfLocals is 2.
  const isOnlyOne = others.length === 1;
  return (
    <BottomSheet show onClose={() => setShow(false)} className={styles.Sheet}>
      <div className={styles.AvatarsContainer}>
        {others.slice(0, 3).map(({ id, firstName, photo }) => (
          <Image key={id} {...PHOTO} src={photo} options={PHOTO} alt={`Host ${firstName}`} className={styles.Avatar} animate />
        ))}
      </div>
      <h2 className={styles.Title}>{t('ExperiencePage.LocalNotAvailable.title', { hostName })}</h2>
      <p>
        {isOnlyOne
          ? t('ExperiencePage.LocalNotAvailable.otherLocal', { hostName: first.firstName })
          : t('ExperiencePage.LocalNotAvailable.otherLocals', { hostName: first.firstName, nrOfLocals: others.length - 1 })}
      </p>
      <Button gradient fullWidth onClick={() => browserHistory.push({ pathname: path, search: `?date=${day}` })}>
        {isOnlyOne
          ? t('ExperiencePage.BookBlock.bookLocal', { hostName: first.firstName })
          : t('ExperiencePage.BookBlock.bookDifferentLocal')}
      </Button>
    </BottomSheet>
  );
}
