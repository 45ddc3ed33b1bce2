/*
 * Plays a short scene with the faces of host and guest, then moves on by itself. The end of an
 * animation or the timer leads to the next step, whichever comes first. Both replace the history
 * entry, so the back button skips this page.
 */
import { useEffect } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { pageSettings } from 'core/settings/pages';
import { stepPath } from 'modules/booking/confirmation-steps';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { useHeadingId } from 'modules/page/components/PageBody';
import { isDefaultAvatar } from 'modules/ui/components/pictures/default-avatar';
import { Image } from 'modules/ui/components/pictures/Image';
import { useStatusTitle } from './StepLayout';
import styles from './SuccessStep.module.css';

const AT_MOST = 3000;

/** The two who will meet come from both sides, on the edge of the place where they will, and touch in the middle. */
export function SuccessStep({ trip }: { trip: Trip }) {
  const isMobile = useIsMobile();
  const title = useStatusTitle(trip);
  const headingId = useHeadingId();
  // Phones get the summary as a step of its own, while wide windows show the trip beside each step
  // and start with the language.
  const next = stepPath(trip.id, isMobile ? 'details' : 'language');
  const { host, guest } = trip;

  // Nobody who goes back wants to see it again.
  useEffect(() => {
    // The way on if no animation runs or ends, for example where neither face is there to be
    // moved. A changed `next` clears the timer and starts the wait anew.
    const timer = setTimeout(() => browserHistory.replace(next), AT_MOST);
    return () => clearTimeout(timer);
  }, [next]);

  // The picture is requested at 272 pixels, twice the 136 it is shown at, to stay sharp on dense
  // screens. Without a photo nothing is drawn.
  const face = (photo?: string) =>
    photo && (
      <Image src={photo} width={136} height={136} options={{ width: 272, height: 272, crop: 'thumb' }} className={styles.Face} />
    );
  return (
    <div className={styles.SuccessStep}>
      <h1 id={headingId} className="unseen">
        {title}
      </h1>
      <LogoWordmark width={267} height={40} className={styles.Wordmark} />
      <Image
        animate
        className={styles.Place}
        src={trip.photo ?? pageSettings.tripPicture}
        options={{ width: 1600, height: 608, crop: 'fill' }}
      />
      <div className={styles.Meeting} onAnimationEnd={() => browserHistory.replace(next)}>
        {face(host.photo)}
        {guest.photo && !isDefaultAvatar(guest.photo) && face(guest.photo)}
      </div>
    </div>
  );
}
