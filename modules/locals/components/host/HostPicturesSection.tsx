/*
 * Shows the host's photos in a grid, with a link to the page that has them all. The section is in
 * place from the start, and the grid is told through notVisible when it may count as seen.
 */
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import type { PublicHostProfile } from 'core/records/host';
import { hostPath } from 'modules/locals/host-path';
import { formatCityName } from 'modules/places/display-names';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PictureGrid } from 'modules/ui/components/pictures/PictureGrid';
import styles from './HostPicturesSection.module.css';
import { HostSection } from './HostSection';

/** The host's own pictures of their city. */
export function HostPicturesSection({ host }: { host: PublicHostProfile }) {
  const { t } = useTranslation();
  // The margin of 400px applies on all four sides, so the grid gets its signal shortly before the
  // reader reaches it.
  const [watch, isSeen] = useInView({ rootMargin: '400px', triggerOnce: true });
  // The first experience names the city. A host without experiences, or one whose clean_city is
  // missing, falls back on the address.
  const city = formatCityName(host.experiences?.[0]?._source.clean_city ?? host.address.city);
  return (
    <HostSection ref={watch} title={t('ExperiencePage.Titles.pictures', { city })}>
      <PictureGrid notVisible={!isSeen} pictures={host.hostPhotos.map(({ url }) => ({ src: url }))} />
      <LinkButton
        invertedBorder
        className={styles.SeeAllButton}
        to={hostPath(host.pretty_url, 'pictures/')}
        state={OVER_ITS_PAGE}
      >
        {t('HostPage.Pictures.seeAll')}
      </LinkButton>
    </HostSection>
  );
}
