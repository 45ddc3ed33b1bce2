/*
 * Draws two cards in a host side panel, one leading to the payout accounts and one to the
 * invoices. The result of `usePayoutAccounts` steers the first card: a list known to be empty
 * gives a warning with a link to fill it in, and anything else gives the edit link, which stays
 * hidden during a first load. The invoice card depends on neither the status nor the accounts.
 * Both share the frame that `Card` draws.
 */
import type { ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { DocumentIcon } from 'modules/icons/components/DocumentIcon';
import { DollarCircleIcon } from 'modules/icons/components/DollarCircleIcon';
import { HostSidePanelLayout } from 'modules/profile/components/frame/HostSidePanelLayout';
import { WarningMessage } from 'modules/profile/components/frame/WarningMessage';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { INVOICES_PATH, PAYOUT_PATH } from '../finance-paths';
import { usePayoutAccounts } from '../use-payouts';
import styles from './FinanceOverviewPage.module.css';

/**
 * One element serves all three links: React elements are never changed once made, so it can be
 * created outside the render.
 */
const next = <ChevronIcon width={7} height={12} className={styles.Chevron} />;

/** From where hosts get to their payouts and their invoices. */
export default function FinanceOverviewPage() {
  const { t } = useTranslation();
  // While the first load runs, `accounts` is undefined, so the comparison with 0 fails and the
  // edit link is chosen, but hidden. An empty list brings the warning. If loading ends without any
  // accounts, the edit link shows, since only the LOADING status hides it.
  const { status, data: accounts } = usePayoutAccounts();
  return (
    <HostSidePanelLayout noHelp title={t('HostFinance.Overview.title')} onGoBack={() => browserHistory.goBack()}>
      <div className={styles.Cards}>
        <Card icon={<DollarCircleIcon aria-hidden width={24} height={24} />} title={t('HostFinance.Overview.payoutTitle')}>
          {accounts?.length === 0 ? (
            <>
              <WarningMessage text={t('HostFinance.Overview.notUpdated')} />
              <LinkButton invertedBorder size="S" to={PAYOUT_PATH}>
                {t('HostFinance.Overview.updateNow')} {next}
              </LinkButton>
            </>
          ) : (
            // Nobody is told that something is missing, or there, before it is certain.
            <LinkButton
              invertedBorder
              size="S"
              to={PAYOUT_PATH}
              className={styles.Edit}
              hidden={status === LOADING_STATUS.LOADING && !accounts}
            >
              {t('HostFinance.Overview.editPayout')} {next}
            </LinkButton>
          )}
        </Card>
        <Card icon={<DocumentIcon width={24} height={24} />} title={t('HostInvoices.Results.title')}>
          <p>{t('HostFinance.Overview.invoicesText')}</p>
          <LinkButton invertedBorder size="S" to={INVOICES_PATH}>
            {t('HostFinance.Overview.goToInvoices')} {next}
          </LinkButton>
        </Card>
      </div>
    </HostSidePanelLayout>
  );
}

const Card = ({ icon, title, children }: { icon: ReactNode; title: string; children: ReactNode }) => (
  <section className={styles.Card}>
    <h2>
      {icon}
      {title}
    </h2>
    {children}
  </section>
);
