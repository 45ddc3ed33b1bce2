/*
 * Draws a carousel of cards for the passion categories that getPassionCategories derives from the
 * place and its aggregations. The section works out the name of the area once and hands it to the
 * cards. Each card translates its own texts, reports when it has been seen and reports again when
 * its link is chosen.
 */
import { memo, useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { settings } from 'core/settings';
import { capitalized } from 'core/text/capitalized';
import {
  getPassionCategories,
  shortenPassionText,
  type PassionCategory,
  type PlaceAggregations,
} from 'modules/discovery/passions';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PictureTile } from 'modules/ui/components/pictures/PictureTile';
import { BlockTitle } from '../text/BlockTitle';
import styles from './PassionCategoriesSection.module.css';

interface Props {
  city: string | null;
  country: string;
  /** Of everything found at the place. */
  aggregations?: PlaceAggregations;
}

/** For every kind of traveller what the place has for them. */
export const PassionCategoriesSection = memo(function PassionCategoriesSection({ city, country, aggregations }: Props) {
  const { t } = useTranslation();
  // The city's name wins over the country's. The last `|| undefined` matters: a default value in a
  // parameter list replaces undefined but not null or an empty name, so without it the card's own
  // default for `area` could be passed over.
  const area = formatCityName(city) || formatCountryName(country) || undefined;
  const categories = aggregations ? getPassionCategories(country, city, aggregations) : [];
  // Without aggregations, or with no category that fits, the whole section goes, heading included.
  // The return has to stay below the hook call above.
  if (!categories.length) return null;
  return (
    <PageContainer component="section" className={styles.Section}>
      <BlockTitle>{t('SearchPage.PassionCategories.header')}</BlockTitle>
      <Carousel>
        {categories.map((category) => (
          <PassionCategoryCard key={category.name} area={area} {...category} />
        ))}
      </Carousel>
    </PageContainer>
  );
});

/**
 * Reads the page category at the moment of the report, not when the module loads, so a card
 * reports under the category that is current then.
 */
const report = (action: string, name: string) => Analytics.track(window.currentPageCategory, action, name);

function PassionCategoryCard({ name, title, text, image, url, area = 'Tavendi' }: PassionCategory & { area?: string }) {
  const { t } = useTranslation();
  // Seen means that 40% of the card is in view: for a card of 216 by 352 that is fully visible
  // sideways, about 141 pixels of its height. `triggerOnce` keeps scrolling back and forth from
  // reporting the same card again.
  const [watch, isSeen] = useInView({ threshold: 0.4, triggerOnce: true });
  useEffect(() => {
    if (isSeen) report('View passion category card', name);
  }, [isSeen, name]);
  // The full translation goes into the picture's `alt`, while the visible paragraph gets the
  // shortened one.
  const fullText = t(text);
  return (
    <PictureTile
      ref={watch}
      width={216}
      height={352}
      className={styles.Card}
      src={`${settings.pictures}website/passions/slider/${image}`}
      alt={fullText}
    >
      <p>{capitalized(t('SearchPage.PassionCategoryCard.topText', { area }))}</p>
      <h3 className={styles.Name}>
        <Link to={withCurrentLanguagePrefix(url)} rel="nofollow" onClick={() => report('Select passion category', name)}>
          {t(title)}
        </Link>
      </h3>
      <p className={styles.Text}>{shortenPassionText(fullText)}</p>
      <span className={styles.ExploreButton}>{t('Common.Button.explore')}</span>
    </PictureTile>
  );
}
