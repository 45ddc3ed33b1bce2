import type { Load } from 'core/store/load-entry';
import { Loaded } from 'modules/page/components/Loaded';
import { Modal } from 'modules/ui/components/layers/Modal';
import { TopBar } from 'modules/ui/components/layout/TopBar';

/** Stands in for the choice of a day while the days are on their way, or can't be loaded. */
export const PendingDays = ({ days, close }: { days: Load<object | null>; close: () => void }) => (
  <Modal show fullscreen hideClose onClose={close}>
    <TopBar onBack={close} />
    <Loaded from={days}>{() => null}</Loaded>
  </Modal>
);
