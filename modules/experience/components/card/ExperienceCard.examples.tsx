/*
 * Lists the states of the experience card for a collection of examples. Each case but the last
 * picks a fitting experience through ExampleFromRome and draws the card with it; the last shows
 * the skeleton alone.
 */
import type { Experience } from 'core/records/experience';
import type { Examples } from 'modules/ui/examples';
import { ExampleFromRome } from './ExampleFromRome';
import { ExperienceCard } from './ExperienceCard';
import { ExperienceCardSkeleton } from './ExperienceCardSkeleton';

const party = { nrOfAdults: 2, nrOfChildren: 1 };
/**
 * More than two hosts are needed because one of the cases below forces the third, hosts[2].
 */
const isChoice = ({ is_originals, hosts }: Experience) => is_originals && hosts.length > 2;

/**
 * The keys of cases name the states. The online case passes no party, unlike the other cards. With
 * satisfies the object is checked against Examples but keeps its own exact type.
 */
export default {
  title: 'ExperienceCard',
  cases: {
    'one host': (
      <ExampleFromRome which={({ is_originals, experienceType }) => !is_originals && experienceType !== 'online'}>
        {(experience) => <ExperienceCard experience={experience} {...party} />}
      </ExampleFromRome>
    ),
    'several hosts': (
      <ExampleFromRome which={isChoice}>{(experience) => <ExperienceCard experience={experience} {...party} />}</ExampleFromRome>
    ),
    'several hosts, about one of them': (
      <ExampleFromRome which={isChoice}>
        {(experience) => <ExperienceCard experience={experience} {...party} forceHost={experience.hosts[2]!.id} />}
      </ExampleFromRome>
    ),
    online: (
      <ExampleFromRome which={({ experienceType }) => experienceType === 'online'}>
        {(experience) => <ExperienceCard experience={experience} />}
      </ExampleFromRome>
    ),
    'on its way': (
      <div style={{ width: 385, maxWidth: '100%' }}>
        <ExperienceCardSkeleton />
      </div>
    ),
  },
} satisfies Examples;
