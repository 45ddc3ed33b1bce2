/*
 * Heads the page of a recommended tour with its title and a link to where guests see it. On mobile
 * the link moves to the aside and the photos take its place; elsewhere the photos are left to
 * RecommendationDetails.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { ownPath } from 'core/navigation/paths';
import type { Picture } from 'core/records/pictures';
import { Link } from 'modules/ui/components/buttons/Link';
import { ItineraryDetailsHeader } from '../itinerary/ItineraryDetailsHeader';
import { Photos } from './Photos';
import styles from './HeaderDetails.module.css';

interface Props {
  title: string;
  images: readonly Pick<Picture, 'url'>[];
  /** Where guests see the tour. */
  expUrl: string;
}

export function HeaderDetails({ title, images, expUrl }: Props) {
  const isMobile = useIsMobile();
  const page = ownPath(expUrl); // the backend names it, and may name any other
  // If ownPath yields no path, link is falsy too and React draws nothing in either layout.
  const link = page && (
    <Link to={page} className={styles.Link}>
      Show on platform
    </Link>
  );
  return (
    <ItineraryDetailsHeader title={title} aside={isMobile && link}>
      {isMobile ? <Photos photos={images} width={370} height={170} className={styles.Photos} /> : link}
    </ItineraryDetailsHeader>
  );
}
