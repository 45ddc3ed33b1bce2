import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Experience } from 'core/records/experience';
import type { ExperienceList } from 'core/records/experience-lists';
import type { SearchHit } from 'core/records/hits';
import type { AccountExperience, HostExperienceRecord } from 'core/records/host-experience';
import { fillGaps, type Usual } from './fill-gaps';
import { experienceAddress, hostExperiencesAddress } from './start-requests';
import { readExperience, readHits, readList } from './read-experience';
import { withServerTest } from './with-server-test';

export const getTopExperiences = (lang: string) =>
  apiClient(withQueryValues(address`/api/v3/experiences/top`, { include: 'experience', lang }))
    .get<ExperienceList>()
    .then(readList);

/** A named list of experiences: a partner's, or those for the families of a place. */
export const getExperienceList = (name: string, { perPage, lang }: { perPage: number; lang?: string }) =>
  apiClient(withQueryValues(address`/api/v3/experiences/list/${name}`, { include: 'experience', per_page: perPage, lang }))
    .get<ExperienceList>()
    .then(readList);

/**
 * One experience, by its id or short id. It refuses with 410 and a `MovedExperience` when there is another one in its
 * place, and with 404 when there is none. `live` reads past the backend's cache.
 */
export const getExperience = (id: string, lang: string, live = false) =>
  withServerTest(apiClient(experienceAddress(id, lang, live)).get<Experience>)().then(readExperience);

const NO_MANAGED_EXPERIENCE: Usual<HostExperienceRecord> = {
  details: {
    title: '',
    description: '',
    photos: [],
    lists: { included: [], notIncluded: [] },
    attributes: {},
    pricing: { searchable_price: {} },
  },
};

/** A host's own experiences, as the host manages them. */
export const getHostExperiences = async (accountId: string) => {
  const experiences = await apiClient(address`/api/v1/experience/host/${accountId}`).get<HostExperienceRecord[]>();
  return experiences.map((one) => fillGaps<HostExperienceRecord>(one, NO_MANAGED_EXPERIENCE));
};

/** The experiences that are a host's alone, without those that several hosts share. */
export const getAccountExperiences = async (accountId: string) => {
  const url = withQueryValues(address`/api/v2/experience/account/${accountId}`, { excludeExclusives: true });
  const experiences = await apiClient(url).get<AccountExperience[]>();
  return experiences.map((one) => fillGaps<AccountExperience>(one, { details: { title: '', photos: [] } }));
};

/** The first thirty experiences of a host, as guests see them. */
export const getHostExperiencesPage = (hostId: string, lang: string) =>
  apiClient(hostExperiencesAddress(hostId, lang))
    .get<SearchHit<Experience>[]>()
    .then((hits) => readHits(hits, readExperience));

const suggestions = async (url: string, lang: string) =>
  (await withServerTest(apiClient(withQueryValues(url, { lang })).get<Experience[]>)()).map(readExperience);

/** What else a guest of an experience may like. */
export const SuggestionsApi = {
  getById: (id: string, lang: string) => suggestions(address`/api/v2/experience/suggestions/${id}`, lang),
  getByIdInSameCategory: (id: string, lang: string) => suggestions(address`/api/v2/experience/same-category/${id}`, lang),
  getByIdBySameHostOrInSameCategory: (id: string, lang: string) =>
    suggestions(address`/api/v2/experience/same-host-or-category/${id}`, lang),
};
