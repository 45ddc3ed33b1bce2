/*
 * Stacks the sections that come below a host's greeting in a fixed order, handing the same host
 * record to those that depend on it.
 */
import type { PublicHostProfile } from 'core/records/host';
import { AppDownloadBlock } from 'modules/ui/components/app/AppDownloadBlock';
import { BrandVideoTeaser } from './BrandVideoTeaser';
import { LazyCityBanner } from './CityBanner';
import { HostExperiencesSection } from './HostExperiencesSection';
import { HostPersonalizeSection } from './HostPersonalizeSection';
import { HostPicturesSection } from './HostPicturesSection';
import { HostReviewsSection } from './HostReviewsSection';

/** What follows the host's greeting. */
export default function HostSections({ host }: { host: PublicHostProfile }) {
  // The pictures are left out when hostPhotos is empty. The length is compared with 0 because a
  // bare length of 0 would be drawn as the text "0".
  return (
    <>
      {host.hostPhotos.length > 0 && <HostPicturesSection host={host} />}
      <HostExperiencesSection host={host} />
      <HostPersonalizeSection host={host} />
      <HostReviewsSection host={host} />
      <BrandVideoTeaser />
      <AppDownloadBlock isCompact page="HostPage" />
      <LazyCityBanner host={host} />
    </>
  );
}
