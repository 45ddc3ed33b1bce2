/*
 * Draws the pane with a contact's details: who they are, the bookings shared with them, and a
 * button for administrators. One hook supplies the bookings, and its whole result is spread into
 * the list; the person part borrows a phone number from the same bookings. The pane doesn't remove
 * itself: closing changes the address, and the parent then sets isLeaving for as long as it slides
 * out.
 */
import clsx from 'clsx';
import { format } from 'date-fns';
import { useRef } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import { getBookingStart } from 'modules/booking/booking-start';
import { AboutGuest } from 'modules/booking/components/AboutGuest';
import { BookingStatus } from 'modules/booking/components/BookingStatus';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import type { InboxContact } from 'modules/conversations/inbox-state';
import { useInbox } from 'modules/conversations/use-inbox';
import { useContactBookings } from 'modules/inbox/use-contact-bookings';
import { useBookingState, useContactListPath } from 'modules/inbox/use-contact-list-path';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { usePopoverLayer } from 'modules/ui/components/layers/use-popover-layer';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ContactDetailsPane.module.css';
import { SwitchToUserButton } from './SwitchToUserButton';

interface Props {
  /**
   * Must be known before the pane is drawn, since its id is used for the bookings and for the
   * address to go back to.
   */
  contact: NonNullable<InboxContact['contact']>;
  /** It is on its way out. */
  isLeaving: boolean;
}

/** Who the other one is, and what the two have booked with each other. */
export default function ContactDetailsPane({ contact, isLeaving }: Props) {
  const { t } = useTranslation();
  const { account, realAccountId } = useAccount();
  const { path } = useContactListPath();
  // Read once here because two parts need it: the list below, and the phone number, which is taken
  // from the first booking whose guest has one.
  const bookings = useContactBookings(contact.id);
  const pane = useRef<HTMLElement>(null);
  // Does nothing while the pane slides out, so a second click in that time can't go back a further
  // step. The address it names is that of the conversation without the details.
  const close = () => isLeaving || browserHistory.goBack(`${path}/${contact.id}/`);
  usePopoverLayer(pane, close, close);
  // The second half holds for somebody already looking through another account: that account need
  // not be an administrator's, yet the button has to stay so that they can switch again.
  const isAdmin = !!account && (!!account.is_admin || account.id !== realAccountId);

  return (
    <aside ref={pane} aria-label={t('UserEnvironment.Common.details')} className={clsx(styles.Pane, isLeaving && styles.Leaving)}>
      <header className={styles.Header}>
        <h2>{t('UserEnvironment.Common.details')}</h2>
        <RoundButton label={t('UserEnvironment.ActionText.close')} className={styles.Close} onClick={close}>
          <CloseIcon width={18} height={18} />
        </RoundButton>
      </header>
      <div className={styles.Body}>
        {!contact.company_name && (
          <Person
            contact={contact}
            isForHost={!!account?.is_host}
            phone={bookings.data.find(({ guest }) => guest.phone)?.guest.phone}
          />
        )}
        <ContactBookingList {...bookings} />
        <SwitchToUserButton isAdmin={isAdmin} contact={contact} />
      </div>
    </aside>
  );
}

interface PersonProps {
  contact: Props['contact'];
  /** Hosts learn more of their guests. */
  isForHost: boolean;
  /**
   * Missing until a booking with a number has been loaded, so it may appear later than the rest.
   */
  phone?: string;
}

/**
 * Drawn only for contacts without a company name. The title and the profile link need a contact
 * who is a host with a personal title; the facts about a guest depend on the reader being a host,
 * whatever the contact is.
 */
function Person({ contact, isForHost, phone }: PersonProps) {
  const { t } = useTranslation();
  const { firstName, is_host, personal_title, pretty_url } = contact;
  return (
    <>
      <h3 className={styles.Name}>{firstName}</h3>
      {is_host && personal_title && (
        <p className={styles.Title}>
          {personal_title}
          <Link to={`/host/${pretty_url}`}>{t('Inbox.Details.seeFullProfile')}</Link>
        </p>
      )}
      {isForHost && (
        <AboutGuest guest={contact} phone={phone ? <a href={`tel:${phone}`}>{phone}</a> : null} className={styles.Person} />
      )}
    </>
  );
}

/**
 * Taken from the hook itself, so that its result can be spread into the list and a change to it
 * shows up here as a type error.
 */
type ListProps = ReturnType<typeof useContactBookings>;

function ContactBookingList({ data, isLoading, hasFailed, totalHits, fetchNextPage }: ListProps) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // Travels with each booking link, together with the address of this pane as returnUrl.
  const state = useBookingState();
  // A booking held in the inbox state takes precedence over the list's own copy, but for the
  // status only; title, photo and start still come from the list.
  const { bookings } = useInbox();
  const { pathname } = useLocation();
  // At most one thing follows the list: dots, another try, a button for more, or the note that
  // there are none. With 10 of 25 bookings loaded the button is shown, with 25 of 25 nothing is.
  // After a failure the retry calls the same fetchNextPage as the button.
  return (
    <>
      <h3 className={styles.Bookings}>{t('Inbox.Bookings.title')}</h3>
      <ul>
        {data.map((booking) => {
          // Worked out once, so that the day and the time beside it come from the same moment.
          const start = getBookingStart(booking);
          return (
            <li key={booking.id}>
              <Link className={styles.Booking} to={`/booking-details/${booking.id}/`} state={{ ...state, returnUrl: pathname }}>
                <Image
                  src={booking.photo}
                  width={80}
                  height={80}
                  options={{ width: 80, height: 80, crop: 'fill' }}
                  className={styles.Photo}
                />
                <span className={styles.BookingText}>
                  <small>
                    {writeDate(start, 'day with year')} | {format(start, 'HH:mm')}
                  </small>
                  <b>{booking.title}</b>
                  <BookingStatus booking={bookings[booking.id]?.data ?? booking} />
                </span>
              </Link>
            </li>
          );
        })}
      </ul>
      {isLoading && <LoadingDots />}
      {!isLoading && hasFailed && <LoadFailed retry={fetchNextPage} />}
      {!isLoading && !hasFailed && totalHits > data.length && (
        <Button size="S" invertedBorder fullWidth onClick={fetchNextPage}>
          {t('Inbox.Details.loadMore')}
        </Button>
      )}
      {!isLoading && !hasFailed && data.length === 0 && <p>{t('Inbox.Details.noBookings')}</p>}
    </>
  );
}
