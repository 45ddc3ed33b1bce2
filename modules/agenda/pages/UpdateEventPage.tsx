/*
 * Edits or removes one occurrence of an agenda event. The page reads the occurrence from the
 * address, loads its item, and then says that the event is gone, redirects to a booking, or mounts
 * `EventForm`. Submitting there stores nothing yet: it pushes an address ending in `update/`, as
 * the remove button does with `delete/`, and that address opens a `ChangeDialog`. The dialog gets
 * the change from `useEventChanges` that does the work, so the open dialog is part of the history,
 * not of component state.
 */
import deepEqual from 'fast-deep-equal';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { useLoad } from 'core/queries/use-load';
import type { AgendaItem } from 'core/records/agenda';
import { toDateString } from 'core/time/days';
import { Loaded } from 'modules/page/components/Loaded';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Strong } from 'modules/ui/components/text/Strong';
import { ChangeDialog } from '../components/form/ChangeDialog';
import { EventFormPage } from '../components/form/EventFormPage';
import { EventGone } from '../components/form/EventGone';
import { PopularTimesHint, useTouchedPopularTimes } from '../components/form/PopularTimesHint';
import { Event } from '../event';
import { valuesOf } from '../event-form';
import type { EventInstance } from '../event-instance';
import { useEventTexts } from '../event-texts';
import { readOccurrenceId } from '../event-time';
import { agendaItem, useEventChanges } from '../use-event-changes';
import { useEventForm } from '../use-event-form';
import styles from '../components/form/EventForm.module.css';

/** Changes or removes an event, of a series the one that the address names. */
export default function UpdateEventPage() {
  const { id = '' } = useParams();
  const named = readOccurrenceId(id);
  // Hooks have to run at each render, so this one stands before the return for an unreadable id,
  // and gets an empty id and `enabled: false` in that case.
  const load = useLoad(agendaItem(named?.eventId ?? ''), { enabled: !!named, fresh: true });
  if (!named) return <EventGone />;
  return (
    <Loaded from={load} empty={<EventGone />}>
      {(item) => {
        // Has to come before `Event.fromEntry`: an item without `ical` has nothing to build an
        // event from.
        if (!item.ical) return <EventGone />;
        const event = Event.fromEntry(item);
        const instance = event.instanceAt(new Date(named.instanceTime));
        // Decided before `instance` is looked at, so a booking redirects even if the time in the
        // address matches none of its occurrences.
        if (event.isBooking) return <Redirect to={`/schedule/${event.bookingId}/details/`} />;
        // `instance` is undefined if the event has no occurrence at the named time. The `key`
        // mounts a new form for another id; without it, values typed for one occurrence would stay
        // in the form of the next.
        return instance ? <EventForm key={id} id={id} item={item} instance={instance} /> : <EventGone />;
      }}
    </Loaded>
  );
}

/**
 * `id` is the occurrence id from the address, which holds both event and time, whereas `item.id`
 * names the event alone.
 */
interface Props {
  id: string;
  item: AgendaItem;
  instance: EventInstance;
}

function EventForm({ id, item, instance }: Props) {
  const { t } = useTranslation();
  const { writeMoment } = useEventTexts();
  const { pathname } = useLocation();

  const page = `/host-agenda/update-event/${encodeURIComponent(id)}/`;
  // Resets both changes first, so that the outcome of an earlier try doesn't show in the new
  // dialog. `update` and `removal` are declared further down, as they need the form, whose `send`
  // needs `ask`. That works because `ask` runs after the render, so don't call it during one.
  function ask(kind: 'update' | 'delete') {
    update.reset();
    removal.reset();
    browserHistory.push(`${page}${kind}/`, OVER_ITS_PAGE);
  }
  const closeDialog = () => browserHistory.goBack(page);
  // This `send` is over once the address is pushed, so the form's own sending state says nothing
  // about the save; `update.isRunning` does.
  const form = useEventForm(valuesOf(instance), { send: async () => ask('update') });
  const popularTimes = useTouchedPopularTimes(form.values);
  const isAsked = (kind: string) => !!matchPath(pathname, `/host-agenda/update-event/:id/${kind}`, true);

  const { update, removal, isSeries } = useEventChanges({
    item,
    instance,
    form,
    closeDialog,
    /** Past the dialog and this page, to the one that the host came from. */
    leadOn: () => browserHistory.goBack(`/host-agenda/day/${toDateString(instance.start)}/`, 2),
  });
  // Compared by content with the occurrence as loaded, so a value that is typed back to what it
  // was counts as unchanged.
  const isChanged = !deepEqual(form.values, valuesOf(instance));
  const isDialogOpen = isAsked('update') || isAsked('delete');
  useUnloadQuestion(update.isRunning || removal.isRunning || isChanged);

  // Whoever went back to the form while the change was on its way has nothing left to do there.
  if ((update.isDone || removal.isDone) && !isDialogOpen) {
    // Returns only after the last hook has run, as an earlier return would change the order of
    // hooks between renders.
    return (
      <MessagePage
        title={t(update.isDone ? 'HostAgenda.Toast.eventSaved' : 'HostAgenda.Toast.eventDeleted')}
        actions={<LinkButton to="/host-agenda/">{t('HostAgenda.Title.myAgenda')}</LinkButton>}
      />
    );
  }
  // The form stays mounted beneath the dialogs, so cancelling one finds everything as it was
  // typed.
  return (
    <>
      <EventFormPage
        title={t('HostAgenda.EventForm.updateEvent')}
        paragraph={t('HostAgenda.EventForm.updateDescription')}
        form={form}
        isChanged={isChanged && !isDialogOpen}
      >
        <div className={styles.Buttons}>
          {popularTimes && <PopularTimesHint ranges={popularTimes} />}
          <ValidationError error={update.error ?? removal.error} />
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
      {isAsked('delete') && <ChangeDialog kind="remove" change={removal} isSeries={isSeries} onCancel={closeDialog} />}
      {isAsked('update') && <ChangeDialog kind="update" change={update} isSeries={isSeries} onCancel={closeDialog} />}
    </>
  );
}
