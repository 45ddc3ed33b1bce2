/*
 * Shows the experiences it is given as a carousel of numbered cards and reports presses on its
 * side buttons and on the cards. TopSearchesSlider takes the list out of its props and spreads the
 * remaining ones, the party and the price switch, through TopSearchCard into Details, where the
 * price is worked out. A card renders its picture and title at once, while Faces, Details and the
 * closing label wait until the card comes near the viewport.
 */
import { memo } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { ExperienceLink } from 'modules/experience/components/card/ExperienceLink';
import { FactLine } from 'modules/experience/components/card/FactLine';
import { FacePair } from 'modules/experience/components/card/FacePair';
import { HostAvatarsPair } from 'modules/experience/components/card/HostAvatarsPair';
import { useHostsText } from 'modules/experience/components/card/use-hosts-text';
import { getExperienceDuration, getPhotoText, getSubCategoryText } from 'modules/experience/experience-texts';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import { Card } from 'modules/ui/components/layout/Card';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { reportTopResult } from './report-top-result';
import styles from './TopSearchesSlider.module.css';

interface Props extends Party {
  experiences: readonly Experience[];
  /**
   * Travels in the same object as the party, so usePricePerPerson receives both as its second
   * argument.
   */
  useAdvertisedPrice?: boolean;
}

/**
 * The page category is read from window at the moment of the press, so the report names the
 * category that holds then and not the one at load time.
 */
const reportSlide = (direction: 'next' | 'previous') =>
  trackEvent(
    {
      type: 'click',
      subject: `slider ${direction} button`,
      id: 'top searches',
      value: { sourceSlider: 'top searches' },
      valueString: 'top searches',
    },
    {
      category: `Top slider ${window.currentPageCategory}`,
      action: 'Click',
      label: direction === 'next' ? 'Right arrow' : 'Left arrow',
    },
  );

/** The top things to do as a row of large, numbered cards. */
export const TopSearchesSlider = memo(function TopSearchesSlider({ experiences, ...card }: Props) {
  // An empty list makes this expression false, which React renders as nothing, so no empty
  // carousel appears.
  return (
    experiences.length > 0 && (
      <Carousel onSideButton={reportSlide}>
        {experiences.map((experience, index) => (
          <TopSearchCard key={experience.id} experience={experience} position={index + 1} {...card} />
        ))}
      </Carousel>
    )
  );
});

type CardProps = Omit<Props, 'experiences'> & { experience: Experience; position: number };

/**
 * Positions start at 1, because the caller adds one to the array index.
 */
function TopSearchCard({ experience, position, ...party }: CardProps) {
  const { t } = useTranslation();
  // The same pair sizes the element and the crop that is asked for, so both must change together:
  // 360 by 202 on a phone, 533 by 300 elsewhere.
  const size = useIsMobile() ? { width: 360, height: 202 } : { width: 533, height: 300 };
  // The margins run top, right, bottom, left, so a card counts as near 200px above or below the
  // viewport, 32px beyond its right edge and 533px beyond its left. With triggerOnce the footer
  // stays once it has been rendered.
  const [watch, isNear] = useInView({ rootMargin: '200px 32px 200px 533px', triggerOnce: true });
  return (
    <Card as="li" ref={watch} className={styles.CarouselItem} onClick={() => reportTopResult(experience)}>
      <LazyImage
        animate
        {...size}
        containerClass={styles.Picture}
        src={experience.mainPhoto}
        alt={getPhotoText(experience)}
        options={{ ...size, crop: 'fill' }}
      />
      <h3 className={styles.Title}>
        <ExperienceLink experience={experience} className={styles.Link}>
          <i className={styles.Position}>{position} |</i> {experience.title}
        </ExperienceLink>
      </h3>
      <div className={styles.Footer}>
        {isNear && (
          <>
            <Faces experience={experience} />
            <Details experience={experience} {...party} />
            <span className={styles.Explore}>{t('UserEnvironment.PopularExperiences.explore')}</span>
          </>
        )}
      </div>
    </Card>
  );
}

/**
 * Two or more hosts are shown as a pair. Otherwise one face remains: the first host if the
 * experience is an original and has one, else the account, so an original with an empty host list
 * still gets a face.
 */
function Faces({ experience: { id, hosts, is_originals, account } }: { experience: Experience }) {
  if (hosts.length > 1) return <HostAvatarsPair experienceId={id} hosts={hosts} />;
  const host = (is_originals && hosts[0]) || account;
  return <FacePair faces={[{ photo: host.photo, text: host.firstName }]} />;
}

/**
 * All hooks run before the early return for phones, since React needs the same hooks in the same
 * order when the width changes. The price and the hosts' text are therefore computed on phones
 * too, though only the label is shown there.
 */
function Details({ experience, ...party }: Omit<CardProps, 'position'>) {
  const { t } = useTranslation();
  const price = usePricePerPerson(experience, party);
  const isNarrow = useIsMobile();
  const hostsText = useHostsText(experience, 'SearchPage.topSearches.hostInformationTextMany');
  if (isNarrow) return <p className={styles.Details}>{t('OriginalPopover.host.label')}</p>;
  return (
    <p className={styles.Details}>
      <span className={styles.Host}>{hostsText}</span>
      <FactLine facts={[t('Common.Pricing.pp', { price }), getExperienceDuration(experience), getSubCategoryText(experience)]} />
    </p>
  );
}
