import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { slugify } from 'core/text/slugify';
import { useLocationAreas } from 'modules/discovery/use-location-areas';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { placePath } from 'modules/homescreen/overview';
import { PictureLink } from '../PictureLink';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './OtherCitiesBlock.module.css';
import { reportOverview } from './report-overview';

/** Where else one could go in the same country. */
export function OtherCitiesBlock({ country, city }: { country: string; city?: string }) {
  const { t } = useTranslation();
  const size = useIsMobile() ? { width: 144, height: 88 } : { width: 184, height: 112 };
  const { data: areas = [] } = useLocationAreas(country);
  const others = areas.filter(({ area, nrOfExperiences }) => slugify(area) !== city && nrOfExperiences > 0);
  if (others.length === 0) return null;
  return (
    <Section title={t('OverviewPage.OtherDestinations.title', { destination: formatCountryName(country) })}>
      <Carousel className={styles.Cities}>
        {others.map(({ area, image }) => (
          <PictureLink
            key={area}
            text={formatCityName(area)}
            image={image}
            to={`/overview${placePath({ country: slugify(country), city: slugify(area) })}`}
            onClick={() => reportOverview(`Click other city ${area}`, area)}
            {...size}
          />
        ))}
      </Carousel>
    </Section>
  );
}
