/*
 * Shows the host's name, title, rating, face and details. The markup stands before the host has
 * arrived, marked as busy, and fills in afterwards. With the sticky layout it also carries the
 * rows and the contact button that otherwise have their place elsewhere on the page.
 */
import type { PublicHostProfile } from 'core/records/host';
import { getReviewsText } from 'modules/experience/experience-texts';
import { reviewScrollBus } from 'modules/experience/review-scroll-bus';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Rating } from 'modules/ui/components/text/Rating';
import { HostContactButton } from './HostContact';
import { LivesIn, ResponseTime, Speaks, Verified } from './HostDetails';
import styles from './HostHeader.module.css';
import { HostShareLink } from './HostShareLink';

interface Props {
  host?: PublicHostProfile;
  /**
   * Has to be the same value that HostGreeting gets. The two read it in opposite ways, so with
   * different values the location, verification and response time would appear twice or not at
   * all.
   */
  isStickyCardLayout: boolean;
}

/** Who the host is. In wide windows a card that stays beside the page, with the way to write to them. */
export function HostHeader({ host, isStickyCardLayout }: Props) {
  // The rating is divided by 20 to fit the stars: 90 becomes 4.5. A missing rating or a 0 shows as
  // 5, and missing reviews count as 0. Pressing the rating scrolls nothing itself but sends a
  // message on reviewScrollBus, the same one that an address with ?reviews sends, so the header
  // needs no reference to the reviews.
  return (
    <header className={styles.HostHeader} aria-busy={!host}>
      <div className={styles.Top}>
        <div className={styles.Names}>
          <h1 className={styles.Name} data-test-id="HostFirstName">
            {host?.firstName}
          </h1>
          <h2 className={styles.PersonalTitle} data-test-id="HostTitle">
            {host?.personal_title}
          </h2>
          <button type="button" className={styles.Rating} onClick={() => reviewScrollBus.next('SCROLL_REVIEWS_HOST')}>
            <Rating usePartials rating={host?.host_rating ? host.host_rating / 20 : 5} />{' '}
            <span>{getReviewsText(host?.extraInfo?.total_reviews ?? 0)}</span>
          </button>
        </div>
        <div className={styles.Face}>
          <Avatar size={80} url={host?.photo} />
        </div>
      </div>
      <div className={styles.Details}>
        {isStickyCardLayout && <LivesIn host={host} />}
        <Speaks host={host} />
        {isStickyCardLayout && (
          <>
            <Verified />
            <ResponseTime host={host} />
            <HostContactButton isLoading={!host} />
          </>
        )}
        <HostShareLink host={host} />
      </div>
    </header>
  );
}
