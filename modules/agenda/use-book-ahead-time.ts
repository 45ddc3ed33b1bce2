import { getBookAheadTime, getMaxBookAheadTime, saveBookAheadTime } from 'core/api/agenda';
import { getAccountExperiences } from 'core/api/experiences';
import { AN_HOUR } from 'core/browser/use-coming-back';
import { question } from 'core/queries/question';
import { useChange } from 'core/queries/use-change';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';

/** For an experience that names no maximum: two weeks. */
const LONGEST = 336;

const bookAheadTime = question(getBookAheadTime);
const maxBookAheadTime = question(getMaxBookAheadTime);
const accountExperiences = question(getAccountExperiences);

/** The hours of notice that the host asks for, of all guests or of those of one experience. That one may have none of its own. */
export function useBookAheadTime(experienceId?: string) {
  const { account } = useAccount();
  const accountId = account?.id ?? '';
  return useLoad(bookAheadTime(accountId, experienceId), { fresh: true, enabled: !!account });
}

/** Saves hours of notice. All views follow once that has gone well, also when the page has closed meanwhile. */
export function useSaveBookAheadTime(experienceId?: string, leadOn?: () => void) {
  const { account } = useAccount();
  return useChange<number>({
    async send(hours) {
      await saveBookAheadTime(account!.id, hours, experienceId);
      bookAheadTime(account!.id, experienceId).hold(hours);
    },
    async hasArrived(hours) {
      const stored = await getBookAheadTime(account!.id, experienceId);
      bookAheadTime(account!.id, experienceId).hold(stored);
      return stored === hours;
    },
    leadOn,
  });
}

export const useMaxBookAheadTime = (experienceId: string) => useLoad(maxBookAheadTime(experienceId)).data ?? LONGEST;

/** What the host alone offers. */
export function useHostExperienceList() {
  const accountId = useAccount().account?.id ?? '';
  return useLoad(accountExperiences(accountId), { staleTime: AN_HOUR, enabled: accountId !== '' });
}
