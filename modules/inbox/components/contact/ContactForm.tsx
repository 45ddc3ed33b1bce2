/*
 * Holds the first message to a host in two shapes, an offer request or a free question, chosen by
 * the `form` part of the address. Both shapes write to one form state, which is kept for each host
 * together with the history entry it was typed in, and read back at the start. Submitting puts a
 * draft into the offer store and leads on to the `sending` page. Why a draft failed is read from
 * that store when the form is shown again.
 */
import deepEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, type FormEvent } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { whenIdle } from 'core/analytics/when-idle';
import { useComingBack } from 'core/browser/use-coming-back';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory, type Location } from 'core/navigation/history';
import { searchOf } from 'core/navigation/paths';
import { useLocation, useParams } from 'core/navigation/router';
import { useLateStore } from 'core/store/bindings';
import {
  emptyRequest,
  isAhead,
  resumeRequest,
  resumeWords,
  toDraft,
  withStartAhead,
  type ContactRequest,
} from 'modules/inbox/contact-request';
import { fetchLogin } from 'modules/auth/components/LoginRequired';
import { useAccount } from 'modules/auth/use-account';
import { isForHost, isOnItsWay, sendDraft } from 'modules/inbox/send-draft';
import { offerFlux, offerStore } from 'modules/offer/offer-flux';
import { getHelloGreet } from 'modules/places/greetings';
import { Button } from 'modules/ui/components/buttons/Button';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { typedForms } from 'modules/ui/components/forms/typed-forms';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { AskMeAnything } from './AskMeAnything';
import styles from './ContactForm.module.css';
import { OfferRequestFields } from './OfferRequestFields';
import type { Contact } from './Recipient';
import { reportContact, reportSwitch } from './report-contact';
import { useContactPages } from './use-contact-pages';

/**
 * Without an experience no filters are read, and the form starts from four adults, no children and
 * no chosen day or time.
 */
const HOST_PAGE_CHOICE = { adults: 4, children: 0, date: null, time: null };

/** Why the last message to a host couldn't be sent. It is there for as long as the message waits. */
function useFailure(hostId: string, requestType: string) {
  const draft = useLateStore(offerStore, (offers) => offers.getOfferRequestDraft());
  const lastTry = useLateStore(offerStore, (offers) => offers.getDraftTry());
  const isLoggedIn = !!useAccount().account;
  // A try that failed for want of a login counts as put right once there is an account, so its
  // failure disappears although the draft is still there.
  const isPutRight = lastTry?.awaitsLogin && isLoggedIn;
  // A failure shows only for the same host and the same kind of request: that of a `MESSAGE` stays
  // hidden while the offer form is open.
  return isForHost(draft, hostId) && draft.requestType === requestType && !isPutRight ? lastTry?.failure : undefined;
}

/** What was chosen on the way to the form. */
const choiceOf = (experience: Contact['experience']) =>
  experience ? hub.flux.store('ExperienceFilterStore').getFilters() : HOST_PAGE_CHOICE;

/**
 * Both a return to the same history entry and a failed try for this host go through
 * `resumeRequest`. Words typed on another visit go through `resumeWords` instead, with `empty`
 * built from what is chosen now. Nothing typed means that `empty` is used as it is.
 */
function startOf({ host, experience }: Contact, entry: string) {
  const empty = emptyRequest(choiceOf(experience));
  const requests = offerStore();
  const hasFailed = isForHost(requests.getOfferRequestDraft(), host.id) && !!requests.getDraftTry()?.failure;
  const typed = typedForms.read<ContactRequest>(host.id);
  if (!typed) return empty;
  return hasFailed || typed.entry === entry ? resumeRequest(typed.values, empty) : resumeWords(typed.values, empty);
}

