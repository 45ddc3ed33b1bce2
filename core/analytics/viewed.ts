import deepEqual from 'fast-deep-equal';
import { Subject, distinctUntilChanged, filter } from 'rxjs';
import type { Experience } from 'core/records/experience';
import { Analytics } from './analytics';

interface ViewedList {
  experienceList: readonly Experience[];
  /** The list's name. */
  list: string;
}

/** Takes every list of experiences that a screen shows, and reports it unless it is the last one again. */
export const viewedList$ = new Subject<ViewedList>();

/** Takes the experience of every page that shows one, and reports it unless it is the last one again. */
export const viewedExperience$ = new Subject<Experience | null | undefined>();

viewedList$
  .pipe(
    filter(({ experienceList }) => experienceList.length > 0),
    distinctUntilChanged((before, now) => deepEqual(before.experienceList, now.experienceList)),
  )
  .subscribe((viewed) => {
    console.debug('Analytics, viewedList', viewed);
    Analytics.viewedList(viewed.experienceList, viewed.list);
  });

viewedExperience$
  .pipe(
    filter((experience): experience is Experience => !!experience?.id),
    distinctUntilChanged((before, now) => before.id === now.id),
  )
  .subscribe((experience) => Analytics.viewedExperience(experience));

const TOO_LONG = [
  'description_manual_translated',
  'photos',
  'description',
  'description_auto_translated',
  'description_translated',
  'hosts',
];

/** An experience without its long fields, for events that carry it. */
export const stripExperienceForAnalytics = (experience?: Experience | null): Partial<Experience> =>
  Object.fromEntries(Object.entries(experience ?? {}).filter(([name]) => !TOO_LONG.includes(name)));
