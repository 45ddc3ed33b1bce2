/*
 * Shows a guest's request for an offer: a title for the reader's side, the facts, the guest's own
 * words, and what can be done next. Only the receiver gets links: to make an offer or to reject
 * while the request is unanswered, and to the booking once it is accepted. The facts come from
 * optional parameters, and those missing are left out.
 */
import { format, parseISO } from 'date-fns';
import { useId } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import type { InboxMessage } from 'core/records/message';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { getGroupText } from 'modules/search/people-text';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { useBookingState, useContactListPath } from 'modules/inbox/use-contact-list-path';
import styles from './AutomaticMessage.module.css';
import { Paragraphs } from './Paragraphs';

const COLOR = '#4A4A4A';
/**
 * Any other status, or none at all, leaves the request open, and its receiver sees the two
 * buttons. EXPIRED is among these because nothing can be answered any more.
 */
const ANSWERED = ['ACCEPTED', 'EXPIRED', 'REJECTED'];

interface Props {
  message: InboxMessage;
  contactId: string;
  account: Account;
}

/** A guest's wish for an offer made to measure. Its host answers it from here. */
export function OfferRequestEntry({ message, contactId, account }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { path } = useContactListPath();
  const bookingState = useBookingState();
  // Ties the answer buttons to the facts of their own request, since the buttons of several
  // requests in one conversation read the same.
  const factsId = useId();
  const { id, from, to, requestStatus = '', experience, trip_id, parameters } = message;
  // The guest's words are renamed because message is already the whole message.
  const { requestDate, requestPeople, requestChildren = 0, requestBudget, message: words } = parameters ?? {};
  // A time without an offset is read as local time, and format writes it as local time too, so the
  // hour stays as it was entered. Without a date, both the day and the time are left out.
  const start = requestDate ? parseISO(requestDate) : undefined;
  const isReceiver = to === account.id;

  // A rejection reads the same for both sides and so comes first; otherwise the title depends on
  // who sent the request.
  function getTitle() {
    if (requestStatus === 'REJECTED') return t('Inbox.Request.rejected');
    return from === account.id ? t('Inbox.Contacts.offerRequested') : t('Inbox.Request.received');
  }

  // The number of people includes the children, so they are taken off before the text is made: 5
  // people with 2 children become 3 and 2. A missing number of children counts as 0, and a budget
  // of 0 is not shown.
  return (
    <>
      <h3>{getTitle()}</h3>
      {requestStatus === 'EXPIRED' && <p className={styles.Warning}>{t('Inbox.Request.expired')}</p>}
      {experience && <p>{t('Inbox.Request.basedOn', { title: experience.title })}</p>}
      <ul id={factsId} className={styles.Facts}>
        {start && (
          <>
            <li>
              <CalendarIcon width={18} height={18} fill={COLOR} />
              {writeDate(start, 'weekday and two digits')}
            </li>
            <li>
              <ClockIcon fill={COLOR} />
              {format(start, 'HH:mm')}
            </li>
          </>
        )}
        {!!requestPeople && (
          <li>
            <ProfileIcon fill={COLOR} />
            {getGroupText(requestPeople - requestChildren, requestChildren)}
          </li>
        )}
        {!!requestBudget && <li>{t('Inbox.Request.budget', { budget: requestBudget })}</li>}
      </ul>
      <div className={styles.Quote}>
        <strong>{t('Inbox.Request.messageFromGuest')}</strong>
        <Paragraphs text={words} />
      </div>
      {isReceiver && !ANSWERED.includes(requestStatus) && (
        <div className={styles.Actions}>
          <LinkButton
            data-test-id="create-po"
            className={styles.Wide}
            aria-describedby={factsId}
            to={`/create-personalized-offer/${id}/overview/`}
          >
            {t('UserEnvironment.ActionText.createPersonalizedOffer')}
          </LinkButton>
          <LinkButton invertedBorder className={styles.Wide} aria-describedby={factsId} to={`${path}/${contactId}/${id}/reject/`}>
            {t('Inbox.Request.reject')}
          </LinkButton>
        </div>
      )}
      {isReceiver && requestStatus === 'ACCEPTED' && trip_id && (
        <div className={styles.Actions}>
          <LinkButton size="S" invertedBorder to={`/booking-details/${trip_id}/`} state={bookingState}>
            {t('Inbox.Booking.seeDetails')}
          </LinkButton>
        </div>
      )}
    </>
  );
}
