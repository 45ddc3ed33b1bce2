import { useIsMobile } from 'core/browser/use-is-mobile';
import type { Experience } from 'core/records/experience';
import { ExperienceHighlights } from 'modules/experience/components/sections/ExperienceHighlights';
import { Teaser } from 'modules/experience/components/sections/Teaser';
import { MeetYourHost } from '../host/MeetYourHost';
import { ExperienceDescription } from '../sections/ExperienceDescription';
import { ExperienceDetails } from '../sections/ExperienceDetails';
import { ExtraPictures } from '../sections/ExtraPictures';
import { OnlineExperienceReviews } from '../sections/OnlineExperienceReviews';
import { Preparations } from '../sections/Preparations';

/** What the page of an online experience tells, whatever the width of the window. */
export const OnlineSections = ({ experience }: { experience: Experience }) => (
  <>
    <Teaser teaser={experience.teaser} />
    <ExperienceDetails experience={experience} />
    <ExperienceHighlights isRunning isSlider={useIsMobile()} highlights={experience.lists.highlights} />
    <ExperienceDescription description={experience.description} />
    <Preparations preparations={experience.attributes?.preparationInfo} />
    <OnlineExperienceReviews experience={experience} />
    <ExtraPictures photos={experience.photos} />
    <MeetYourHost experience={experience} />
  </>
);
