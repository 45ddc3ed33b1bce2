/*
 * Offers the other destinations of a country as a carousel of picture links to their overviews.
 * The approved locations are narrowed down to the country, grouped by byCountry, and the group's
 * name and locations fill the title and the links.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { slugify } from 'core/text/slugify';
import { byCountry } from 'modules/places/by-country';
import { formatCityName } from 'modules/places/display-names';
import { placePicture } from 'modules/places/place-picture';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { placePath } from 'modules/homescreen/overview';
import { PictureLink } from '../PictureLink';
import styles from './OtherCitiesBlock.module.css';
import { reportOverview } from './report-overview';

/** Where else one could go in the same country. */
export function OtherCitiesBlock({ country, city }: { country: string; city?: string }) {
  const { t } = useTranslation();
  // Spread into the links below, so width and height reach them together.
  const size = useIsMobile() ? { width: 144, height: 88 } : { width: 184, height: 112 };
  const { data: places } = useApprovedLocations();
  // The props are slugs and the places carry plain names, hence slugify on both fields. Without a
  // city nothing equals undefined, so no area is left out. Only one country passes the filter, so
  // the first group is the one wanted.
  const [here] = byCountry(
    places.filter((place) => slugify(place.country) === country && slugify(place.area) !== city && !place.isComingSoon),
  );
  // No group means that the country has no other open destination, and the block goes along with
  // its title.
  if (!here) return null;
  return (
    <Section title={t('OverviewPage.OtherDestinations.title', { destination: here.name })}>
      <Carousel className={styles.Cities}>
        {here.locations.map(({ area, image }) => (
          <PictureLink
            key={area}
            text={formatCityName(area)}
            image={placePicture(image)}
            to={`/overview${placePath({ country, city: slugify(area) })}`}
            onClick={() => reportOverview(`Click other city ${area}`, area)}
            {...size}
          />
        ))}
      </Carousel>
    </Section>
  );
}
