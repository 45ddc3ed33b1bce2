/*
 * Shows the form for a new agenda event and stores what it holds. The address supplies the first
 * values through `start` and `end`, and may name an experience that the event is then tied to.
 * Submitting runs `send`, which builds the event with `toEvent` and awaits the save, while
 * `leadOn` turns to the day on which the event starts. If the times touch popular hours, a hint
 * and a way back without saving appear beside the submit button.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { Button } from 'modules/ui/components/buttons/Button';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { EventFormPage } from '../components/form/EventFormPage';
import { PopularTimesHint, useTouchedPopularTimes } from '../components/form/PopularTimesHint';
import { eventActions } from '../event-actions';
import { newEventValues } from '../event-form';
import { useAgendaPlace } from '../use-agenda-place';
import { toEvent } from '../to-event';
import { useEventForm } from '../use-event-form';
import styles from '../components/form/EventForm.module.css';

/** Blocks the host's time, or one experience for a time. */
export default function CreateEventPage() {
  const { t } = useTranslation();
  const { start, end } = useParams();
  const { experienceId, linkTo } = useAgendaPlace();
  // Made once, by the state initializer: the values depend on the present time, and would shift
  // with the clock if each render made them anew.
  const [values] = useState(() => newEventValues(new Date(), start, end));
  /** One form makes one event, however often it is sent. */
  const [id] = useState(() => crypto.randomUUID());

  const form = useEventForm(values, {
    async send(event) {
      trackEvent(
        { type: 'click', subject: 'agenda create event', value: 'new event', valueString: 'new event' },
        { category: 'Host agenda', action: 'Click', label: 'Create new event' },
      );
      // Awaited, so that a failed save rejects `send` instead of passing for a success.
      // `experienceId` is undefined unless the address names one.
      await eventActions.saveNewEvent(toEvent(event, id, experienceId));
    },
    leadOn({ dateStart }) {
      const { to, state } = linkTo(`day/${dateStart}/`);
      browserHistory.returnTo(to, state);
    },
    failed: t('HostAgenda.Toast.saveError'),
  });
  // A prefilled form can be sent untouched, with `isChanged` still false, so a save on its way has
  // to raise the question by itself.
  useUnloadQuestion(form.isChanged || form.isSending);
  const popularTimes = useTouchedPopularTimes(form.values);

  return (
    <EventFormPage
      title={t('HostAgenda.EventForm.createNewEvent')}
      paragraph={t('HostAgenda.EventForm.createDescription')}
      form={form}
      isChanged={form.isChanged}
    >
      <div className={styles.Buttons}>
        {popularTimes && <PopularTimesHint ranges={popularTimes} />}
        <ValidationError error={form.error} />
        <SubmitButton text={t('HostAgenda.EventForm.createEvent')} loading={form.isSending} />
        {popularTimes && (
          <Button type="button" inverted fullWidth onClick={() => browserHistory.goBack('/host-agenda/')}>
            {t('HostAgenda.EventForm.keepOpen')}
          </Button>
        )}
      </div>
    </EventFormPage>
  );
}
