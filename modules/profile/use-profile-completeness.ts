/*
 * Judges section by section whether a host's profile is filled in, from five portfolio lists and
 * from the account itself. The hook starts one `useLoad` per list and folds them into a single
 * load: the data stays null until no list is missing, then one item per list comes first and two
 * items judged on account fields follow. Its `retry` reaches the lists that aren't loaded.
 */
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLoad } from 'core/queries/use-load';
import type { Account } from 'core/records/account';
import type { PortfolioLists } from 'core/records/portfolio';
import type { Load } from 'core/store/load-entry';
import { isDefaultAvatar } from 'modules/ui/components/pictures/default-avatar';
import { getLicenseAnswer } from './license-answer';
import { portfolioList } from './portfolio-list';
import type { SectionId } from './section-id';

/** The sections that are lists of the host's portfolio. */
interface SectionLists {
  expertise: PortfolioLists['expertise'];
  languages: PortfolioLists['languages'];
  /**
   * The section is `license` while the list is `licenses`; `transportation-mode` and
   * `transport-modes` differ likewise, so neither name can stand in for the other.
   */
  license: PortfolioLists['licenses'];
  'transportation-mode': PortfolioLists['transport-modes'];
  'hosting-hours': PortfolioLists['hosting-hours'];
}

/** How a section of the profile stands, with what it holds where that is a list. */
export type ProfileCompletenessItem =
  | { [Id in keyof SectionLists]: { id: Id; isCompleted: boolean; values: SectionLists[Id] } }[keyof SectionLists]
  | { id: Exclude<SectionId, keyof SectionLists>; isCompleted: boolean };

const { LOADED, LOADING, FAILED } = LOADING_STATUS;

/**
 * A stock picture counts as no photo, and it is recognised either by its path or by
 * `isDefaultAvatar`.
 */
const hasPhoto = ({ photo }: Account) => !!photo && !photo.includes('/website/avatar/default-user') && !isDefaultAvatar(photo);
const hasBasics = (account: Account) => {
  const { firstName, lastName, day_of_birth, gender, personal_title, long_bio } = account;
  return [firstName, lastName, day_of_birth, gender, personal_title, long_bio].every(Boolean) && hasPhoto(account);
};

/** Which sections of a host's profile are filled in. There is no data before all of them are known. */
export function useProfileCompleteness({ account }: { account: Account }): Load<ProfileCompletenessItem[] | null> {
  // The keys are section ids and become the `id` of the items below, in this order.
  const loads = {
    expertise: useLoad(portfolioList(account.id, 'expertise')),
    languages: useLoad(portfolioList(account.id, 'languages')),
    license: useLoad(portfolioList(account.id, 'licenses')),
    'transportation-mode': useLoad(portfolioList(account.id, 'transport-modes')),
    'hosting-hours': useLoad(portfolioList(account.id, 'hosting-hours')),
  };
  const all = Object.values(loads);
  const retry = () => {
    for (const load of all) if (load.status !== LOADED) load.retry();
  };

  // An empty list counts as known; only undefined holds the result back.
  if (!all.every(({ data }) => data !== undefined)) {
    // A failure shows only once nothing is loading any more: one failed list beside one still
    // loading gives LOADING, and FAILED after that.
    const hasFailed = all.some(({ status }) => status < 0) && !all.some(({ status }) => status === LOADING);
    return { status: hasFailed ? FAILED : LOADING, data: null, retry };
  }
  const lists = (Object.keys(loads) as (keyof SectionLists)[]).map((id) => {
    const values = loads[id].data!;
    // Without any license stored, the section is still complete if the host has answered that none
    // is needed.
    const needsNone = id === 'license' && getLicenseAnswer(account.id) === 'no';
    return { id, values, isCompleted: values.length > 0 || needsNone } as ProfileCompletenessItem;
  });
  return {
    status: LOADED,
    data: [
      ...lists,
      { id: 'basic-info', isCompleted: hasBasics(account) },
      { id: 'contact-info', isCompleted: !!account.phone && !!account.email },
    ],
    retry,
  };
}
