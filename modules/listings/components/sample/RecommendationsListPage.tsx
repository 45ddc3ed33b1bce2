/*
 * Lists the recommended tours as cards and lets the host pick those to apply for. The cards and
 * the selection summary don't talk to each other directly: a checkbox toggles an id in the shared
 * context, and the indicator and the submit button read the result from there. The summary stands
 * beside the list on wide windows and in a foot bar on narrower ones.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { hostSettings } from 'core/settings/hosts';
import { HourglassIcon } from 'modules/icons/components/HourglassIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import type { SampleRecommendation } from 'modules/listings/sample-recommendations';
import { Page } from 'modules/page/components/Page';
import { Link } from 'modules/ui/components/buttons/Link';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Card } from 'modules/ui/components/layout/Card';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Image } from 'modules/ui/components/pictures/Image';
import { RecommendationStatusLabel } from './RecommendationStatusLabel';
import styles from './RecommendationsListPage.module.css';
import { useSampleRecommendations } from './SampleRecommendationsProvider';
import { SelectionIndicator, SubmitApplicationsButton } from './Selection';
import side from './SideBlock.module.css';

/**
 * Base of the pages that open over this list, for how it works and for a declined application.
 * Their names are appended directly, so the final slash is needed.
 */
const LIST = '/host-recommendations/all/';

/**
 * Used in two places: above the columns on mobile and inside the side block on wide windows.
 */
const HowItWorks = () => (
  <Link to={`${LIST}how-it-works/`} state={OVER_ITS_PAGE} className={side.Link}>
    How it works?
  </Link>
);

export function RecommendationsListPage() {
  // While there is no data the list element is left out altogether, but the selection summary is
  // still rendered.
  const { data } = useSampleRecommendations().state.recommendations;
  // One flag chooses between the side block and the foot bar, so exactly one of them is shown and
  // the summary never appears twice.
  const isWide = !useIsMobile(992);
  return (
    <Page heading="Experiences recommended for you">
      {useIsMobile() && <HowItWorks />}
      <div className={side.Columns}>
        {data.length > 0 && (
          <ul className={styles.Cards}>
            {data.map((recommendation) => (
              <SampleRecommendationCard key={recommendation.id} {...recommendation} />
            ))}
          </ul>
        )}
        {isWide ? (
          <aside className={side.SideBlock}>
            <HowItWorks />
            <SelectionIndicator />
            <SubmitApplicationsButton />
          </aside>
        ) : (
          <FootBar className={side.FootBar}>
            <SelectionIndicator />
            <SubmitApplicationsButton />
          </FootBar>
        )}
      </div>
    </Page>
  );
}

/**
 * The picture and the facts form one link to the tour, and the status row stands outside that
 * link, so ticking the checkbox doesn't open the tour. Only an open recommendation has a checkbox;
 * the others show the label of their status.
 */
function SampleRecommendationCard({ id, experience, status, upcomingOffer }: SampleRecommendation) {
  // Whether a card is ticked isn't kept in the card but derived from the shared list of ids, so it
  // agrees with what is chosen on the tour's own page.
  const { state, actions } = useSampleRecommendations();
  // The width in pixels at which the picture is requested, not the one at which it is laid out.
  const width = useIsMobile() ? 200 : 512;
  // One value does two jobs below: it names the icon and is printed beside it as it is.
  const { transportMode } = experience.attributes;
  return (
    <Card as="li" noHover className={styles.Card}>
      <Link to={`/host-recommendations/${id}/`} className={styles.Link}>
        <AspectRatio aspectRatio="16:9">
          {(childClass) => (
            <div className={childClass}>
              <Image
                animate
                src={experience.mainPhoto || hostSettings.recommendationPicture}
                options={{ width, crop: 'scale' }}
                className={styles.Picture}
              />
              {upcomingOffer && <span className={styles.Upcoming}>Upcoming offer</span>}
            </div>
          )}
        </AspectRatio>
        <h2 className={styles.Title}>{experience.title}</h2>
        <p>History tour</p>
        <p className={styles.Fact}>
          <HourglassIcon width={13} height={16} /> 3.5 hours
        </p>
        <p className={styles.Fact}>
          <TransportModeIcon name={transportMode} width={16} height={16} /> {transportMode}
        </p>
        <p className={styles.More}>Read more</p>
      </Link>
      <div className={styles.Status}>
        {status === 'OPEN' ? (
          <Checkbox
            id={`recommendation-${id}`}
            aria-label={`Select: ${experience.title}`}
            checked={state.selectedRecommendations.includes(id)}
            onChange={() => actions.toggleRecommendation(id)}
          >
            Select
          </Checkbox>
        ) : (
          <RecommendationStatusLabel status={status} page={LIST} />
        )}
      </div>
    </Card>
  );
}
