/*
 * Turns the offer from useOfferForm into a column of titled sections, with a link from most of
 * them to the step that changes it. Nothing is stored here: every section reads the form anew when
 * it renders. The showError flag travels down unchanged, and a section shows its error only if
 * that flag is set and its own check fails, mostly by way of missingIn. So an unfinished offer
 * shows placeholders at first, and errors only after a failed sending. Map in this file is the map
 * component, not the built-in collection.
 */
import { format, isPast, isSameDay, parseISO } from 'date-fns';
import type { ReactNode } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { Map } from 'modules/maps/components/Map';
import { missingIn } from 'modules/offer/compose-offer';
import { durationText, endOf } from 'modules/offer/offer-duration';
import { useOfferForm } from 'modules/offer/offer-form';
import { pricingOf } from 'modules/offer/offer-pricing';
import styles from './OfferSections.module.css';
import { OfferSection } from './OfferSection';
import { OnlineToggle } from './OnlineToggle';
import { PriceTable } from './PriceTable';

/** All parts of the offer. What is missing is said once the offer couldn't be sent. */
export function OfferSections({ showError }: { showError: boolean }) {
  // The online switch and the guests take no showError, since they have no check of their own:
  // missing numbers of guests are simply shown as 0.
  return (
    <>
      <OnlineToggle />
      <WhenSection showError={showError} />
      <GuestsSection />
      <DescriptionSection showError={showError} />
      <IncludedSection showError={showError} />
      <LocationSection showError={showError} />
      <PricingSection showError={showError} />
    </>
  );
}

/**
 * Makes two sections from one start, because date and duration are changed in different steps. The
 * error belongs to the first: a start that has passed can't be offered any more, and the message
 * repeats that moment.
 */
function WhenSection({ showError }: { showError: boolean }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { offer, isOnline } = useOfferForm();
  const { trip_date, trip_details } = offer;
  const { tripDuration } = trip_details;
  // Everything below is derived from the start, so without one both sections stay away, the
  // duration included.
  if (!trip_date) return null;
  // A text without a time zone is read by parseISO as local time, and format writes local time
  // too, so such a clock time comes out as it went in.
  const start = parseISO(trip_date);
  const end = endOf(start, tripDuration);
  // Used for the start, and for the end only when that falls on another day. From 14:00 to 17:00
  // the end is just "17:00"; from 22:00 to 01:00 it gets its own date, as the time alone would
  // seem to lie before the start.
  const write = (moment: Date) => `${writeDate(moment, 'day with year')}  ${format(moment, 'HH:mm')}`;
  return (
    <>
      <OfferSection
        title={t('PersonalizedOfferForm.OverviewPage.dateTimeTitle')}
        step="date-time"
        editText={t('PersonalizedOfferForm.OverviewPage.editDateTime')}
        error={
          showError &&
          isPast(start) &&
          `${t('PersonalizedOfferForm.DateTimePage.notAvailableError')} ${format(start, 'dd-MM-yyyy HH:mm')}`
        }
      >
        <p className={styles.Row}>
          <span data-test-id="po-date">{writeDate(start, 'day with year')}</span>
          <span data-test-id="po-time">{format(start, 'HH:mm')}</span>
        </p>
        {isOnline && <p>{t('PersonalizedOfferForm.DateTimePage.onlineClock')}</p>}
      </OfferSection>
      <OfferSection
        title={t('PersonalizedOfferForm.OverviewPage.durationTitle')}
        step="duration"
        editText={t('PersonalizedOfferForm.OverviewPage.editDuration')}
      >
        <p className={styles.Exact}>
          {write(start)} – {isSameDay(start, end) ? format(end, 'HH:mm') : write(end)}
        </p>
        <p data-test-id="po-duration">
          {withColon(t('CheckoutPage.PricingDetails.total'))} {durationText(tripDuration)}
        </p>
      </OfferSection>
    </>
  );
}

/**
 * Both numbers fall back to 0 when they are null or undefined, so the texts always get a number to
 * work with.
 */
function GuestsSection() {
  const { t } = useTranslation();
  const { number_of_adults, number_of_children } = useOfferForm().offer;
  return (
    <OfferSection
      title={t('PersonalizedOfferForm.OverviewPage.guestsTitle')}
      step="people"
      editText={t('PersonalizedOfferForm.OverviewPage.editGuests')}
    >
      <p className={styles.Row}>
        <span data-test-id="po-adults">{t('BookingDetails.Facts.adults', { number: number_of_adults ?? 0 })}</span>
        <span data-test-id="po-children">{t('BookingDetails.Facts.children', { number: number_of_children ?? 0 })}</span>
      </p>
    </OfferSection>
  );
}

/**
 * An empty description counts like a missing one for the text shown: the placeholder takes its
 * place, in its own style. The error is separate and follows missingIn, so the two can appear
 * together.
 */
function DescriptionSection({ showError }: { showError: boolean }) {
  const { t } = useTranslation();
  const { offer } = useOfferForm();
  const { description } = offer.trip_details;
  return (
    <OfferSection
      title={t('PersonalizedOfferForm.OverviewPage.descriptionTitle')}
      step="description"
      editText={t('PersonalizedOfferForm.OverviewPage.editIntro')}
      error={showError && missingIn(offer).description && t('PersonalizedOfferForm.DescriptionPage.emptyError')}
    >
      <p data-test-id="po-description" className={description ? styles.Description : styles.Placeholder}>
        {description || t('PersonalizedOfferForm.OverviewPage.descriptionPlaceholder')}
      </p>
    </OfferSection>
  );
}

