import clsx from 'clsx';
import { Suspense, useState, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { trackEvent } from 'core/analytics/track-event';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import type { OnFilterClose } from 'modules/search/close-source';
import { reportClick } from 'modules/search/report-filters';
import styles from './FilterButton.module.css';

interface Props {
  text: string;
  isActive: boolean;
  isMobile: boolean;
  /** The page that takes the place of the popover on a phone. */
  destination: string;
  /** How reports name the filter: today, and in the older vocabulary. */
  category: string;
  oldLabel?: string;
  /** The popover, which tells when it wants to go. */
  children: (onClose: OnFilterClose) => ReactNode;
}

/** A button of the filter bar, which says what is chosen and opens the choice. */
export function FilterButton({ text, isActive, isMobile, destination, category, oldLabel, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const look = clsx(styles.FilterButton, isActive && styles.FilterButtonIsActive);
  if (isMobile) {
    return (
      <NavigationButton to={{ pathname: destination, state: { modal: true } }} className={look}>
        {text}
      </NavigationButton>
    );
  }

  const toggle = () => {
    setIsOpen(!isOpen);
    if (isOpen) return;
    const opened = { subject: 'open filter', value: { filterCategory: category }, valueString: category };
    if (oldLabel) trackEvent({ type: 'click', ...opened }, { category: 'Search page', action: 'click', label: oldLabel });
    else reportClick(opened);
  };
  const close: OnFilterClose = (source, callback) => {
    const valueString = oldLabel ? `${category} via ${source}` : category;
    reportClick({ subject: 'close filter', value: { source, filterCategory: category }, valueString });
    flushSync(() => setIsOpen(false));
    callback?.();
  };
  return (
    <div className={styles.Place}>
      <button type="button" aria-expanded={isOpen} className={look} onClick={toggle}>
        {text}
      </button>
      {isOpen && <Suspense fallback={null}>{children(close)}</Suspense>}
    </div>
  );
}
