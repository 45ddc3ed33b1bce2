/*
 * Puts together the title, the slider of top experiences and, on wide windows, the block of
 * promises. The title takes its place names from the filters and its wording from the result, and
 * the number it is told is that of the cards shown, not of all results. Props that are not used
 * here go on to the slider.
 */
import type { ComponentProps } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { UspBlock } from 'modules/experience/components/sections/UspBlock';
import type { SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './TopSearches.module.css';
import { TopSearchesSlider } from './TopSearchesSlider';
import { TopSearchesTitle } from './TopSearchesTitle';

type Props = ComponentProps<typeof TopSearchesSlider> &
  Pick<ComponentProps<typeof TopSearchesTitle>, 'headerTag'> & {
    /**
     * The first title key is read without a check, so the list of keys may be empty but has to be
     * there.
     */
    result: Pick<SearchResult, 'topSearchesTitleText' | 'topSearchesTitleKeys'>;
    filters: Pick<SearchFilters, 'city' | 'country'>;
  };

/** The row of top things to do under its title, and what every one of them promises. */
export function TopSearches({ result, filters, headerTag, experiences, ...cards }: Props) {
  const isNarrow = useIsMobile();
  return (
    <>
      <PageContainer component="section" className={styles.Container}>
        <TopSearchesTitle
          headerTag={headerTag}
          city={filters.city}
          country={filters.country}
          nrOfResults={experiences.length}
          titleParsed={result.topSearchesTitleText}
          titleKey={result.topSearchesTitleKeys[0]}
        />
        <TopSearchesSlider experiences={experiences} {...cards} />
      </PageContainer>
      {!isNarrow && (
        <div className={styles.USP}>
          <UspBlock />
        </div>
      )}
    </>
  );
}
