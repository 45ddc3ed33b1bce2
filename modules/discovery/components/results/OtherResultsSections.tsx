/*
 * Draws rows of further experiences, one section for each group that is large enough. If the
 * groups together hold less than a page, one more section is added from `otherBySubcategory`. The
 * party and click handler pass through to each OtherResultsList unchanged.
 */
import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { Party } from 'modules/experience/use-price-per-person';
import { formatCityName } from 'modules/places/display-names';
import type { SearchResult } from 'modules/search/search-store';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { BlockTitle } from '../text/BlockTitle';
import { OtherResultsList } from './OtherResultsList';
import styles from './OtherResultsSections.module.css';

const FEWEST = 3;

interface Props extends Party, Pick<SearchResult, 'otherThingsToDo' | 'otherBySubcategory'> {
  city?: string | null;
  onExperienceClick: (experience: Experience, index: number) => void;
}

/** What else there is to do at the place. */
export function OtherResultsSections({ otherThingsToDo = [], otherBySubcategory, city, ...list }: Props) {
  const { t } = useTranslation();
  // Counts the groups that are too small to be shown as well. Groups of 5 and 2 make 7 here,
  // though only the group of 5 gets a section.
  const count = otherThingsToDo.reduce((sum, { data }) => sum + data.length, 0);
  const sections = otherThingsToDo.filter(({ data }) => data.length >= FEWEST);
  // A missing or empty `otherBySubcategory` adds no section, however low the count is.
  const rest = count < DEFAULT_PAGE_SIZE && otherBySubcategory?.length ? [{ title: '', data: otherBySubcategory }] : [];
  const titleOfRest = city
    ? t('SearchPage.SubTitle.otherThingsToDo', { city: formatCityName(city) })
    : t('SearchPage.SubTitle.otherThingsToDoWithoutCity');
  // Titles are the React keys, so groups need different ones. A section without a title of its own
  // gets `titleOfRest`.
  return [...sections, ...rest].map(({ title, data }) => (
    <PageContainer key={title} component="section" className={styles.Section}>
      <BlockTitle>{title || titleOfRest}</BlockTitle>
      <OtherResultsList isRow {...list} searchResults={data} searchCity={city} />
    </PageContainer>
  ));
}
