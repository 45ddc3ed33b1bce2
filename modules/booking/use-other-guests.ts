import { useEffect, useEffectEvent, useState } from 'react';
import { requestOtherGuests, saveOtherGuest } from 'core/api/trips';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { ReadableError } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { OtherGuest } from 'core/records/trip';

/** A place in the group, beside the guest who booked. */
export interface CrewPlace {
  guest: OtherGuest;
  isSaving: boolean;
}

export interface Crew {
  /** None before they are known. */
  places?: CrewPlace[];
  /** Asks again, where they couldn't be read. */
  retry?: () => void;
  /** Gives the first free place to the owner of an address. Rejects when that fails. */
  invite: (email: string) => Promise<void>;
}

const EVERY_FIVE_SECONDS = 5000;

/** Somebody is known to have a place by anything but its number. */
export const isTaken = ({ guest: { seqId: _seqId, ...known }, isSaving }: CrewPlace) =>
  isSaving || Object.values(known).some(Boolean);

/** As many places as the group has, or more when more are taken; each record stands at the place of its position. */
export function fillPlaces(guests: readonly OtherGuest[], invited: Record<number, string | undefined>, count: number) {
  return Array.from({ length: Math.max(count, guests.length) }, (_place, seqId): CrewPlace => {
    const email = invited[seqId];
    const guest = { ...(email && { email }), ...guests[seqId], seqId };
    return { guest, isSaving: !!email && !guests[seqId] };
  });
}

/** The people of a trip's group, beside the guest who booked. */
export const otherGuests = question(requestOtherGuests);

/** The people who join a trip, read again while they are shown: friends take their places by themselves. */
export function useOtherGuests(tripId: string, count: number): Crew {
  const { t } = useTranslation();
  const group = otherGuests(tripId);
  const { data, status, retry } = useLoad(group);
  /** Addresses by place, until the backend's list has them. */
  const [invited, setInvited] = useState<Record<number, string | undefined>>({});
  const placesOf = (guests: readonly OtherGuest[]) => fillPlaces(guests, invited, count);

  const read = useEffectEvent(() => data && retry());
  useEffect(() => {
    const timer = setInterval(() => !document.hidden && read(), EVERY_FIVE_SECONDS);
    return () => clearInterval(timer);
  }, []);

  async function invite(email: string) {
    // A friend may have taken a place a moment ago, which must not be given to another one.
    await group.send();
    const places = placesOf(group.entry.data ?? []);
    if (places.some(({ guest }) => guest.email?.toLowerCase() === email.toLowerCase())) return;
    const place = places.find((one) => !isTaken(one));
    if (!place) throw new ReadableError(t('TravelCrew.Invites.allSent'));
    const { seqId } = place.guest;
    setInvited((before) => ({ ...before, [seqId]: email }));
    try {
      await saveOtherGuest(tripId, { seqId, email });
      retry();
    } catch (failure) {
      setInvited((before) => ({ ...before, [seqId]: undefined }));
      throw failure;
    }
  }
  return { places: data && placesOf(data), invite, ...(status === LOADING_STATUS.FAILED && !data && { retry }) };
}
