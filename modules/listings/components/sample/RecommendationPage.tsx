/*
 * Shows one recommended tour in full, with a way to select it for an application. The
 * recommendation arrives as a prop, while the selection lives in the shared context that
 * SelectOrStatus reads and toggles. An upcoming offer gets a shorter page, with a teaser in place
 * of the itinerary. The select control can stand in the side block, in the foot bar or in both,
 * because the two depend on different window widths.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useWindowSize } from 'core/browser/use-window-size';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { settings } from 'core/settings';
import { hostSettings } from 'core/settings/hosts';
import { Stop, Stops } from 'modules/experience/components/sections/Stops';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import type { SampleRecommendation } from 'modules/listings/sample-recommendations';
import { Page } from 'modules/page/components/Page';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './RecommendationPage.module.css';
import { RecommendationStatusLabel } from './RecommendationStatusLabel';
import { useSampleRecommendations } from './SampleRecommendationsProvider';
import { SelectionIndicator } from './Selection';
import side from './SideBlock.module.css';
import { TourAttributesBlock } from './TourAttributesBlock';

/**
 * Shared by the close button and the foot bar. It replaces the history entry of the tour, so Back
 * from the list doesn't open the tour again.
 */
const toList = () => browserHistory.replace('/host-recommendations/');

/** One of the tours that a host may apply for. */
export function RecommendationPage({ recommendation }: { recommendation: SampleRecommendation }) {
  // upcomingOffer decides the layout below: when it is set, the long attribute list and the
  // itinerary give way to the category, the duration and the teaser.
  const { id, experience, message, upcomingOffer, status } = recommendation;
  // Keeps its final slash because names of subpages are appended directly: id "a1" leads to
  // /host-recommendations/a1/how-it-works/.
  const page = `/host-recommendations/${id}/`;
  const { title, attributes, prettyDuration, subCategoryFormatted } = experience;
  // Both layouts use these two facts, in a different order. "as const" keeps the name a literal
  // type; widened to string, it would no longer fit the attributes of TourAttributesBlock.
  const duration = { name: 'duration', value: prettyDuration } as const;
  const subCategory = { name: 'subCategory', value: subCategoryFormatted } as const;
  // The useIsMobile calls in this markup come first in their conditions, so they run on every
  // render, as hooks must. Moving one behind another condition would break that. Their limits, 769
  // and 992, overlap on purpose of layout: in between, the side block and the foot bar are both
  // shown.
  return (
    <Page title={title}>
      <div className={side.Columns}>
        <div className={styles.Blocks}>
          <Header {...recommendation} />
          {!upcomingOffer && (
            <TourAttributesBlock
              attributes={[
                { name: 'highDemand', value: true },
                duration,
                { name: 'transport', value: attributes.transportMode },
                subCategory,
                { name: 'meetingPoint', value: attributes.meetingPoint },
              ]}
              isFamilyFriendly={experience.is_family_friendly}
            />
          )}
          <MessageBlock {...message} />
          {upcomingOffer ? (
            <>
              <TourAttributesBlock attributes={[subCategory, duration]} />
              <p>{experience.teaser}</p>
            </>
          ) : (
            <TourScheduleBlock meetingPoint={attributes.meetingPoint} schedule={experience.schedule} />
          )}
        </div>
        {!useIsMobile(769) && (
          <aside className={side.SideBlock}>
            <h2 className={styles.SideTitle}>{title}</h2>
            <Link to={`${page}how-it-works/`} state={OVER_ITS_PAGE} className={side.Link}>
              How it works?
            </Link>
            <SelectionIndicator />
            <SelectOrStatus id={id} status={status} page={page} />
            <Link to="/host-recommendations/all/" className={side.Link}>
              Back to the list
            </Link>
          </aside>
        )}
      </div>
      {useIsMobile(992) && (
        <FootBar className={side.FootBar}>
          <SelectOrStatus id={id} status={status} page={page} onSelect={toList} />
        </FootBar>
      )}
    </Page>
  );
}

