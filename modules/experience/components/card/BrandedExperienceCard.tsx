/*
 * Draws a whole experience card as one link: photo, a bar in the partner's colour, title, second
 * logo, rating, price and duration. All of its data comes from the experience and the partner's
 * props; the card keeps no state of its own. The width of the screen changes just the bar and the
 * logo.
 */
import clsx from 'clsx';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { Experience } from 'core/records/experience';
import { getExperienceDuration, getPhotoText } from 'modules/experience/experience-texts';
import { usePricePerPerson } from 'modules/experience/use-price-per-person';
import { Link } from 'modules/ui/components/buttons/Link';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { RatingWithCount } from 'modules/ui/components/text/RatingWithCount';
import styles from './BrandedExperienceCard.module.css';
import { Separator } from './Separator';

interface Props {
  experience: Experience;
  className?: string;
  /** These are the partner's. */
  logoInBar: string;
  /**
   * Stands in a square box beside the title, while logoInBar is fitted to the height of the
   * coloured bar.
   */
  logo: string;
  /**
   * Used as the CSS background of the bar, so it has to be a colour that CSS understands.
   */
  brandColor: string;
}

/** An experience under the colours of a partner company. */
export function BrandedExperienceCard({ experience, className, logoInBar, logo, brandColor }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Sets the bar itself, the logo within it and the height asked of the image service, so the
  // three stay equal.
  const barHeight = isMobile ? 24 : 32;
  const logoSize = isMobile ? 48 : 56;
  // Asks for the advertised price and passes no party, as a card like this knows nothing of the
  // guests.
  const price = usePricePerPerson(experience, { useAdvertisedPrice: true });
  // Shared by the three images, so that they load under the same conditions. The margin reads as
  // in CSS: 200px above, 400px at both sides and 500px below. An image thus counts as in view well
  // before it is scrolled to, with the most room in the usual direction of scrolling.
  const picture = { animate: true, forceInView: true, inViewOptions: { rootMargin: '200px 400px 500px' } };
  return (
    <Link
      className={clsx(styles.BrandedExperienceCard, className)}
      to={withCurrentLanguagePrefix(`/experience/${experience.pretty_url}/`)}
    >
      <LazyImage
        {...picture}
        containerClass={styles.Photo}
        width={280}
        height={200}
        alt={getPhotoText(experience)}
        src={experience.mainPhoto}
        options={{ width: 280, height: 200, crop: 'scale' }}
      />
      <div className={styles.Bar} style={{ backgroundColor: brandColor, height: barHeight }}>
        <LazyImage {...picture} height={barHeight} src={logoInBar} options={{ height: barHeight, crop: 'scale' }} />
      </div>
      <div className={styles.Contents}>
        <h3 className={styles.Title}>{experience.title}</h3>
        <LazyImage
          {...picture}
          containerClass={styles.Logo}
          width={logoSize}
          height={logoSize}
          src={logo}
          options={{ width: logoSize, height: logoSize }}
        />
        <RatingWithCount rating={experience.aggregates.experience_rating} nrOfReviews={experience.aggregates.reviews_count} />
        <p>
          {t('Common.Pricing.pp', { price })}
          <Separator />
          {getExperienceDuration(experience)}
        </p>
      </div>
    </Link>
  );
}
