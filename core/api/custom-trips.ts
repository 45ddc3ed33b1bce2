/*
 * Works out the fee of a personalized offer, and creates, changes or deletes such offers. Creating
 * and changing send the offer as it stands and aren't sent again when an answer is lost.
 */
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { CustomTrip, CustomTripReply, FeeDryRun } from 'core/records/offer';

/** The platform's share of a personalized offer. */
export const postCustomTripDryRun = (experienceId: string | null, nrOfGuests: number, isOnline: boolean) =>
  apiClient(address`/api/v1/customtrips/dryrun`, { isUnasked: true }).post<FeeDryRun>({ nrOfGuests, experienceId, isOnline });

export const createCustomTrip = ({ offer }: { offer: CustomTrip }) =>
  apiClient(address`/api/v1/customtrips`, { repeat: false }).post<CustomTripReply>(offer);

/**
 * The id goes into the address only; the body is the offer alone.
 */
export const updateCustomTrip = ({ id, offer }: { id: string; offer: CustomTrip }) =>
  apiClient(address`/api/v1/customtrips/${id}`, { repeat: false }).put<CustomTripReply>(offer);

export const deleteCustomTrip = ({ id }: { id: string }) => apiClient(address`/api/v1/customtrips/${id}`).delete();
