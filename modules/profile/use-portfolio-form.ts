import deepEqual from 'fast-deep-equal';
import { getPortfolioList, savePortfolioList } from 'core/api/portfolio';
import { useLoad } from 'core/queries/use-load';
import type { PortfolioListName, PortfolioLists } from 'core/records/portfolio';
import { logRequest } from 'core/store/log-dispatch';
import { useForm } from 'modules/ui/components/forms/use-form';
import { portfolioList } from './portfolio-list';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';
import { withChanges } from './with-changes';

interface Options<List extends readonly unknown[], Values> {
  /** By which analytics know the form. */
  category: string;
  /** What the console calls saving. */
  action: string;
  /** What the form shows of a list. */
  open: (list: List) => Values;
  /** What is saved of the form. */
  pack: (values: Values) => List;
  /** By what an entry of the list is the same although its details were changed. */
  keyOf: (entry: List[number]) => string;
  isEmpty?: (values: Values) => boolean;
}

/**
 * A form over one list of the host's portfolio. It follows the backend until something is changed. The backend replaces the
 * whole list, so it is made from what stands there when it is saved.
 */
export function usePortfolioForm<Name extends Exclude<PortfolioListName, 'licenses'>, Values extends object>(
  name: Name,
  { category, action, open, pack, keyOf, isEmpty = (values) => pack(values).length === 0 }: Options<PortfolioLists[Name], Values>,
) {
  const { id } = useOwnAccount();
  const read = portfolioList(id, name);
  const load = useLoad(read, { fresh: true });
  type List = PortfolioLists[Name];
  /** A list as the form shows it: what it fills in where nothing was chosen is stored, too. */
  const shown = (list: List) => (list.length > 0 ? pack(open(list)) : list);
  /** What was only proposed to somebody who had stored nothing becomes an entry, too. */
  const changed = (now: List, before: readonly Values[], values: Values) =>
    withChanges<List[number]>(shown(now), [...before.map(pack), ...(load.data?.length ? [] : [[]])], pack(values), keyOf) as List;
  const form = useForm({
    start: open(load.data ?? ([] as unknown as List)),
    keptAs: category,
    async send(values, before) {
      const list = changed(await getPortfolioList(id, name), before, values);
      await logRequest(action, () => savePortfolioList(id, name, list));
      read.hold(list);
      trackSaved(category, id);
    },
    async hasArrived(values, before) {
      const now = await getPortfolioList(id, name);
      const isThere = deepEqual(changed(now, before, values), now);
      if (isThere) read.hold(now);
      return isThere;
    },
  });
  // Nothing is empty that hasn't been read.
  return { ...form, category, load, isEmpty: load.data !== undefined && isEmpty(form.values) };
}
