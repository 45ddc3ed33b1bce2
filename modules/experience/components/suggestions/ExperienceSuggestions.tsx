/*
 * Shows a row of experiences that a guest may also like, under a title that fits what they have in
 * common. After mounting, the suggestions are fetched unless the store has some already; the
 * component follows the store and draws nothing until there is at least one. Once the row comes
 * into view, the list is reported as viewed, and a press on a card is reported to whichever of the
 * two trackers is in use.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { viewedList$ } from 'core/analytics/viewed';
import { useInView } from 'core/browser/use-in-view';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import { experienceLoads, experienceStore } from 'modules/experience/experience-flux';
import { formatCityName } from 'modules/places/display-names';
import { formatSubCategory } from 'modules/search/catalogue/display-names';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import { ExperienceCard } from '../card/ExperienceCard';
import { CardRow } from 'modules/ui/components/pictures/CardRow';

/**
 * One shared empty list: a new one at each drawing would count as a change to the effect that
 * reports the list, and run it again.
 */
const NONE: readonly Experience[] = [];

/** What else a guest of an experience may like. */
export default function ExperienceSuggestions({ experience }: { experience: Experience }) {
  const { id, is_originals } = experience;
  const suggested = useLateStore(experienceStore, (store) => store.getSuggestions(id)?.data) ?? NONE;
  // Without a number of adults in the filter, or with 0, the cards below are given 4.
  const adults = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getAdults());
  const [watch, isSeen] = useInView();
  const title = useSuggestionsTitle(experience, suggested);
  // Names the list in both the view and the click reports, so that a click can be matched with its
  // view.
  const list = `suggestions for ${id}`;

  useEffect(() => {
    const { lang } = hub.flux.store('FiltersStore').getFilters();
    // An empty list in the store is asked for again, just like one never loaded.
    if (!experienceStore().getSuggestions(id)?.data.length) {
      void experienceLoads().fetchSuggestions(id, lang!, is_originals);
    }
  }, [id, is_originals]);

  // Runs again when the list changes while in view, so the report holds the suggestions that are
  // really on show.
  useEffect(() => {
    if (isSeen) viewedList$.next({ list, experienceList: suggested });
  }, [isSeen, list, suggested]);

  const reportPress = (pressed: Experience, index: number) => {
    if (!usesNewAnalytics()) return Analytics.clickedExperience(pressed, list, index);
    const value = { clickedExperience: pressed.id, suggestedOnExperience: id };
    return NewAnalytics.event({ type: 'click', subject: 'suggested experience', value, valueString: pressed.id, id: list });
  };
  // This return has to stay below all the hooks, which must run in the same order at every
  // drawing.
  if (!suggested.length) return null;
  return (
    <section ref={watch}>
      <ExperienceSectionTitle>{title}</ExperienceSectionTitle>
      <CardRow>
        {suggested.map((suggestion, index) => (
          <li key={suggestion.id}>
            <ExperienceCard
              experience={suggestion}
              index={index}
              nrOfAdults={adults || 4}
              nrOfChildren={0}
              onClick={reportPress}
            />
          </li>
        ))}
      </CardRow>
    </section>
  );
}

/**
 * Tries the titles from the most telling to the plainest: more from this host, more of this
 * subcategory in the city, or other things to do there.
 */
function useSuggestionsTitle(experience: Experience, suggested: readonly Experience[]) {
  const { t, language } = useTranslation();
  const { is_originals, account, city } = experience;
  const translatedCity = formatCityName(city);
  const isNamed = experience.subCategory && experience.subCategoryFormatted !== 'other';
  // A host counts whether the other experience is on their own account or they are merely among
  // its hosts.
  const isOfHost = ({ account: other, hosts }: Experience) =>
    other.id === account.id || hosts.some((host) => host.id === account.id);
  // One suggestion by somebody else is enough to rule this title out. An empty list passes, which
  // doesn't show, as nothing is drawn then.
  if (!is_originals && account.firstName && suggested.every(isOfHost)) {
    return t('ExperiencePage.OtherExperiencesWith', { firstNameOfHost: account.firstName });
  }
  if (!isNamed) return t('SearchPage.SubTitle.otherThingsToDo', { city: translatedCity });
  const name = formatSubCategory(experience.subCategory);
  // Only the English text has it in the middle.
  const subCategory = language === 'en' ? name.toLowerCase() : name;
  return t('ExperiencePage.subCategoryOtherThingsToDo', { subCategory, translatedCity });
}
