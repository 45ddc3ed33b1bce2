/*
 * Lists the permissions on offer, tells stored ones apart by key and picks out those in a host's
 * own words.
 */
import type { HostLicensePermission } from 'core/records/portfolio';
import { keyOfChoice } from './key-of-choice';

/** What licences allow in most places, with the names by which analytics know them. */
export const LICENSE_PERMISSION_OPTIONS = [
  { type: 'MoveAroundFreely', label: 'Walk around the city freely with a group of tourists' },
  { type: 'ExplainCulturalSites', label: 'Explain cultural and historical sites from the outside' },
  { type: 'AccessAttractions', label: 'Access cultural and historical buildings' },
  { type: 'DriveTouristsInACar', label: 'Drive tourists in a car' },
  { type: 'SailABoat', label: 'Sail a boat with tourists' },
  { type: 'GuideOutdoorActivities', label: 'Guide outdoor activities and sports' },
  { type: 'AccessNaturalParks', label: 'Access natural parks' },
] as const;

/**
 * Hands details over as what, the name that keyOfChoice reads. Entries of type 'Other' without
 * details share the key 'own ' and so count as the same.
 */
export const keyOfPermission = ({ type, details = '' }: HostLicensePermission) => keyOfChoice({ type, what: details });

/**
 * An entry without details stays in the result as an empty string.
 */
export const ownPermissions = (permissions: readonly HostLicensePermission[]) =>
  permissions.filter(({ type }) => type === 'Other').map(({ details = '' }) => details);
