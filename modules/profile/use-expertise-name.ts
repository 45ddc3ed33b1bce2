import { useTranslation } from 'core/i18n/use-translation';
import type { HostExpertiseEntry } from 'core/records/portfolio';
import { EXPERTISE_TYPES } from './expertise-types';

/** What people call a topic; those of the host's own, and unknown ones, go by their own words. */
export function useExpertiseName() {
  const { t } = useTranslation();
  return ({ type, what }: HostExpertiseEntry) => {
    const known = EXPERTISE_TYPES.find((one) => one.type === type);
    return known ? t(`HostProfile.ExpertiseTypes.${type}`, {}, known.what) : what || type;
  };
}
