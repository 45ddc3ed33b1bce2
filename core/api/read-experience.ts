import type { Experience, ExperienceExtra } from 'core/records/experience';
import type { ExperienceList } from 'core/records/experience-lists';
import type { SearchHits } from 'core/records/hits';
import type { ExperienceHost } from 'core/records/host';
import { fillGaps, type Usual } from './fill-gaps';

const NO_HOST: Usual<ExperienceHost> = {
  firstName: '',
  lastName: '',
  name: '',
  photo: '',
  personal_title: '',
  long_bio: '',
  spokenLanguages: [],
  languages: [],
  host_rating: 100,
  reviews_count: 0,
};

const NO_EXTRA: Usual<ExperienceExtra> = { title: '', description: '', duration: 0, items: [] };

/** Without a price an experience costs nothing, without ratings it has five stars from nobody, and at 0, 0 there is no map. */
const NO_EXPERIENCE: Usual<Experience> = {
  title: '',
  teaser: '',
  description: '',
  schedule: [],
  included_translated: [],
  not_included_translated: [],
  lists: { highlights: [], included: [], notIncluded: [], starting_times: [] },
  mainPhoto: '',
  photos: [],
  subCategory: '',
  subCategoryFormatted: '',
  cuisines: [],
  tags: [],
  prettyDuration: '',
  availabledates: [],
  maxPeople: 8,
  address: { location: { lat: 0, lon: 0 } },
  pricing: { searchable_price: {}, advertised_price_origin: { amount: { value: 0, centValue: 0 } } },
  aggregates: { reviews_count: 0, experience_rating: 5, average_rating: 5 },
  attributes: { subCategory: '', duration_days: '0', duration: '3', duration_minutes: '0' },
  spokenLanguages: [],
};

/** A host's page opens by the id as well as by the name in its address. */
export const withPage = <Host extends { id: string; pretty_url: string }>(host: Host): Host => ({
  ...host,
  pretty_url: host.pretty_url || host.id,
});

const readHost = (sent: ExperienceHost | undefined) => withPage(fillGaps<ExperienceHost>(sent, NO_HOST));

/** An experience, whatever the backend has left out. */
export function readExperience<Sent extends Experience>(sent: Sent): Sent {
  const experience = fillGaps<Sent>(sent, NO_EXPERIENCE as Usual<Sent>);
  const account = readHost(sent.account ?? sent.hosts?.[0]);
  const hosts = sent.hosts?.length ? sent.hosts.map(readHost) : [account];
  const shortId = sent.shortId ?? sent.id?.slice(0, 8); // the tours beside a host may come without
  return {
    ...experience,
    shortId,
    pretty_url: sent.pretty_url || shortId, // its page opens by the one as by the other
    clean_city: sent.clean_city || sent.city || sent.area || '',
    area: sent.area || sent.city || sent.clean_city || '',
    photos: experience.photos.filter(({ url }) => url),
    reviews_count: sent.reviews_count ?? experience.aggregates.reviews_count,
    ...(sent.extras && { extras: sent.extras.map((extra) => fillGaps<ExperienceExtra>(extra, NO_EXTRA)) }),
    account,
    hosts,
  };
}

/** Hits without those that hold nothing. */
export const readHits = <Hit extends { _source: object }>(
  hits: readonly Hit[] | null | undefined,
  read: (source: Hit['_source']) => Hit['_source'],
): Hit[] => (hits ?? []).flatMap((hit) => (hit?._source ? { ...hit, _source: read(hit._source) } : []));

interface Found<Source> {
  hits?: Partial<SearchHits<Source>> | null;
}

export function readFound<Source extends object>(
  found: Found<Source> | null | undefined,
  read: (source: Source) => Source,
): SearchHits<Source> {
  const hits = readHits(found?.hits?.hits, read);
  return { hits, total: found?.hits?.total ?? hits.length };
}

/** A list with its experiences beside it. The backend names other things there, too. */
export const readList = ({ data, relations, meta }: ExperienceList): ExperienceList => ({
  data: data ?? [],
  relations: (relations ?? []).filter(({ _type }) => _type === 'experience').map(readExperience),
  ...(meta && { meta }),
});
