/*
 * Shows the general advice on making offers until it has been closed once. A stored mark remembers
 * that, and local state hides the modal at once.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { storageCache } from 'core/browser/storage-cache';
import { BriefIcon } from 'modules/icons/components/BriefIcon';
import { CalculatorIcon } from 'modules/icons/components/CalculatorIcon';
import { PencilIcon } from 'modules/icons/components/PencilIcon';
import { OfferHelpModal } from './OfferHelp';

const SEEN = 'PO-HelpModal';

/** Greets a host who makes the first offer on this device. */
export function FirstVisitHelp() {
  // Read once, when the component mounts; null means that no mark was stored.
  const [isShown, setIsShown] = useState(() => storageCache.get(SEEN) === null);

  function close() {
    // Stored on closing and not on showing, so leaving early brings the greeting back.
    storageCache.set(SEEN, true);
    Analytics.track('Personalized offer help modal', 'Click', 'Close');
    setIsShown(false);
  }

  return (
    <OfferHelpModal
      show={isShown}
      onClose={close}
      topic="HelpModal"
      icons={[<BriefIcon key="start" />, <PencilIcon key="edit" />, <CalculatorIcon key="price" />]}
    />
  );
}
