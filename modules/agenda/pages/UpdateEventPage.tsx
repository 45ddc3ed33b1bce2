import { format } from 'date-fns';
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { getAgendaItem } from 'core/api/agenda';
import { failureText } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { AgendaItem } from 'core/records/agenda';
import { toDateString } from 'core/time/days';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Button } from 'modules/ui/components/buttons/Button';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Strong } from 'modules/ui/components/text/Strong';
import { ChangeDialog } from '../components/form/ChangeDialog';
import { EventFormPage } from '../components/form/EventFormPage';
import { PopularTimesHint, useTouchedPopularTimes } from '../components/form/PopularTimesHint';
import { Event } from '../event';
import { eventActions } from '../event-actions';
import { endingAt, rangeOf, startingAt, type EventFormValues } from '../event-form';
import { useEventTexts } from '../event-texts';
import { addSeconds, readOccurrenceId, toEventTime } from '../event-time';
import { useEventForm } from '../use-event-form';
import styles from '../components/form/EventForm.module.css';

async function readEvent(id: string) {
  const item = await getAgendaItem(id);
  return { item, event: Event.fromEntry(item) };
}

// Each visit asks for itself: what was read before may have been changed or removed since.
const agendaEvent = question('agenda event', (id: string, _visit: string) => readEvent(id));

/** Changes or removes an event, of a series the one that the address names. */
export default function UpdateEventPage() {
  const { id = '' } = useParams();
  const occurrence = readOccurrenceId(id);
  const [visit] = useState(() => crypto.randomUUID());
  const load = useLoad(agendaEvent(occurrence?.eventId ?? '', visit), { enabled: !!occurrence });
  if (!occurrence) return <NotFoundPage />;
  return (
    <Loaded from={load} empty={<NotFoundPage />}>
      {({ item, event }) => {
        if (event.isBooking) return <Redirect to={`/schedule/${event.bookingId}/details/`} />;
        return <EventForm key={id} id={id} item={item} event={event} instanceTime={occurrence.instanceTime} />;
      }}
    </Loaded>
  );
}

const DAY_IN_MINUTES = 24 * 60;

function valuesOf({ summary, duration, recurrence }: Event, start: Date): EventFormValues {
  const minutes = Math.floor(duration / 60);
  return {
    title: summary,
    fullDay: format(start, 'HH:mm') === '00:00' && minutes === DAY_IN_MINUTES - 1,
    recurrence,
    ...startingAt(start),
    ...endingAt(addSeconds(start, minutes * 60)),
  };
}

interface Props {
  id: string;
  item: AgendaItem;
  event: Event;
  /** The start of the occurrence, in milliseconds. */
  instanceTime: number;
}

function EventForm({ id, item, event, instanceTime }: Props) {
  const { t } = useTranslation();
  const { writeMoment } = useEventTexts();
  const { pathname } = useLocation();
  const [isWorking, setIsWorking] = useState(false);
  const [error, setError] = useState<string>();

  const page = `/host-agenda/update-event/${encodeURIComponent(id)}/`;
  const ask = (kind: 'update' | 'delete') => browserHistory.push(`${page}${kind}/`, OVER_ITS_PAGE);
  const form = useEventForm(valuesOf(event, new Date(instanceTime)), async () => ask('update'));
  const popularTimes = useTouchedPopularTimes(form.values);
  const isAsked = (kind: string) => !!matchPath(pathname, `/host-agenda/update-event/:id/${kind}`, true);

  /** Carries out what the dialog has been answered, and leaves for the page that the host came from. */
  const carryOut = async (action: 'Remove' | 'Update', change: () => Promise<unknown>) => {
    trackEvent(
      { type: 'click', subject: `agenda ${action.toLowerCase()} event`, value: { eventId: item.id }, valueString: item.id },
      { category: 'Host agenda', action: 'Click', label: `${action} event` },
    );
    setIsWorking(true);
    setError(undefined);
    try {
      await change();
      browserHistory.goBack(`/host-agenda/day/${toDateString(new Date(instanceTime))}/`, 2);
    } catch (failure) {
      setError(failureText(failure));
      setIsWorking(false);
    }
  };

  const change = (recurrenceChange?: 'single' | 'multi') =>
    carryOut('Update', () => {
      const { begin, end } = rangeOf(form.values);
      const values = {
        id: item.id,
        begin: toEventTime(begin),
        end: toEventTime(end),
        recurrence: form.values.recurrence,
        summary: form.values.title,
        experienceId: item.experienceId,
        dateStart: begin.toISOString(),
      };
      if (!recurrenceChange) return eventActions.updateEvent(values);
      return eventActions.updateRecurringEvent({ ...values, recurrenceChange, from: toEventTime(instanceTime) });
    });
  const isSeries = event.recurrence !== '';
  const occurrence = { id: item.id, instanceTime };
  const dialog = { isSeries, isWorking, error, onCancel: () => browserHistory.goBack(page) };

  return (
    <>
      <EventFormPage
        title={t('HostAgenda.EventForm.updateEvent')}
        paragraph={t('HostAgenda.EventForm.updateDescription')}
        form={form}
      >
        <div className={styles.Buttons}>
          {popularTimes && <PopularTimesHint ranges={popularTimes} />}
          <ValidationError error={error} />
          <Button type="button" invertedBorder fullWidth onClick={() => ask('delete')}>
            {t('HostAgenda.Dialogs.removeEvent')}
          </Button>
          <SubmitButton text={t('HostAgenda.EventForm.updateEvent')} />
          <div className={styles.History}>
            {item.last_modified_at && (
              <p>
                <Strong weight="semi-bold">{t('HostAgenda.EventForm.lastModified')}</Strong>
                {writeMoment(item.last_modified_at)}
              </p>
            )}
            {item.created_at && (
              <p>
                <Strong weight="semi-bold">{t('HostAgenda.EventForm.createdAt')}</Strong>
                {writeMoment(item.created_at)}
              </p>
            )}
          </div>
        </div>
      </EventFormPage>
      {isAsked('delete') && (
        <ChangeDialog
          {...dialog}
          kind="remove"
          onOnlyThis={() =>
            void carryOut('Remove', () =>
              isSeries ? eventActions.deleteOccurrence(occurrence) : eventActions.deleteEvent(occurrence),
            )
          }
          onAll={() => void carryOut('Remove', () => eventActions.endRecurrenceFrom(occurrence))}
        />
      )}
      {isAsked('update') && (
        <ChangeDialog
          {...dialog}
          kind="update"
          onOnlyThis={() => void change(isSeries ? 'single' : undefined)}
          onAll={() => void change('multi')}
        />
      )}
    </>
  );
}
