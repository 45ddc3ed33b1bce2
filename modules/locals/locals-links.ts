/*
 * Builds the links that lead from a page of hosts to its neighbours: related pages about the same
 * place, and the trail of breadcrumbs above it. Both builders start from country, city and filters
 * and send the addresses of host pages through one helper, which compiles the path and adds the
 * language prefix. Titles are translated at the moment of the call, so a result kept across a
 * change of language would hold the old texts.
 */
import { Translator } from 'core/i18n/translator';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { HostFacets } from 'core/records/host';
import { slugify } from 'core/text/slugify';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { formatLanguageName } from 'modules/search/catalogue/display-names';
import { LocalsSearchPathCompiler } from 'modules/search/locals/locals-address';
import { optionsOf, type LocalsSearchFilters, type LocalsUid } from 'modules/search/locals/locals-filters';
import { offeredOptions } from './offered-options';
import { placeNameOf } from './place-name';

type Search = Pick<LocalsSearchFilters, 'country' | 'city' | 'activeFilters'>;

/**
 * Parts left out of the search widen the page: a country alone gives
 * "/locals/united-kingdom/guides/" in English.
 */
const landingPath = (search: Partial<Search>) => withCurrentLanguagePrefix(`/locals${LocalsSearchPathCompiler.compile(search)}`);

/** Pages about the same place: what there is to do, and each kind of guide that it has. A narrowed page has only the first. */
export function buildLocalsInterlinks({ country, city, activeFilters }: Search, facets: HostFacets | null) {
  const area = placeNameOf({ country, city });
  // An empty city is filtered out before the slugs are joined, so a country page leads to
  // "/experiences/united-kingdom/" without a doubled slash.
  const thingsToDo = {
    title: Translator.translateText('LocalSearch.Interlinking.thingsToDoIn', { area }),
    url: withCurrentLanguagePrefix(`/experiences/${[country, city].filter(Boolean).map(slugify).join('/')}/`),
  };
  if (activeFilters.length > 0) return [thingsToDo];

  // The order is that of offeredOptions: with 9 hosts for english, 2 for español and 0 for
  // deutsch, english comes first and deutsch gets no link. Without facets there are no links of
  // this kind.
  const pagesOf = (uid: LocalsUid, titleOf: (name: string) => string) =>
    offeredOptions(uid, facets).map((option) => ({
      title: titleOf(option.name),
      url: landingPath({ country, city, activeFilters: [{ uid, options: [option] }] }),
    }));
  return [
    thingsToDo,
    ...pagesOf('languages', (name) =>
      Translator.translateText('LocalSearch.Interlinking.languageSpeakingGuidesInArea', {
        language: formatLanguageName(name),
        area,
      }),
    ),
    ...pagesOf('other', () => Translator.translateText('LocalSearch.Interlinking.familyFriendlyGuidesInArea', { area })),
  ];
}

/** The way up from a page of hosts: their country, their city, and what they were narrowed to. */
export function buildLocalsBreadcrumbs({ country, city, activeFilters }: Search) {
  const guidesIn = (location: string) => Translator.translateText('LocalSearch.Breadcrumbs.guidesIn', { location });
  // A choice under "other" wins over languages, and only the first option of the winning group
  // becomes a crumb: two chosen languages still give one.
  const uid: LocalsUid = optionsOf(activeFilters, 'other').length > 0 ? 'other' : 'languages';
  const [option] = optionsOf(activeFilters, uid);
  // Each crumb drops out when its value is empty, and a city needs its country.
  return [
    ...(country ? [{ text: guidesIn(formatCountryName(country)), path: landingPath({ country }) }] : []),
    ...(country && city ? [{ text: guidesIn(formatCityName(city)), path: landingPath({ country, city }) }] : []),
    ...(option ? [{ text: option.name, path: landingPath({ country, city, activeFilters: [{ uid, options: [option] }] }) }] : []),
  ];
}
