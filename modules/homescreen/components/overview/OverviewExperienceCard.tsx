/*
 * Draws one experience as a list item in three shapes: a large card for the best of a category, a
 * smaller card, and on phones a compact row for the rest. The caller's flag and the window decide
 * the shape, which in turn decides the picture size and whether the kind, price and duration
 * appear. The whole card leads to the experience through the link in its title. Locals, at the
 * foot, words the hosts to suit the shape and waits with their faces until the card is near the
 * window.
 */
import clsx from 'clsx';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { ExperienceLink } from 'modules/experience/components/card/ExperienceLink';
import { FacePair } from 'modules/experience/components/card/FacePair';
import { FavoritesButton } from 'modules/experience/components/card/FavoritesButton';
import { Separator } from 'modules/experience/components/card/Separator';
import { getExperienceDuration } from 'modules/experience/experience-texts';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import { formatSubCategory } from 'modules/search/catalogue/display-names';
import { coverLink } from 'modules/ui/components/buttons/cover-link';
import { RatingWithCount } from 'modules/ui/components/text/RatingWithCount';
import { CardPicture } from '../CardPicture';
import styles from './OverviewExperienceCard.module.css';
import { getShortCategory } from './short-category';

interface Props extends Party {
  experience: Experience;
  /** Larger, and praised as the best of its kind. */
  isTopCategory?: boolean;
  /** The place as guests read it. */
  destination?: string;
  /**
   * Handed to the favourites button only; presses on the card itself are reported by open and
   * onClick.
   */
  analyticsCategory?: string;
  /**
   * Called on a press of the link, after the card's own analytics call, so a list can add its own
   * report.
   */
  onClick: (experience: Experience) => void;
  /** The card's place in its list, from 0. */
  index?: number;
}

/**
 * The flag is looked at first, then the window: a top card is 280 by 158 on a phone and 372 by 210
 * elsewhere.
 */
const sizeOf = (isTopCategory: boolean, isMobile: boolean) => {
  if (isTopCategory) return isMobile ? { width: 280, height: 158 } : { width: 372, height: 210 };
  return isMobile ? { width: 268, height: 188 } : { width: 289, height: 163 };
};

/** An experience on the overview of a place; on a phone, those of the long list are rows. */
export function OverviewExperienceCard(props: Props) {
  // What is left after the named props is the party, which goes to the price as a whole.
  const { experience, isTopCategory = false, destination, analyticsCategory, onClick, index, ...party } = props;
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Counts as seen 100 pixels before it enters the window, and stays so, which keeps the faces
  // from vanishing when the card scrolls away.
  const [watch, isSeen] = useInView({ rootMargin: '100px', triggerOnce: true });
  const size = sizeOf(isTopCategory, isMobile);
  const price = usePricePerPerson(experience, party);
  const { title, mainPhoto, aggregates, subCategoryFormatted, is_family_friendly } = experience;
  // Top cards keep their full form on phones, so they are never rows.
  const isRow = isMobile && !isTopCategory;

  const open = () => {
    Analytics.clickedExperience(experience, {}, index);
    onClick(experience);
  };
  // A top card praises the category at its destination. For the others, being fit for families
  // takes precedence over the category. Rows don't call this.
  const kind = () => {
    if (isTopCategory) {
      const category = formatSubCategory(subCategoryFormatted);
      return t('OverviewPage.ExperienceCard.bestLine', { destination: destination || 'Tavendi', category });
    }
    return is_family_friendly ? t('ExperienceCard.Details.familyFriendly') : getShortCategory(subCategoryFormatted);
  };
  return (
    <li ref={watch} className={clsx(styles.OverviewExperienceCard, isRow && styles.Row)}>
      <CardPicture src={mainPhoto} alt={title} {...size} />
      <FavoritesButton
        className={styles.Heart}
        analyticsCategory={analyticsCategory}
        experienceId={experience.id}
        title={experience.title}
      />
      <div>
        {!isRow && <p className={styles.Kind}>{kind()}</p>}
        <h3 className={styles.Title}>
          <ExperienceLink experience={experience} className={clsx(coverLink, styles.Link)} onClick={open}>
            {title}
          </ExperienceLink>
        </h3>
        {!isRow && (
          <p>
            <b className={styles.Price}>{t('ExperiencePage.BookBlock.perPerson', { price })}</b>
            <Separator />
            {getExperienceDuration(experience)}
          </p>
        )}
        <RatingWithCount rating={aggregates.experience_rating} nrOfReviews={aggregates.reviews_count} />
        <Locals experience={experience} isSeen={isSeen} isShort={isRow} />
      </div>
    </li>
  );
}

/** Who leads it, with one face or two. */
function Locals({ experience, isSeen, isShort }: { experience: Experience; isSeen: boolean; isShort: boolean }) {
  const { rich, t } = useTranslation();
  const { hosts, is_originals } = experience;
  // Guests can choose a host only where an originals experience has more than one; several hosts
  // alone are not enough.
  const isChoice = is_originals && hosts.length > 1;
  // One face in a row that names a single guide, otherwise up to two. An originals experience with
  // five hosts shows two faces but the number 5, since the count is taken from the whole list.
  const faces = hosts.slice(0, isShort && !isChoice ? 1 : 2).map(({ photo }) => ({ photo }));
  const number = hosts.length;
  // An experience without hosts gives undefined here instead of throwing.
  const hostName = hosts[0]?.firstName;
  // Rows use rich because their texts hold a line break, which is passed in as an element. Without
  // a choice, the first host is the one named, even if a second face is shown.
  const words = () => {
    if (isShort && isChoice) return rich('OverviewPage.ExperienceCard.chooseFrom', { br: <br />, number });
    if (isShort) return rich('OverviewPage.ExperienceCard.yourGuide', { br: <br />, hostName });
    return isChoice ? t('Common.localGuidesAvailable', { number }) : t('Common.withHost', { hostName });
  };
  return (
    <div className={styles.Locals}>
      {isSeen && <FacePair size={32} faces={faces} />}
      <p>{words()}</p>
    </div>
  );
}
