import { useIsMobile } from 'core/browser/use-is-mobile';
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

/** The backend names the page; only one of this program is followed. */
const isOwnPage = (url: string) => /^\/(?![/\\])/.test(url);

export function HeaderDetails({ title, images, expUrl }: Props) {
  const isMobile = useIsMobile();
  const link = isOwnPage(expUrl) && (
    <Link to={expUrl} className={styles.Link}>
      Show on platform
    </Link>
  );
  return (
    <ItineraryDetailsHeader title={title} aside={isMobile && link}>
      {isMobile ? <Photos photos={images} width={370} height={170} className={styles.Photos} /> : link}
    </ItineraryDetailsHeader>
  );
}
