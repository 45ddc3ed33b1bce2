/*
 * Shows two numbered lists of cities, one for families and one for food lovers, and reports which
 * city was pressed. Both go through the same list component, which turns each city into a card and
 * picks a carousel or a grid by screen. A press travels back from the card with the city's display
 * name to the reporter of its list.
 */
import { trackEvent } from 'core/analytics/track-event';
import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { LocationCard } from './LocationCard';
import { TOP5_FOR_FOODIES, TOP5_WITH_KIDS, type TopFiveCity } from './top-five';
import styles from './TopFiveLists.module.css';

/**
 * Takes the list first and the city later, so that one function serves both lists. 'Kids' gives
 * the id "top 5 kids" and the action "Click Top 5 Kids"; the city goes along as value and label.
 */
const report = (list: 'Kids' | 'Foodies') => (name: string) =>
  trackEvent(
    {
      type: 'click',
      subject: 'top list item',
      id: `top 5 ${list.toLowerCase()}`,
      valueString: name,
      value: { destination: name },
    },
    { category: 'Homepage', action: `Click Top 5 ${list}`, label: name },
  );
const reportKids = report('Kids');
const reportFoodies = report('Foodies');

/** Cities for a purpose, five each. The app has no pages for them. */
export const TopFiveLists = ExcludeOnPlatforms(['app'])(function TopFiveLists() {
  const { t } = useTranslation();
  return (
    <PageContainer className={styles.Container}>
      <TopLocationList
        title={t('Homepage.Top5WithKids.title')}
        linkText="Homepage.Top5WithKids.link"
        destinations={TOP5_WITH_KIDS}
        onClickLocation={reportKids}
      />
      <TopLocationList
        title={t('Homepage.Top5ForFoodies.title')}
        linkText="Homepage.Top5ForFoodies.link"
        destinations={TOP5_FOR_FOODIES}
        onClickLocation={reportFoodies}
      />
    </PageContainer>
  );
});

interface ListProps {
  title: string;
  linkText: 'Homepage.Top5WithKids.link' | 'Homepage.Top5ForFoodies.link';
  destinations: readonly TopFiveCity[];
  onClickLocation: (name: string) => void;
}

function TopLocationList({ title, linkText, destinations, onClickLocation }: ListProps) {
  // The place in the list is the index plus one, so the order of the data is the ranking. The name
  // is the key and must not come twice in one list.
  const cards = destinations.map((city, i) => (
    <LocationCard key={city.name} number={i + 1} city={city} linkText={linkText} onClick={onClickLocation} />
  ));
  // The cards are list items, so both forms have to wrap them in an ordered list.
  return (
    <section>
      <SectionHeader bottomSpacing>{title}</SectionHeader>
      {useIsMobile() ? <Carousel isOrderedList>{cards}</Carousel> : <ol className={styles.Grid}>{cards}</ol>}
    </section>
  );
}
