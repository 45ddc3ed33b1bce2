/*
 * Describes what a recommendation looks like in the trial flow and supplies four of them. Between
 * them they cover the three statuses, an offer that is still to come, a missing photo, an empty
 * programme and absent optional fields. Whoever changes one should keep these cases, since they
 * are what the pages can be tried with.
 */
import type { ProgrammeItem } from 'core/records/experience';
import { settings } from 'core/settings';
import { hostSettings } from 'core/settings/hosts';

export interface SampleRecommendation {
  /**
   * Names the recommendation in the address and in the selection. It has to be unique within the
   * list, because lookups take the first match.
   */
  id: string;
  experience: {
    /**
     * The tour's own id, apart from the one above: recommendation "1" is about experience "1041".
     * Mixing them up finds nothing.
     */
    id: string;
    title: string;
    /** Empty for none. */
    mainPhoto: string;
    /**
     * The meeting point is a phrase that starts in lower case, so it can stand inside a sentence.
     * The transport mode is a key, such as "walkingTour", and not a text to show.
     */
    attributes: { meetingPoint: string; transportMode: string };
    is_family_friendly: boolean;
    /**
     * May be empty, as in samples 3 and 4.
     */
    schedule: ProgrammeItem[];
    teaser: string;
    /**
     * Ready to read, with its unit, as in "3.5 hours"; it is no number to calculate with.
     */
    prettyDuration?: string;
    /**
     * The samples have both forms or neither: "food tours" in words and "food-tours" with a
     * hyphen.
     */
    subCategory?: string;
    subCategoryFormatted?: string;
  };
  message: { from: { name: string; photo: string; title: string }; text: string };
  /** "OPEN": the host may apply. */
  status: 'OPEN' | 'REVIEW' | 'DECLINED';
  /** Not on offer yet. */
  upcomingOffer: boolean;
}

/**
 * One object shared by all the messages, so changing it in one place would change it for each
 * sample. The title comes after the spread and therefore wins over one in the settings.
 */
const from = { ...hostSettings.communityManager, title: 'Community Manager' };

/** What there is to try the flow with. No host is meant by it. */
export const SAMPLE_RECOMMENDATIONS: readonly SampleRecommendation[] = [
  {
    id: '1',
    experience: {
      id: '1041',
      title: 'Five kitchens and a staircase',
      mainPhoto: `${settings.pictures}rome/market-2.jpg`,
      attributes: { meetingPoint: 'the fountain in the middle of the square', transportMode: 'walkingTour' },
      is_family_friendly: true,
      schedule: [
        { when: 'Meeting point', what: 'You find each other at the fountain.' },
        { when: 'The market', what: 'Whatever is ripe, and somebody who knows why.' },
        { when: 'The bakery', what: 'Bread from the oven that never goes out.' },
        { when: 'The staircase', what: 'The last bite comes with a view.' },
      ],
      teaser: 'An afternoon among people who cook.',
      prettyDuration: '3.5 hours',
      subCategory: 'food tours',
      subCategoryFormatted: 'food-tours',
    },
    message: { from, text: 'Your guests keep writing about the food. We think that you would love this one.' },
    status: 'OPEN',
    upcomingOffer: false,
  },
  {
    id: '2',
    experience: {
      id: '1042',
      title: 'The city from the water',
      mainPhoto: `${settings.pictures}amsterdam/boat-1.jpg`,
      attributes: { meetingPoint: 'the jetty beside the bridge', transportMode: 'boatTour' },
      is_family_friendly: true,
      schedule: [
        { when: 'The old harbour', what: 'Where the ships used to wait for wind.' },
        { when: 'Under the bridges', what: 'Everybody ducks, also those who needn’t.' },
      ],
      teaser: 'Two hours on a small boat.',
    },
    message: { from, text: 'Thank you for applying. We are comparing agendas and will write to you soon.' },
    status: 'REVIEW',
    upcomingOffer: false,
  },
  {
    id: '3',
    experience: {
      id: '1043',
      title: 'A day among the hills',
      mainPhoto: '',
      attributes: { meetingPoint: 'the station, on the side of the clock', transportMode: 'car' },
      is_family_friendly: false,
      schedule: [],
      teaser: 'Out of town by nine, back for dinner.',
    },
    message: { from, text: 'There were many applications for this tour. Others will come.' },
    status: 'DECLINED',
    upcomingOffer: false,
  },
  {
    id: '4',
    experience: {
      id: '1044',
      title: 'Stories after closing time',
      mainPhoto: `${settings.pictures}rome/night-3.jpg`,
      attributes: { meetingPoint: 'the steps of the town hall', transportMode: 'walkingTour' },
      is_family_friendly: false,
      schedule: [],
      teaser:
        'When the museums close, the streets begin to talk. We are still writing this tour and would like to hear your ideas.',
      prettyDuration: '2.5 hours',
      subCategory: 'history tours',
      subCategoryFormatted: 'history-tours',
    },
    message: { from, text: 'You know what happened behind these walls. Would you tell others?' },
    status: 'OPEN',
    upcomingOffer: true,
  },
];
