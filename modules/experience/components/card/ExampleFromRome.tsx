/*
 * Loads a list of experiences in Rome and hands the first one that passes a test to its children,
 * with a skeleton until then. It gives the examples real records to draw.
 */
import type { ReactNode } from 'react';
import { searchWithOthers } from 'core/api/search';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Experience } from 'core/records/experience';
import { Loaded } from 'modules/page/components/Loaded';
import { ExperienceCardSkeleton } from './ExperienceCardSkeleton';

const experiencesInRome = question(() =>
  searchWithOthers({ 'location.country': 'italy', 'location.city': 'rome', lang: 'en', pagesize: 60 }),
);

/** Draws the first experience of Rome that fits. */
export function ExampleFromRome({
  which,
  children,
}: {
  /**
   * Has to hold for at least one of the experiences found, as children takes the match for
   * granted.
   */
  which: (experience: Experience) => boolean;
  children: (one: Experience) => ReactNode;
}) {
  // The question has no arguments, so each example asks the same one. The infinite staleTime keeps
  // the answer from going out of date.
  const rome = useLoad(experiencesInRome(), { staleTime: Infinity });
  return (
    <div style={{ width: 385, maxWidth: '100%' }}>
      <Loaded from={rome} skeleton={<ExperienceCardSkeleton />}>
        {({ all }) => children(all.hits.hits.map(({ _source }) => _source).find(which)!)}
      </Loaded>
    </div>
  );
}