interface SelectProps extends Pick<SampleRecommendation, 'id' | 'status'> {
  page: string;
  /**
   * Runs after the toggle. The foot bar passes toList here, while the side block passes nothing
   * and so leaves the host on the page.
   */
  onSelect?: () => void;
}

/**
 * Offers the toggle while the recommendation is open, and otherwise the label of its status.
 */
function SelectOrStatus({ id, status, page, onSelect }: SelectProps) {
  // Has to stay above the early return, so that the order of hooks is the same whatever the status
  // is.
  const { state, actions } = useSampleRecommendations();
  if (status !== 'OPEN') return <RecommendationStatusLabel status={status} page={page} />;
  const isSelected = state.selectedRecommendations.includes(id);
  // Serves both directions, so unselecting from the foot bar also returns to the list. The
  // selection is dispatched before the page is left.
  const toggle = () => {
    actions.toggleRecommendation(id);
    onSelect?.();
  };
  return (
    <Button fullWidth invertedBorder={isSelected} onClick={toggle}>
      {isSelected ? 'Unselect' : 'Select'}
    </Button>
  );
}

/**
 * Takes the whole recommendation by spread but uses just the tour and the upcoming flag.
 */
function Header({ experience, upcomingOffer }: SampleRecommendation) {
  const { t } = useTranslation();
  // Sizes the picture that is requested. Below 992 it is scaled to the window's width; from 992 on
  // it is a fixed crop of 830 by 467, which is 16:9 rounded to whole pixels (830 × 9 / 16 = 466.9)
  // and so matches the frame around it.
  const { width } = useWindowSize();
  return (
    <header className={styles.Header}>
      <AspectRatio aspectRatio="16:9">
        {(childClass) => (
          <Image
            src={experience.mainPhoto || hostSettings.recommendationPicture}
            options={width < 992 ? { width, crop: 'scale' } : { width: 830, height: 467, crop: 'fill' }}
            className={childClass}
          />
        )}
      </AspectRatio>
      {useIsMobile() && (
        <RoundButton raised className={styles.Close} label={t('UserEnvironment.Common.back')} onClick={toList}>
          <CloseIcon width={12} height={12} />
        </RoundButton>
      )}
      {upcomingOffer && <p className={styles.Upcoming}>Upcoming offer</p>}
      <h1 id={useHeadingId()} className={styles.Title}>
        {experience.title}
      </h1>
    </header>
  );
}

/**
 * The quotation with its signature. A missing or empty photo falls back to the default avatar.
 */
const MessageBlock = ({ from, text }: SampleRecommendation['message']) => (
  <figure className={styles.Message}>
    <Avatar url={from.photo || settings.defaultAvatar} size={50} />
    <div>
      <blockquote>"{text}"</blockquote>
      <figcaption className={styles.Signature}>
        {from.name}, {from.title}
      </figcaption>
    </div>
  </figure>
);

type Schedule = Pick<SampleRecommendation['experience'], 'schedule'> & { meetingPoint: string };

/** A plan that begins with the meeting point doesn't tell it twice. */
function TourScheduleBlock({ meetingPoint, schedule }: Schedule) {
  // Called before the early return, since a hook may not be skipped when the schedule is empty.
  const { t } = useTranslation();
  // Without a schedule the whole section goes, meeting point included. This check is also what
  // makes the assertion on the first entry below hold.
  if (schedule.length === 0) return null;
  // The meeting point gets a fixed stop of its own at the top, so a first entry that mentions
  // "meet" in any case is dropped. Five entries that begin with "Meeting point" leave four, which
  // together with the fixed stop make five rows. Later entries aren't tested.
  const stops = /meet/i.test(schedule[0]!.when) ? schedule.slice(1) : schedule;
  return (
    <section>
      <h2 className={styles.Heading}>Itinerary</h2>
      <p className={styles.Caption}>Check out {schedule.length} points included in this tour.</p>
      <Stops>
        <Stop
          icon={<MarkerIcon width={17} height={22} />}
          when={t('ExperiencePage.ExperienceDetails.meetingPoint')}
          what={meetingPoint}
        />
        {stops.map(({ when, what }) => (
          <Stop key={when} when={when} what={what} />
        ))}
      </Stops>
    </section>
  );
}
