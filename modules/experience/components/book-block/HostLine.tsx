/*
 * Draws the line of the booking box that says who the host will be. One component shows a known
 * host with photo, first name and title; the other shows two faces and the number of hosts to
 * choose from. That number follows the chosen day and time where it can, and falls back to all
 * hosts of the experience.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { StartingTimesByHost } from 'core/records/agenda';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import type { TimeString } from 'core/time/times';
import { countFreeHosts } from 'modules/experience/booking-choice';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { useSortedHosts } from '../hosts/use-sorted-hosts';
import styles from './HostLine.module.css';

/** With whom it is booked. */
export function WithHostInfo({ host }: { host: ExperienceHost }) {
  const { t } = useTranslation();
  return (
    <div className={styles.HostLine}>
      <Avatar size={56} url={host.photo} />
      <p data-test-id="WithLocalText">
        <b>
          {t('ExperiencePage.BookBlock.withHost', { hostName: host.firstName })}
          {host.personal_title && ':'}
        </b>{' '}
        {host.personal_title}
      </p>
    </div>
  );
}

interface ChoiceProps {
  experience: Experience;
  /** Of the chosen day. */
  times?: StartingTimesByHost | null;
  selectedTime: TimeString | null;
}

/** Among how many hosts there is a choice, on the chosen day and at the chosen time. */
export function PickALocalInfo({ experience, times, selectedTime }: ChoiceProps) {
  const { rich } = useTranslation();
  const hosts = useSortedHosts({ experienceId: experience.id, hosts: experience.hosts });
  // An experience without hosts gets no line at all. The return has to stay below the hooks, which
  // React needs to run in the same order on each render.
  if (!hosts.length) return null;
  // Both missing times and a count of 0 fall through to the number of all hosts. With 5 hosts of
  // whom 2 are free it says 2; with none free, or before the times are there, it says 5.
  const count = (times && countFreeHosts(times, selectedTime)) || hosts.length;
  const nrOfHosts = <b className={styles.Count}>{count}</b>;
  return (
    <div className={styles.HostLine}>
      <div className={styles.Pair}>
        {hosts.slice(0, 2).map(({ id, photo }) => (
          <Avatar key={id} size={56} url={photo} />
        ))}
      </div>
      <p>{rich(count === 1 ? 'ExperiencePage.Footer.oneLocal' : 'ExperiencePage.Footer.pickALocal', { nrOfHosts })}</p>
    </div>
  );
}
