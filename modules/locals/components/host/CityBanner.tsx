/*
 * Shows a picture of the host's city with a link to the experiences there. LazyCityBanner puts an
 * empty div in the page and swaps it for CityBanner when the div comes near the window, so the
 * list of locations is not asked for by this banner before then. CityBanner can also be used
 * directly with a country and a city.
 */
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { slugify } from 'core/text/slugify';
import { formatCityName } from 'modules/places/display-names';
import { placePicture } from 'modules/places/place-picture';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { Link } from 'modules/ui/components/buttons/Link';
import { PictureTile } from 'modules/ui/components/pictures/PictureTile';
import { useBreakpoint } from 'modules/ui/responsive';
import styles from './CityBanner.module.css';

/**
 * The proportions stay near 2.6 to 1 throughout, as in 806 by 310, so the crop hardly changes
 * between widths.
 */
const SIZES = {
  xs: { width: 360, height: 138 },
  sm: { width: 580, height: 223 },
  md: { width: 672, height: 258 },
  lg: { width: 806, height: 310 },
  xl: { width: 806, height: 310 },
};

/** Leads to all that can be done in the host's city, once the reader comes near. */
export function LazyCityBanner({ host: { experiences } }: { host: PublicHostProfile }) {
  // The margin counts the div as in view from 600px above or below the window and 400px to its
  // sides. With triggerOnce the answer stays true, which matters because the watched div is gone
  // by then.
  const [watch, isNear] = useInView({ rootMargin: '600px 400px', triggerOnce: true });
  // The first experience stands for the host's city. With no experiences both names become empty
  // strings, so CityBanner still gets the strings it requires.
  const { country = '', area = '' } = experiences?.[0]?._source ?? {};
  return isNear ? <CityBanner hostCountry={country} hostCity={area} /> : <div ref={watch} />;
}

/** Nothing for a city without a picture. */
export function CityBanner({ hostCountry, hostCity }: { hostCountry: string; hostCity: string }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const size = SIZES[useBreakpoint()];
  // The host's city is put in lower case but the listed one is not, so a match relies on the list
  // being in lower case already. As long as no entry matches, the banner stays away.
  const image = useApprovedLocations().data.find(({ city }) => city === hostCity.toLowerCase())?.image;
  if (!image) return null;
  const city = formatCityName(hostCity);
  return (
    <PictureTile as="div" className={styles.Container} src={placePicture(image)} alt={city} {...size}>
      <h2 className={styles.City}>{city}</h2>
      <Link
        className={styles.Button}
        to={`/experiences/${slugify(hostCountry)}/${slugify(hostCity)}/`}
        data-test-id="SeeAllExperiencesBanner"
      >
        {isMobile ? t('HostPage.SeeAllExperiences.buttonShort') : t('HostPage.SeeAllExperiences.button', { city })}
      </Link>
    </PictureTile>
  );
}
