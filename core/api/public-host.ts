/*
 * Loads the public profile of a host and completes it in a fixed order: gaps are filled first,
 * then an empty page address falls back to the id, and last the experiences are read.
 */
import { apiClient } from 'core/http/api-client';
import type { PublicHostProfile } from 'core/records/host';
import { fillGaps, type Usual } from './fill-gaps';
import { publicHostAddress } from './start-requests';
import { readExperience, readHits, withPage } from './read-experience';

const NO_PROFILE: Usual<PublicHostProfile> = {
  firstName: '',
  lastName: '',
  fullName: '',
  personal_title: '',
  photo: '',
  rating: 5,
  host_rating: 100,
  long_bio: '',
  address: { city: '', country: '' },
  spokenLanguages: [],
  extraInfo: { total_reviews: 0, average_response_time: 0 },
  hostPhotos: [],
};

/** A host as everybody may see them. */
export async function getPublicHost(key: string, lang: string): Promise<PublicHostProfile> {
  const host = withPage(fillGaps<PublicHostProfile>(await apiClient(publicHostAddress(key, lang)).get(), NO_PROFILE));
  // A missing list becomes an empty one here, as `NO_PROFILE` has no entry for `experiences`.
  return { ...host, experiences: readHits(host.experiences, readExperience) };
}
