import { getPortfolioList, savePortfolioList } from 'core/api/portfolio';
import { questionOf } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { PortfolioListName, PortfolioLists } from 'core/records/portfolio';
import { logRequest } from 'core/store/log-dispatch';
import { useForm } from 'modules/ui/components/forms/use-form';
import { portfolioKey } from './portfolio-key';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';

interface Options<List, Values> {
  /** By which analytics know the form. */
  category: string;
  /** What the console calls reading and saving. */
  actions: readonly [read: string, save: string];
  /** What the form shows of a list. */
  open: (list: List) => Values;
  /** What is saved of the form. */
  pack: (values: Values) => List;
  isEmpty?: (values: Values) => boolean;
}

/** A form over one list of the host's portfolio. It follows the backend until something is changed. */
export function usePortfolioForm<Name extends Exclude<PortfolioListName, 'licenses'>, Values extends object>(
  name: Name,
  {
    category,
    actions: [read, save],
    open,
    pack,
    isEmpty = (values) => pack(values).length === 0,
  }: Options<PortfolioLists[Name], Values>,
) {
  const { id } = useOwnAccount();
  const key = portfolioKey(id, name);
  const load = useLoad(key, () => logRequest(read, () => getPortfolioList(id, name)));
  const form = useForm({
    start: open(load.data ?? ([] as unknown as PortfolioLists[Name])),
    async send(values) {
      const list = pack(values);
      await logRequest(save, () => savePortfolioList(id, name, list));
      questionOf(key).hold(list);
      trackSaved(category, id);
    },
  });
  // Nothing is empty that hasn't been read.
  return { ...form, category, load, isEmpty: load.data !== undefined && isEmpty(form.values) };
}
