import { savePortfolioList } from 'core/api/portfolio';
import { useLoad } from 'core/queries/use-load';
import type { PortfolioListName, PortfolioLists } from 'core/records/portfolio';
import { logRequest } from 'core/store/log-dispatch';
import { useForm } from 'modules/ui/components/forms/use-form';
import { portfolioList } from './portfolio-list';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';

interface Options<List, Values> {
  /** By which analytics know the form. */
  category: string;
  /** What the console calls saving. */
  action: string;
  /** What the form shows of a list. */
  open: (list: List) => Values;
  /** What is saved of the form. */
  pack: (values: Values) => List;
  isEmpty?: (values: Values) => boolean;
}

/** A form over one list of the host's portfolio. It follows the backend until something is changed. */
export function usePortfolioForm<Name extends Exclude<PortfolioListName, 'licenses'>, Values extends object>(
  name: Name,
  { category, action, open, pack, isEmpty = (values) => pack(values).length === 0 }: Options<PortfolioLists[Name], Values>,
) {
  const { id } = useOwnAccount();
  const read = portfolioList(id, name);
  const load = useLoad(read, { fresh: true });
  const form = useForm({
    start: open(load.data ?? ([] as unknown as PortfolioLists[Name])),
    async send(values) {
      const list = pack(values);
      await logRequest(action, () => savePortfolioList(id, name, list));
      read.hold(list);
      trackSaved(category, id);
    },
  });
  // Nothing is empty that hasn't been read.
  return { ...form, category, load, isEmpty: load.data !== undefined && isEmpty(form.values) };
}
