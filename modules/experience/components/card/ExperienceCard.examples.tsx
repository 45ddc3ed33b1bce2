import type { ReactNode } from 'react';
import { searchWithOthers } from 'core/api/search';
import { useLoad } from 'core/queries/use-load';
import type { Experience } from 'core/records/experience';
import { Loaded } from 'modules/page/components/Loaded';
import type { Examples } from 'modules/ui/examples';
import { ExperienceCard } from './ExperienceCard';
import { ExperienceCardSkeleton } from './ExperienceCardSkeleton';

const findInRome = () => searchWithOthers({ 'location.country': 'italy', 'location.city': 'rome', lang: 'en', pagesize: 60 });

/** Draws the first experience of Rome that fits. */
function Found({ which, children }: { which: (experience: Experience) => boolean; children: (one: Experience) => ReactNode }) {
  const rome = useLoad(['rome'], findInRome, { staleTime: Infinity });
  return (
    <div style={{ width: 385, maxWidth: '100%' }}>
      <Loaded from={rome} skeleton={<ExperienceCardSkeleton />}>
        {({ all }) => children(all.hits.hits.map(({ _source }) => _source).find(which)!)}
      </Loaded>
    </div>
  );
}

const party = { nrOfAdults: 2, nrOfChildren: 1 };
const isChoice = ({ is_originals, hosts }: Experience) => is_originals && hosts.length > 2;

export default {
  title: 'ExperienceCard',
  cases: {
    'one host': (
      <Found which={({ is_originals, experienceType }) => !is_originals && experienceType !== 'online'}>
        {(experience) => <ExperienceCard experience={experience} {...party} />}
      </Found>
    ),
    'several hosts': <Found which={isChoice}>{(experience) => <ExperienceCard experience={experience} {...party} />}</Found>,
    'several hosts, about one of them': (
      <Found which={isChoice}>
        {(experience) => <ExperienceCard experience={experience} {...party} forceHost={experience.hosts[2]!.id} />}
      </Found>
    ),
    online: (
      <Found which={({ experienceType }) => experienceType === 'online'}>
        {(experience) => <ExperienceCard experience={experience} />}
      </Found>
    ),
    'on its way': (
      <div style={{ width: 385, maxWidth: '100%' }}>
        <ExperienceCardSkeleton />
      </div>
    ),
  },
} satisfies Examples;
