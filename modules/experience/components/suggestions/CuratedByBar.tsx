import type { B2BPartner } from 'modules/experience/partners';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './CuratedByBar.module.css';

/** Says in a partner's colour that the experience is theirs. */
export const CuratedByBar = ({ partner: { name, logoInBar, brandColor } }: { partner: B2BPartner }) => (
  <div className={styles.CuratedByBar} style={{ backgroundColor: brandColor }}>
    This experience is curated by
    <Image src={logoInBar} height={40} options={{ height: 40, crop: 'scale' }} alt={`${name} logo`} />
  </div>
);
