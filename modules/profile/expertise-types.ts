/*
 * Holds the fixed catalogue of topics and the two operations on a host's chosen list: asking
 * whether an entry is in it, and toggling it. Both compare entries through keyOfChoice, so a
 * catalogue topic matches by its type alone, while an entry of type 'Other' matches by its words.
 * A list passed in is never changed in place: toggling gives back a new array.
 */
import type { HostExpertiseEntry } from 'core/records/portfolio';
import { keyOfChoice } from './key-of-choice';

export type ExpertiseCategory = 'Art' | 'FoodDrinks' | 'SpecialTourTypes' | 'History' | 'LocalCulture';

interface ExpertiseType extends HostExpertiseEntry {
  category: ExpertiseCategory;
  /** There is a text that says more about it. */
  hasInfo?: true;
}

const type = (name: string, what: string, category: ExpertiseCategory): ExpertiseType => ({ type: name, what, category });
/**
 * Spreads the result of type and adds the flag, so that entries made by type alone have no hasInfo
 * key at all, rather than false.
 */
const explained = (...entry: Parameters<typeof type>): ExpertiseType => ({ ...type(...entry), hasInfo: true });

/** Topics that every host can choose from. The backend keeps both their type and their name in English. */
export const EXPERTISE_TYPES: readonly ExpertiseType[] = [
  type('ArtTours', 'Art tours', 'Art'),
  type('HistoryTours', 'History tours', 'History'),
  type('LocalHistory', 'Local history', 'LocalCulture'),
  type('LocalReligion', 'Local religion', 'LocalCulture'),
  explained('TraditionalArtforms', 'Traditional artforms', 'LocalCulture'),
  type('LocalNightlife', 'Local nightlife', 'LocalCulture'),
  type('LocalMythsLegendsGhostTales', 'Local myths, legends, ghost tales', 'LocalCulture'),
  type('Fashion', 'Fashion', 'LocalCulture'),
  type('StreetArt', 'Street art', 'LocalCulture'),
  explained('FamilyFriendlyTours', 'Family friendly tours', 'SpecialTourTypes'),
  explained('LayoverTours', 'Layover tours', 'SpecialTourTypes'),
  explained('SmallGroupTours', 'Small group tours', 'SpecialTourTypes'),
  explained('CustomizedTours', 'Customized tours', 'SpecialTourTypes'),
  type('LocalCuisine', 'Local Cuisine', 'FoodDrinks'),
  type('GourmetCuisine', 'Gourmet Cuisine', 'FoodDrinks'),
  type('Wine', 'Wine', 'FoodDrinks'),
  type('Beer', 'Beer', 'FoodDrinks'),
];

/**
 * Two entries of type 'Other' with the words 'Jazz' and 'Opera' get the keys 'own Jazz' and 'own
 * Opera' and differ. Two of type 'Beer' are the same even if their what differs.
 */
const isSameExpertise = (one: HostExpertiseEntry, other: HostExpertiseEntry) => keyOfChoice(one) === keyOfChoice(other);

/**
 * Decides for toggleExpertise whether to remove or append. Removing filters out every match, so
 * duplicates go together.
 */
export const isExpertiseSelected = (list: readonly HostExpertiseEntry[], entry: HostExpertiseEntry) =>
  list.some((one) => isSameExpertise(one, entry));

/** Takes a topic off the list, or adds it at the end. */
export const toggleExpertise = (list: HostExpertiseEntry[], entry: HostExpertiseEntry) =>
  isExpertiseSelected(list, entry) ? list.filter((one) => !isSameExpertise(one, entry)) : [...list, entry];
