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

interface Props {
  experience: Experience;
  /** By which the page keeps the first words close to the facts below them. */
  introClass?: string;
}

/** What the page of an online experience tells, whatever the width of the window. */
export const OnlineSections = ({ experience, introClass }: Props) => (
  <>
    <section className={introClass}>
      <Teaser teaser={experience.teaser} />
    </section>
    <ExperienceDetails experience={experience} />
    <ExperienceHighlights isRunning isSlider={useIsMobile()} highlights={experience.lists.highlights} />
    <ExperienceDescription description={experience.description} />
    <Preparations preparations={experience.attributes?.preparationInfo} />
    <OnlineExperienceReviews experience={experience} />
    <ExtraPictures photos={experience.photos} />
    <MeetYourHost experience={experience} />
  </>
);
