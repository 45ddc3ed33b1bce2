/*
 * Draws experiences either as the usual results list or as a carousel row, with the same card
 * settings in both. One list name ties the reports together: the effect announces the experiences
 * under it, and each click is reported under it with the card's index. What is not taken out of
 * the props travels on to the cards as the party.
 */
import { useCallback, useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { viewedList$ } from 'core/analytics/viewed';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import type { Party } from 'modules/experience/use-price-per-person';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import styles from './OtherResultsList.module.css';
import { SearchResultsList } from './SearchResultsList';

interface Props extends Party {
  searchResults: readonly SearchHit<Experience>[];
  analyticsCategory?: string;
  onExperienceClick?: (experience: Experience, index: number) => void;
  /** Names the list in reports. */
  searchCity?: string | null;
  /** In one row that scrolls sideways. */
  isRow?: boolean;
}

/** Experiences beside the results themselves; reports what was seen and opened under its own name. */
export function OtherResultsList(props: Props) {
  const { searchResults, onExperienceClick, searchCity, isRow, analyticsCategory = 'Search page', ...party } = props;
  const list = `other results in ${searchCity ?? ''}`;
  // Runs again whenever `searchResults` is another array, even one with equal contents. Callers
  // should pass the same array between renders, or the list is announced anew.
  useEffect(() => {
    viewedList$.next({ list, experienceList: searchResults.map(({ _source }) => _source) });
  }, [list, searchResults]);

  // The caller's handler runs before the click is reported. useCallback keeps the function the
  // same until the handler or the list name changes.
  const open = useCallback(
    (experience: Experience, index: number) => {
      onExperienceClick?.(experience, index);
      Analytics.clickedExperience(experience, list, index);
    },
    [onExperienceClick, list],
  );
  const card = { ...party, analyticsCategory, onClick: open };
  if (!isRow) return <SearchResultsList experiences={searchResults} {...card} />;
  return (
    <Carousel>
      {searchResults.map(({ _id, _source }, index) => (
        <li key={_id} className={styles.RowItem}>
          <ExperienceCard {...card} experience={_source} index={index} />
        </li>
      ))}
    </Carousel>
  );
}
