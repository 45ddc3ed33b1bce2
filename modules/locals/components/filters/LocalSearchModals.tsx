/*
 * Looks up the modal parameter of the address in a fixed table and renders the dialog found there.
 * No component state is kept, so a dialog opens and closes purely through a change of address. The
 * dialogs are lazy, so their code is fetched when one is first rendered, and nothing shows in the
 * meantime.
 */
import { lazy, Suspense, type ComponentType, type LazyExoticComponent } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { withSearchDates, readSearchDates } from 'modules/locals/search-dates';

export interface LocalSearchModalProps {
  onClose: () => void;
}

const MODALS: Readonly<Record<string, LazyExoticComponent<ComponentType<LocalSearchModalProps>>>> = {
  'personalize-offer': lazy(() => importWithRetry(() => import('./PersonalizeOfferModal'))),
  'language-filter': lazy(() => importWithRetry(() => import('./LanguageFilterModal'))),
  'family-friendly-filter': lazy(() => importWithRetry(() => import('./FamilyFriendlyFilterModal'))),
  'date-filter': lazy(() => importWithRetry(() => import('./DateFilterModal'))),
};

/** The dialog that the address names. It was opened from the page below, or by its address. */
export function LocalSearchModals() {
  const { pathname, search } = useLocation();
  const name = new URLSearchParams(search).get('modal') ?? '';
  // A plain index would also find inherited names: ?modal=toString would give a function from the
  // prototype and React would try to render it. Without the parameter the name is empty, which is
  // no key here, so nothing is rendered.
  const Modal = Object.hasOwn(MODALS, name) ? MODALS[name] : undefined;
  const close = () => browserHistory.goBack(pathname + withSearchDates(search, readSearchDates(search)));
  return (
    Modal && (
      <Suspense fallback={null}>
        <Modal onClose={close} />
      </Suspense>
    )
  );
}