/** Writes to a host for the first time: asks for a personalized offer, or anything else. */
export function ContactForm({ contact }: { contact: Contact }) {
  const { host, experience } = contact;
  const { t } = useTranslation();
  const { form: segment } = useParams();
  const { key: entry, search } = useLocation();
  const pages = useContactPages();
  const isOffer = segment === 'personalize-offer';
  const requestType = isOffer ? 'NEWCUSTOMTRIP' : 'MESSAGE';
  const failure = useFailure(host.id, requestType);

  const form = useForm<ContactRequest>({
    start: startOf(contact, entry),
    // Only an offer request is checked. Both answers need more than blanks, so three spaces count
    // as missing. A question yields no errors here, since `submit` stops an empty one before the
    // form gets it.
    check({ start, wishes, group }) {
      const missing = (text: string) => (text.trim() ? null : t('Forms.Errors.fieldRequired'));
      const isOver = isAhead(start) ? null : t('Forms.Errors.timeIsOver');
      return isOffer ? { start: isOver, wishes: missing(wishes), group: missing(group) } : {};
    },
    async send(typed) {
      // A plain message carries a start too, which `check` doesn't look at, so the start is put
      // through `withStartAhead` for both kinds.
      const request = withStartAhead(typed);
      const query = new URLSearchParams(search);
      if (experience && query.get('origin') === 'plan') {
        trackEvent(
          { type: 'submit', subject: 'customize plan', valueString: 'contact host' },
          { category: 'customize plan', action: 'Send to host', label: 'contact host' },
        );
        // The pages that follow no longer carry this mark, while the form's own address keeps it.
        query.delete('origin');
      }
      const about = experience
        ? ({ experience_id: experience.id, budget_per_person: null, source: 'experience_page' } as const)
        : ({ source: 'host_page' } as const);
      const draft = toDraft(request, requestType, { to: host.id, ...about });
      const before = offerStore().getOfferRequestDraft();
      // An equal draft that is already on its way is left alone, so sending the same words again
      // after coming back doesn't set it a second time. A changed draft, or one that isn't on its
      // way, is set anew.
      if (!isOnItsWay(before) || !deepEqual(before, draft)) offerFlux().actions.offerrequest.setOfferRequestDraft(draft);
      // The empty string matters for a host's own page: `pageOf` falls back to the present search
      // only when it gets `undefined`.
      pages.push('sending', experience ? searchOf(query) : '');
    },
  });
  const { values } = form;
  // A start that has passed in the meantime is moved ahead, but not in a form that has been sent.
  useComingBack(() => {
    if (!form.isSent && !isAhead(values.start)) form.change(withStartAhead(values));
  });
  useEffect(() => void whenIdle(fetchLogin), []);
  // Keeping the entry beside the values lets `startOf` tell a return to this form from a new visit
  // to the same host.
  useEffect(() => typedForms.keep(host.id, { values, entry }), [host.id, values, entry]);
  /** Who comes back from the thanks for a message doesn't find it here once more, and who comes back before gets them later. */
  const comeBack = useEffectEvent(async ({ key }: Location) => {
    // The listener hears of each move in the history, so everything but a return to this very
    // entry with a sent form is dropped.
    if (key !== entry || !form.isSent) return;
    const draft = offerStore().getOfferRequestDraft();
    if (!draft) form.change(emptyRequest(choiceOf(experience)));
    if (!isOnItsWay(draft)) return;
    // Taken before the wait and asked after it: a reader who has moved elsewhere while the draft
    // was being sent isn't pulled to the thanks.
    const isStillHere = browserHistory.here();
    if ((await sendDraft(draft)) === 'sent' && isStillHere()) pages.push('success', experience ? search : '');
  });
  useEffect(() => browserHistory.listen((location) => void comeBack(location)), []);

  // An empty question is no error: the button only looks idle, and pressing it puts the cursor
  // into the field without reporting or sending anything.
  const isEmpty = !isOffer && !values.question.trim();
  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    if (browserHistory.location.key !== entry) return; // the first press of two has led on already
    if (isEmpty) return event.currentTarget.querySelector('textarea')?.focus();
    // Reported ahead of the form's own submit, whatever that makes of the values.
    reportContact('Sent to host', isOffer ? 'Personalize existing experience' : 'Other');
    void form.props.onSubmit(event);
  }
  // The other form takes this one's place in the history, so going back skips it and leads to what
  // was there before.
  function turn() {
    reportSwitch(isOffer ? 'Ask me anything form' : 'Personalize form', !experience);
    pages.replace(isOffer ? 'ask-me-anything' : 'personalize-offer');
  }
  const turnButton = (
    <Button plain type="button" onClick={turn}>
      {t(isOffer ? 'Common.ContactHostModal.orAskMeAQuestion' : 'Common.ContactHostModal.orPersonalizeYourTour')} ›
    </Button>
  );
  return (
    <form noValidate data-test-id="HostContactModal" onSubmit={submit}>
      <header className={styles.Host}>
        <Avatar size={80} url={host.photo} />
        <div>
          <h1 className={styles.Greeting}>{getHelloGreet(experience?.country ?? host.address?.country)}!</h1>
          <p>{t('Common.ContactHostModal.thanksForGettingInTouch')}</p>
          <p>{t(isOffer ? 'Common.ContactHostModal.personalizeYourTour' : 'Common.ContactHostModal.aksMeAnything')}</p>
          {turnButton}
        </div>
      </header>
      {isOffer ? (
        <OfferRequestFields form={form} page={experience ? 'ExperiencePage' : 'HostPage'} />
      ) : (
        <AskMeAnything form={form} />
      )}
      <ValidationError error={failure && [...new Set([t('Inbox.Conversation.notSent'), failure])]} />
      <SubmitButton
        text={t(isOffer ? 'Common.ContactHostModal.requestOffer' : 'Common.ContactHostModal.sendYourMessage')}
        loading={form.isSending}
        className={isEmpty ? styles.Idle : undefined}
        data-test-id="requestPO"
      />
      <div className={styles.Turn}>{turnButton}</div>
      <PushDown />
    </form>
  );
}
