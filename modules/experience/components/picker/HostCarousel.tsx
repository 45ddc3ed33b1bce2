/*
 * Shows the hosts as a row of buttons and tells analytics who was on offer and who was pressed.
 * The picker owns the choice: a press calls its `choose`, and the new `selected` comes back from
 * there to mark the slide and to give the carousel its place. While the picker is pending, neither
 * the availability is reported nor a place to scroll to given. Each slide works out from the date
 * alone whether to show a check mark or the host's next opportunity.
 */
import clsx from 'clsx';
import { memo, useCallback, useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useWindowSize } from 'core/browser/use-window-size';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { DateString } from 'core/time/days';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './HostCarousel.module.css';
import type { PickerHost } from './picker-hosts';
import type { Picker } from './use-picker';

/** The hosts of an experience side by side. A press chooses one of them. */
export function HostCarousel({ picker }: { picker: Picker }) {
  const { experience, hosts, selected, choose, date, time, isPending } = picker;
  const { height } = useWindowSize();
  // Is -1 when nobody is chosen or the chosen one isn't in the list.
  const position = hosts.findIndex(({ id }) => id === selected?.id);
  // Sums up the order of the hosts and who is free in one string, such as "a true,b false".
  // Strings are compared by value, so equal content in new objects doesn't set off the effect
  // below, while a host who becomes free does.
  const state = hosts.map(({ id, isFree }) => `${id} ${isFree}`).join();

  // `isPending` is among the dependencies so that the report skipped during loading is made up for
  // as soon as loading ends, even if nothing else has changed by then.
  useEffect(() => {
    // On the way, nobody knows who is free.
    if (isPending) return;
    // Sends the hosts without their lists of days and times: the times shrink to a yes or no, and
    // `isFree` goes out as `is_available`.
    Analytics.track('Host availability', 'Available hosts', {
      hosts: hosts.map(({ isFree, isAway: _isAway, days: _days, times, ...host }) => ({
        ...host,
        is_available: isFree,
        hasTimes: times.length > 0,
      })),
      experienceId: experience.id,
      allHostsForThisExperience: hosts.length,
      availableHosts: hosts.filter(({ isFree }) => isFree).length,
    });
    // oxlint-disable-next-line react/exhaustive-deps -- the hosts are new objects at each drawing
  }, [state, date, time, isPending, experience]);

  const press = useCallback(
    (host: PickerHost) => {
      // The choice comes first, then the report. The last name is cut to its first letter.
      // `indexOf` compares by identity, so a slide has to hand back the very object it got from
      // `hosts`; a copy would be reported at position -1.
      choose(host);
      Analytics.track(window.currentPageCategory, 'Select local', experience.title, {
        experienceId: experience.id,
        hostId: host.id,
        hostName: `${host.firstName} ${host.lastName.slice(0, 1)}.`,
        position: hosts.indexOf(host),
        hosts: hosts.map(({ id }) => id),
      });
    },
    [choose, experience, hosts],
  );
  return (
    <Carousel
      className={styles.Hosts}
      containerClassName={clsx(styles.HostCarousel, height <= 800 && styles.Low)}
      scrollTo={isPending ? undefined : position}
      nextButtonClassName={styles.Next}
      previousButtonClassName={styles.Previous}
      onSideButton={(side) =>
        Analytics.track(window.currentPageCategory, side === 'next' ? 'Next button click' : 'Previous button click')
      }
    >
      {hosts.map((host, index) => (
        <li key={host.id}>
          <HostSlide host={host} index={index} date={date} selected={host.id === selected?.id} onChoose={press} />
        </li>
      ))}
    </Carousel>
  );
}

interface SlideProps {
  host: PickerHost;
  index: number;
  date: DateString | null;
  selected: boolean;
  onChoose: (host: PickerHost) => void;
}

/** A press draws only the two slides that it changes. */
const HostSlide = memo(function HostSlide({ host, index, date, selected, onChoose }: SlideProps) {
  const { id, firstName, personal_title, photo, days } = host;
  // Only the day counts here, not the chosen time. Without a date nobody is available, and each
  // slide shows the next opportunity instead of the check mark.
  const isAvailable = !!date && days.includes(date);
  return (
    <button
      type="button"
      data-test-id="HostCarouselSlide"
      data-host-id={id}
      data-index={index}
      aria-pressed={selected}
      className={clsx(styles.Slide, selected && styles.Selected, !isAvailable && styles.Away)}
      onClick={() => onChoose(host)}
    >
      <Image
        animate
        src={photo}
        className={styles.Photo}
        width={400}
        height={200}
        options={{ width: 400, height: 200, crop: 'fill', gravity: 'face' }}
      />
      {isAvailable ? (
        <span className={styles.Check}>
          <CheckmarkIcon width={16} height={14} />
        </span>
      ) : (
        <NextOpportunity {...host} />
      )}
      <span className={styles.Text}>
        <b className={styles.Name}>{firstName}</b> {personal_title}
      </span>
    </button>
  );
});

/** When a host who is away can be met. */
function NextOpportunity({ times, days }: PickerHost) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // Goes from the nearest to the farthest: a time if there is one, else the first of the host's
  // days, else the text for not available. A host with the times 10:00 and 15:00 is labelled with
  // 10:00, whatever the days say.
  const text = times[0]
    ? `${withColon(t('ExperiencePage.HostSlide.firstAvailableTime'))} ${times[0]}`
    : days[0]
      ? `${withColon(t('ExperiencePage.HostSlide.firstAvailableDate'))} ${writeDate(days[0], 'short')}`
      : t('ExperiencePage.BookBlock.notAvailable');
  return <span className={styles.Label}>{text}</span>;
}
