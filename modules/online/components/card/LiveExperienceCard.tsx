/*
 * Draws one online experience as a card: photo, place, share button, the host's face, and a title
 * that links to the experience's page. Layout and size pick both the dimensions of the pictures
 * and the style classes, while host, price and path are worked out from the same experience. The
 * link takes the experience along in its navigation state. Sharing is a button beside that link,
 * not inside it, so pressing it doesn't follow the link.
 */
import clsx from 'clsx';
import { memo, useId } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { experiencePath } from 'modules/experience/route-id';
import { usePricePerPerson } from 'modules/experience/use-price-per-person';
import { ShareIcon } from 'modules/icons/components/ShareIcon';
import { getOnlineHost } from 'modules/experience/online-host';
import { shareExperience } from 'modules/online/share-experience';
import { coverLink } from 'modules/ui/components/buttons/cover-link';
import { Link } from 'modules/ui/components/buttons/Link';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './LiveExperienceCard.module.css';
import { LiveFrom } from './LiveFrom';

interface Props {
  experience: Experience;
  className?: string;
  /** Where the card stands, for reports of what was shared. */
  analyticsCategory: string;
  layout?: 'vertical' | 'horizontal';
  size?: 'standard' | 'large';
}

/**
 * The keys are looked up by `size` or by 'horizontal', so a new size needs an entry here and one
 * in FACES. The numbers serve twice: as the dimensions of the image and in the options for its
 * crop.
 */
const PHOTOS = {
  standard: { width: 289, height: 208 },
  large: { width: 580, height: 326 },
  horizontal: { width: 273, height: 264 },
};
const FACES = { standard: { width: 72, height: 72 }, large: { width: 120, height: 120 } };

/** The tile by which lists show an online experience. It takes the width that it is given. */
export const LiveExperienceCard = memo(function LiveExperienceCard(props: Props) {
  // Since the component is memoized, it renders again only when a prop is another value. An
  // experience that was changed in place would go on showing its old content.
  const { experience, className, analyticsCategory, layout = 'vertical', size = 'standard' } = props;
  const { t } = useTranslation();
  // Many cards can stand on one page, so each needs an id of its own. It names the article by its
  // title and tells which experience the share button belongs to.
  const titleId = useId();
  const price = usePricePerPerson(experience, { useAdvertisedPrice: true });
  const host = getOnlineHost(experience);
  // The horizontal layout has one photo size whatever `size` says. Horizontal and large together
  // give a photo of 273 by 264, but still the large face of 120 by 120.
  const photo = PHOTOS[layout === 'horizontal' ? layout : size];
  const face = FACES[size];
  return (
    <article
      aria-labelledby={titleId}
      className={clsx(styles.Card, layout === 'horizontal' && styles.Horizontal, size === 'large' && styles.Large, className)}
      data-test-id="LiveExperienceCard"
    >
      <LazyImage
        animate
        forceInView
        containerClass={styles.Photo}
        src={experience.mainPhoto}
        alt={experience.title}
        {...photo}
        options={{ ...photo, crop: 'fill' }}
      />
      <p className={styles.From}>
        <LiveFrom area={experience.area} />
      </p>
      <button
        type="button"
        className={styles.Share}
        aria-label={t('Common.Labels.share')}
        aria-describedby={titleId}
        onClick={() => shareExperience(experience, analyticsCategory)}
      >
        <ShareIcon width={15} height={19} />
      </button>
      <LazyImage
        animate
        forceInView
        containerClass={styles.Face}
        src={host.photo}
        alt={`host ${host.firstName}`}
        {...face}
        options={{ ...face, crop: 'thumb' }}
      />
      <div className={styles.Details}>
        <p className={styles.Host}>{t('ExperiencePage.BookBlock.withHost', { hostName: host.firstName })}</p>
        <h3 id={titleId} className={styles.Title}>
          <Link to={experiencePath(experience)} state={{ experience }} className={clsx(coverLink, styles.Link)}>
            {experience.title}
          </Link>
        </h3>
        <p className={styles.Price}>{t('Common.Pricing.pp', { price })}</p>
      </div>
    </article>
  );
});
