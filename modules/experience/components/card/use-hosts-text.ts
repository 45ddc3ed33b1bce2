import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { useSortedHosts } from '../hosts/use-sorted-hosts';

type ManyHosts = 'SearchPage.topSearches.hostInformationTextMany' | 'OriginalsItem.Details.withHostOrOtherLocalHosts';

/** "With Livia", "With Livia or Paolo", or the given words for her and that many others. Her face comes first today. */
export function useHostsText({ id, hosts, account }: Pick<Experience, 'id' | 'hosts' | 'account'>, many: ManyHosts) {
  const { t, language } = useTranslation();
  const sorted = useSortedHosts({ experienceId: id, hosts });
  const names = sorted.length > 1 ? sorted.map(({ firstName }) => firstName) : [account.firstName];
  if (names.length > 2) return t(many, { firstName: names[0]!, nrOfHosts: names.length - 1 });
  const firstName = new Intl.ListFormat(language, { type: 'disjunction' }).format(names);
  return t('SearchPage.FamilyFriendly.hostInformationTextSingleHost', { firstName });
}
