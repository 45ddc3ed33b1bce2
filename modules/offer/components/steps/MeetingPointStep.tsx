/*
 * Lets the host say how and where to meet the guest, or that the trip takes place online.
 * `MeetingPointStep` holds the values, checks them and saves them, while `LocationSelector` edits
 * them through `change` and keeps no state. The place has three parts that change separately: the
 * text in the search field, the address that the search finds, and the point on the map. Switching
 * between online and a real place clears the step, and online there is no selector at all.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { TextKey } from 'core/i18n/translator';
import { PeopleIcon } from 'modules/icons/components/PeopleIcon';
import { Map } from 'modules/maps/components/Map';
import { PlaceAutocomplete } from 'modules/maps/components/PlaceAutocomplete';
import type { FoundAddress, MeetingPoint } from 'modules/offer/compose-offer';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { Analytics } from 'core/analytics/analytics';
import { FancyCheckbox } from 'modules/ui/components/inputs/FancyCheckbox';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { OfferHelp } from '../frame/OfferHelp';
import { OfferStep } from '../frame/OfferStep';
import { StepError } from '../frame/StepError';
import { OnlineToggle } from '../overview/OnlineToggle';
import styles from './Steps.module.css';

interface MeetOption {
  /**
   * Stored in the offer as `meetOption`, and compared with it to find the chosen option, so a
   * changed value would no longer match stored offers.
   */
  value: string;
  label: TextKey;
  placeholder: TextKey;
  /** What is searched for. */
  types: readonly string[];
}

/** How a host and a guest find each other. */
const MEET_OPTIONS: readonly MeetOption[] = [
  {
    value: 'guest-pickup',
    label: 'PersonalizedOfferForm.MeetingPointPage.guestPickUp',
    placeholder: 'PersonalizedOfferForm.MeetingPointPage.city',
    types: ['(cities)'],
  },
  {
    value: 'meeting-point',
    label: 'PersonalizedOfferForm.MeetingPointPage.publicMeetingPoint',
    placeholder: 'UserEnvironment.LocationSelector.whereWillYouMeetYourGuests',
    types: ['geocode', 'establishment'],
  },
  {
    value: 'private-address',
    label: 'PersonalizedOfferForm.MeetingPointPage.privateAddress',
    placeholder: 'UserEnvironment.LocationSelector.whereWillYourGuestsMeetYou',
    types: ['address'],
  },
];

export function MeetingPointStep() {
  const { t } = useTranslation();
  const { offer, isOnline } = useOfferForm();
  const { address, trip_details } = offer;
  // `Required` makes `latLng` part of the values at all times, so the map has a point to show. The
  // start values translate the stored address: `lon` becomes `lng`, and postal code and house
  // number are taken out of `components`. An empty `meetOption` falls back to the first option
  // just as null does, because of `||`.
  const step = useOfferStep<Required<MeetingPoint>>({
    name: 'meeting-point',
    page: 'Meeting point page',
    start: {
      meetOption: trip_details.meetOption || MEET_OPTIONS[0]!.value,
      meetingPoint: trip_details.meeting_point ?? '',
      exactSpot: trip_details.exactSpot ?? '',
      latLng: { lat: address.location.lat, lng: address.location.lon },
      address: {
        city: address.city ?? '',
        country: address.country ?? '',
        street: address.street ?? '',
        postalcode: address.components.postal_code ?? '',
        housenumber: address.components.street_number ?? '',
      },
    },
    // Only the text of the place is required, whether or not the search has found an address for
    // it. An online trip passes without one.
    problemOf: ({ meetingPoint }) => !isOnline && !meetingPoint && t('PersonalizedOfferForm.OverviewPage.emptyMeetingPoint'),
    save: (values) => offerFlux().actions.offerrequest.updateMeetingPoint(values),
  });
  const subTitle = (
    <>
      {t('PersonalizedOfferForm.MeetingPointPage.subTitle')}
      <OfferHelp topic="MeetingPointHelpModal" portalId="meetingPointHelpModal" />
    </>
  );
  return (
    <OfferStep {...step.frame} title={t('PersonalizedOfferForm.MeetingPointPage.title')} subTitle={subTitle}>
      <StepError>{step.error}</StepError>
      {/* What was typed is about another kind of meeting. */}
      <div className={styles.Online}>
        <OnlineToggle onChange={step.clear} />
      </div>
      {!isOnline && <LocationSelector values={step.values} change={step.change} />}
    </OfferStep>
  );
}

/**
 * What the selector shows, and the way to change it. `change` takes just the fields that differ,
 * so each control below names only its own.
 */
interface SelectorProps {
  values: Required<MeetingPoint>;
  change: (changes: Partial<MeetingPoint>) => void;
}

/**
 * Typing in the search changes the text alone, a found place sets the address together with its
 * point, and dragging the map moves only the point. The key on the search gives each option a
 * fresh field, so nothing is carried over from the search for another kind of place. The exact
 * spot is asked for at a public meeting point only, and a pickup shows no map.
 */
function LocationSelector({ values, change }: SelectorProps) {
  const { t } = useTranslation();
  const { meetOption, meetingPoint, exactSpot, latLng, address } = values;
  // An unknown stored value falls back to the first option, so the search has a placeholder and
  // types to work with.
  const option = MEET_OPTIONS.find(({ value }) => value === meetOption) ?? MEET_OPTIONS[0]!;

  function choose(next: string) {
    // A click on the option that is already chosen would otherwise wipe the texts and be tracked
    // as a change.
    if (next === meetOption) return;
    Analytics.track('Create offer', 'Change meet option', next);
    // The texts belong to the former option and go. Address and point stay, so the search keeps
    // its country and the map its position.
    change({ meetOption: next, exactSpot: '', meetingPoint: '' });
  }

  return (
    <>
      <ul className={styles.MeetOptions}>
        {MEET_OPTIONS.map(({ value, label }) => (
          <li key={value}>
            <span>{t(label)}</span>
            <FancyCheckbox name={value} aria-label={t(label)} checked={value === meetOption} onClick={() => choose(value)} />
          </li>
        ))}
      </ul>
      <div className={styles.LocationControls}>
        <h3>{t('PersonalizedOfferForm.MeetingPointPage.searchLocation')}</h3>
        <PlaceAutocomplete
          key={option.value}
          placeholder={t(option.placeholder)}
          types={option.types}
          country={address.country}
          value={meetingPoint}
          onType={(text) => change({ meetingPoint: text })}
          onLocate={({ address: found, lat, lng }) => change({ address: found as FoundAddress, latLng: { lat, lng } })}
        />
        {option.value === 'meeting-point' && (
          <div className={styles.ExactSpot}>
            <PeopleIcon width={24} height={16} />
            <TextInput
              type="text"
              aria-label={t('UserEnvironment.LocationSelector.enterExactSpot')}
              placeholder={t('UserEnvironment.LocationSelector.enterExactSpot')}
              value={exactSpot ?? ''}
              onChange={({ target }) => change({ exactSpot: target.value })}
            />
          </div>
        )}
        {option.value !== 'guest-pickup' && (
          <Map location={latLng} draggable setLocation={(lat, lng) => change({ latLng: { lat, lng } })} />
        )}
      </div>
    </>
  );
}
