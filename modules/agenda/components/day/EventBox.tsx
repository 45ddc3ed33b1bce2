/*
 * Draws one event as a link over the hours of a day, at the place the layout has worked out. Its
 * type picks the component that writes its words, while isBooking alone decides where the link
 * leads. Top and height are pixels, but offset and width are percentages, so boxes side by side
 * follow the width of the column. The lines of its history come after the words, whatever the
 * type.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { AgendaEventType, EventInstance } from 'modules/agenda/event-instance';
import { useEventTexts } from 'modules/agenda/event-texts';
import type { EventPlace } from 'modules/agenda/layout-overlapping-events';
import { useAgendaPlace } from 'modules/agenda/use-agenda-place';
import { useHostExperienceList } from 'modules/agenda/use-book-ahead-time';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './DayColumn.module.css';

/** Below this height there is room for one or two lines. */
const SHORT = 70;

interface Props extends EventPlace {
  event: EventInstance;
  date: Date;
  type: AgendaEventType;
  /** How much of the box its words may take, in percent. */
  room: number;
}

/** An event at its hours. It leads to where it can be changed; a booking to its details. */
export function EventBox({ event: instance, date, type, top, height, xOffset, width, room }: Props) {
  const { eventHistoryLines } = useEventTexts();
  const { linkTo } = useAgendaPlace();
  const { isBooking, bookingId } = instance.event;
  // A booking takes the present path along as its returnUrl, from which the way back to this day
  // can be found. The id of another event is encoded, because a slash in it would split the
  // address.
  const link = isBooking
    ? { to: `/schedule/${bookingId}/details/`, state: { returnUrl: window.location.pathname } }
    : linkTo(`update-event/${encodeURIComponent(instance.id)}/`);
  // The capital is needed: JSX takes a lower-case name for an HTML element.
  const Words = WORDS[type];
  // 45 minutes make 67.5 pixels, which is below SHORT.
  return (
    <Link
      {...link}
      className={clsx(styles.Event, styles[`Event--${type}`], height < SHORT && styles.Short)}
      style={{ top, height, left: `${xOffset}%`, width: `${width}%` }}
    >
      <div className={styles.Words} style={{ maxWidth: `${room}%` }}>
        <Words instance={instance} date={date} />
        {eventHistoryLines(instance).map((line) => (
          <p key={line} className={styles.History}>
            {line}
          </p>
        ))}
      </div>
    </Link>
  );
}

interface WordsProps {
  instance: EventInstance;
  date: Date;
}

/**
 * An empty or missing summary leaves no bold element behind, since React draws nothing for either.
 */
const Title = ({ children }: { children: ReactNode }) => children && <b className={styles.EventTitle}>{children}</b>;

function BookingWords({ instance, date }: WordsProps) {
  const { t } = useTranslation();
  const { eventTimeText } = useEventTexts();
  const writeDate = useDateText();
  // Without these defaults a missing number of people would be written as "undefined" by String.
  const { summary, persons = '', location = '', guestName = '' } = instance.event;
  return (
    <>
      <Title>{summary}</Title>
      <p>
        {writeDate(date, 'short and two digits')} | {t('HostAgenda.EventBlock.nrOfPeople', { nrOfPeople: String(persons) })} |{' '}
        {eventTimeText(instance)}
      </p>
      <p>{t('HostAgenda.Event.Location', { location })}</p>
      <p className={styles.Guest}>{t('HostAgenda.Event.With', { guest: guestName })}</p>
    </>
  );
}

/**
 * Serves whole and partial days alike. The day shown is passed to isFullDay, because an event over
 * several days can fill one of them and only touch another.
 */
function BlockedTimeWords({ instance, date }: WordsProps) {
  const { eventTimeText } = useEventTexts();
  return (
    <>
      <Title>{instance.event.summary}</Title>
      {eventTimeText(instance, instance.isFullDay(date))}
    </>
  );
}

function BlockedExperienceWords({ instance }: WordsProps) {
  const { t } = useTranslation();
  const { eventTimeText } = useEventTexts();
  const { data: experiences } = useHostExperienceList();
  const { summary, experienceId = '' } = instance.event;
  // The id stands in while the list is still loading, and also when the list has no such
  // experience.
  const experience = experiences?.find(({ id }) => id === experienceId)?.details.title ?? experienceId;
  return (
    <>
      <Title>{t('HostAgenda.Event.blockedExperience', { experience })}</Title>
      {summary && <p>{t('HostAgenda.Event.reason', { reason: summary })}</p>}
      {eventTimeText(instance)}
    </>
  );
}

/**
 * EventBox looks its words up here by type, so each AgendaEventType needs an entry.
 */
const WORDS = {
  booking: BookingWords,
  fullday: BlockedTimeWords,
  partial: BlockedTimeWords,
  experienceblock: BlockedExperienceWords,
} as const;
