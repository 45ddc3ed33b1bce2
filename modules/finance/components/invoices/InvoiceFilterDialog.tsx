/*
 * Gives the filters a common frame: a dialog bound to an address under the invoices page, and the
 * body and footer that go into it. What a filter does on reset or apply is passed in, and both
 * buttons then leave the dialog.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { INVOICES_PATH } from 'modules/finance/finance-paths';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Button } from 'modules/ui/components/buttons/Button';
import { ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import styles from './InvoiceFilterDialog.module.css';

interface Props {
  /** The end of the dialog's address. */
  path: string;
  title: string;
  children: ReactNode;
}

/** One filter. A choice is in force at once, so that the list behind follows it. */
export function InvoiceFilterDialog({ path, title, children }: Props) {
  // Only the size depends on this. The address is the same on a phone.
  const isMobile = useIsMobile();
  return (
    <PathDialog page={INVOICES_PATH} path={path} fullscreen={isMobile} aria-label={title}>
      <ModalHeader hasBorder>
        <h2 className={styles.Title}>{title}</h2>
      </ModalHeader>
      {children}
    </PathDialog>
  );
}

interface ChoiceProps {
  /**
   * Has to put the former choice back itself, as the frame knows nothing of the filter's value.
   */
  onReset: () => void;
  onApply: () => void;
  children: ReactNode;
}

/** What a filter offers, with the ways to leave it. */
export function InvoiceFilterChoice({ onReset, onApply, children }: ChoiceProps) {
  const { t } = useTranslation();
  // Makes a click handler that does the filter's own work first and goes back afterwards. Leaving
  // the dialog in another way calls neither callback from here, so the choice made last stays.
  const leaveAfter = (work: () => void) => () => {
    work();
    browserHistory.goBack(INVOICES_PATH);
  };
  return (
    <>
      <ModalBody>{children}</ModalBody>
      <ModalFooter className={styles.Footer}>
        <Button plain onClick={leaveAfter(onReset)}>
          {t('HostInvoices.Filters.reset')}
        </Button>
        <Button size="S" onClick={leaveAfter(onApply)}>
          {t('HostInvoices.Filters.apply')}
        </Button>
      </ModalFooter>
    </>
  );
}
