import { lazy, Suspense, type ComponentType, type LazyExoticComponent } from 'react';
import { untilThere } from 'core/browser/until-there';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { withSearchDates, readSearchDates } from 'modules/locals/search-dates';

export interface LocalSearchModalProps {
  onClose: () => void;
}

const MODALS: Readonly<Record<string, LazyExoticComponent<ComponentType<LocalSearchModalProps>>>> = {
  'personalize-offer': lazy(() => untilThere(() => import('./PersonalizeOfferModal'))),
  'language-filter': lazy(() => untilThere(() => import('./LanguageFilterModal'))),
  'family-friendly-filter': lazy(() => untilThere(() => import('./FamilyFriendlyFilterModal'))),
  'date-filter': lazy(() => untilThere(() => import('./DateFilterModal'))),
};

/** The dialog that the address names. It was opened from the page below, or by its address. */
export function LocalSearchModals() {
  const { pathname, search } = useLocation();
  const name = new URLSearchParams(search).get('modal') ?? '';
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
