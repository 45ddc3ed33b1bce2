/*
 * Covers the stretches of a day that the host's weekly hours leave closed with buttons, and opens
 * a modal once one is pressed. closedStretches makes the stretches from the weekly blocks and the
 * date, and the two hour constants turn them into pixels. One flag beside the buttons decides
 * whether the modal stands, so all stretches share it.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostingHoursBlock } from 'core/records/portfolio';
import { closedStretches } from 'modules/agenda/hosting-hours';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Modal, ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import styles from './DayColumn.module.css';
import { HOUR_HEIGHT, HOUR_LINE } from './hour-height';

const track = (label: string) => Analytics.track('Host agenda', 'Click', label);

/** The hours outside the host's weekly ones. A press on them offers to change those. */
export function ClosedHours({ date, hostingHours }: { date: Date; hostingHours: readonly HostingHoursBlock[] }) {
  const { t } = useTranslation();
  const [isAsking, setIsAsking] = useState(false);
  const open = () => {
    track('Hosting hours in agenda');
    setIsAsking(true);
  };
  // Offset and size count in hours: a stretch at 2 with a size of 3 begins at 8 + 2 * 90 = 188
  // pixels and is 270 high. HOUR_LINE moves the top only, as the line of an hour lies that far
  // below its row.
  return (
    <>
      {closedStretches(hostingHours, date).map(({ start: from, end: to, topOffset, size }) => (
        <button
          key={from}
          type="button"
          className={styles.Closed}
          style={{ top: HOUR_LINE + topOffset * HOUR_HEIGHT, height: size * HOUR_HEIGHT }}
          aria-label={t('HostAgenda.HostingHours.closed', { from, to })}
          onClick={open}
        />
      ))}
      {isAsking && <HostingHoursModal onClose={() => setIsAsking(false)} />}
    </>
  );
}

function HostingHoursModal({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  // Both the modal's own closing and the button that declines come through here, so either is
  // tracked before the owner takes the modal away.
  const close = () => {
    track('Close hosting hours');
    onClose();
  };
  return (
    <Modal show hideClose onClose={close}>
      <ModalBody className={styles.ModalBody}>
        <h2>{t('HostAgenda.HostingHours.title')}</h2>
        <p>{t('HostAgenda.HostingHours.text')}</p>
      </ModalBody>
      <ModalFooter className={styles.ModalFooter}>
        <Button type="button" invertedBorder fullWidth onClick={close}>
          {t('HostAgenda.HostingHours.neverMind')}
        </Button>
        <LinkButton to="/host/profile/hosting-hours/" state={{ origin: 'agenda' }} onClick={() => track('Update hosting hours')}>
          {t('HostAgenda.HostingHours.update')}
        </LinkButton>
      </ModalFooter>
    </Modal>
  );
}