function IncludedSection({ showError }: { showError: boolean }) {
  const { t } = useTranslation();
  const { offer } = useOfferForm();
  // The defaults cover lists that are undefined, not null; ItemsList reads length and map from
  // them straight away.
  const { included = [], notIncluded = [] } = offer.trip_details;
  return (
    <OfferSection
      title={t('PersonalizedOfferForm.OverviewPage.includedTitle')}
      step="included-excluded"
      editText={t('PersonalizedOfferForm.OverviewPage.editIncluded')}
      error={showError && missingIn(offer).included && t('PersonalizedOfferForm.IncludedPage.emptyError')}
    >
      <div className={styles.Lists}>
        <ItemsList
          title={t('PersonalizedOfferForm.OverviewPage.included')}
          items={included}
          mark={<CheckmarkIcon width={14} height={12} className={styles.Yes} />}
          data-test-id="po-included-list"
        />
        <ItemsList
          title={t('PersonalizedOfferForm.OverviewPage.noIncluded')}
          items={notIncluded}
          mark={<CrossIcon width={14} height={14} />}
          data-test-id="po-excluded-list"
        />
      </div>
    </OfferSection>
  );
}

/**
 * The test id is required here, because it is how the two lists, otherwise built alike, are told
 * apart.
 */
interface ItemsProps {
  title: string;
  items: readonly string[];
  mark: ReactNode;
  'data-test-id': string;
}

/**
 * An empty list still gets one line, with the same mark and a placeholder text. That line lacks
 * the "list-item" test id, so counting by that id gives 0 for an empty list. What is left in rest,
 * the test id of the list, goes onto the ul. Items are keyed by position, so the same text may
 * occur twice.
 */
function ItemsList({ title, items, mark, ...rest }: ItemsProps) {
  const { t } = useTranslation();
  return (
    <div>
      <h3>{title}</h3>
      <ul {...rest}>
        {items.length === 0 && (
          <li className={styles.Placeholder}>
            {mark}
            {t('PersonalizedOfferForm.OverviewPage.includedPlaceholder')}
          </li>
        )}
        {items.map((item, i) => (
          <li key={i} data-test-id="list-item">
            {mark}
            {item}
          </li>
        ))}
      </ul>
    </div>
  );
}

/**
 * Shows the meeting point or a placeholder, then the exact spot if there is one. For an online
 * offer both the label before the meeting point and the exact spot are left out.
 */
function LocationSection({ showError }: { showError: boolean }) {
  const { t } = useTranslation();
  const { offer } = useOfferForm();
  const { address, trip_details } = offer;
  const { meeting_point: meetingPoint, exactSpot, meetOption, attributes } = trip_details;
  // An offer without a meetOption is treated as a pick-up. This choice decides two things: the
  // label before the meeting point, and whether the map is drawn, which happens only when it is
  // not a pick-up. The map needs address.location, whose lon is passed on as lng.
  const isPickUp = !meetOption || meetOption === 'guest-pickup';
  return (
    <OfferSection
      title={t('PersonalizedOfferForm.OverviewPage.locationTitle')}
      step="meeting-point"
      editText={t('PersonalizedOfferForm.OverviewPage.changeMeetingPoint')}
      error={showError && missingIn(offer).meetingPoint && t('PersonalizedOfferForm.OverviewPage.emptyMeetingPoint')}
    >
      {!meetingPoint && <p className={styles.Placeholder}>{t('PersonalizedOfferForm.OverviewPage.noLocation')}</p>}
      {meetingPoint && (
        <p>
          {!attributes?.isOnline && (
            <b className={styles.Label}>
              {t(
                isPickUp ? 'PersonalizedOfferForm.OverviewPage.guestPickUpIn' : 'PersonalizedOfferForm.OverviewPage.meetingPoint',
              )}{' '}
            </b>
          )}
          {meetingPoint}
        </p>
      )}
      {exactSpot && !attributes?.isOnline && (
        <p>
          <b className={styles.Label}>{t('PersonalizedOfferForm.OverviewPage.exactSpot')}</b> {exactSpot}
        </p>
      )}
      {!isPickUp && (
        <div className={styles.Map}>
          <Map draggable={false} location={{ lat: address.location.lat, lng: address.location.lon }} />
        </div>
      )}
    </OfferSection>
  );
}

/**
 * pricingOf needs the whole form, whereas missingIn looks at the offer alone. The 0 for a missing
 * price is only for display: PriceTable fades its rows when the total is 0, and the check for a
 * missing price still sees the offer's own value.
 */
function PricingSection({ showError }: { showError: boolean }) {
  const { t } = useTranslation();
  const form = useOfferForm();
  const price = form.offer.price ?? 0;
  return (
    <OfferSection
      title={t('PersonalizedOfferForm.OverviewPage.pricingTitle')}
      step="pricing"
      editText={t('PersonalizedOfferForm.OverviewPage.editPricing')}
      error={showError && missingIn(form.offer).price && t('PersonalizedOfferForm.PricingPage.emptyError')}
    >
      <PriceTable totalPrice={price} pricing={pricingOf(form)} />
    </OfferSection>
  );
}
