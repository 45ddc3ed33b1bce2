import { TopDestinations } from 'modules/discovery/components/places/TopDestinations';
import { AppDownloadBlock } from 'modules/ui/components/app/AppDownloadBlock';
import { PopularExperiences } from './PopularExperiences';
import { TopFiveLists } from './TopFiveLists';

/** What other guests like, at the end of the home page. */
export default function PersonalizedContentBottom() {
  return (
    <>
      <TopDestinations />
      <PopularExperiences />
      <AppDownloadBlock page="Homepage" />
      <TopFiveLists />
    </>
  );
}
