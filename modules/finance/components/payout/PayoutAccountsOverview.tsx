/*
 * Lists the stored payout accounts, each as a link to its own page, or explains where to look when
 * there are none. The button for adding an account stands below in both cases. Nothing is changed
 * here: the rows only lead to addresses below `PAYOUT_PATH`, where the account form takes over.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutAccount } from 'core/records/payout';
import { hostSettings } from 'core/settings/hosts';
import { PAYOUT_PATH } from 'modules/finance/finance-paths';
import { usePayoutAccounts } from 'modules/finance/use-payouts';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './PayoutAccountsOverview.module.css';
import { PayoutFieldList } from './PayoutFieldList';

/** All accounts to which a host's money can go. */
export function PayoutAccountsOverview() {
  const { t } = useTranslation();
  const title = t('HostPayoutForm.Overview.title');
  return (
    <Page title={title} heading={title} column="narrow">
      <Loaded from={usePayoutAccounts()}>
        {(accounts) => (
          <>
            {accounts.length === 0 ? (
              <NoAccounts />
            ) : (
              <ul className={styles.Accounts}>
                {accounts.map((account) => (
                  <AccountRow key={account.id} {...account} />
                ))}
              </ul>
            )}
            <LinkButton invertedBorder to={`${PAYOUT_PATH}new-method/`}>
              {t('HostPayoutForm.Overview.addNew')}
            </LinkButton>
          </>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The id becomes one segment of the address, so 42 leads to `/host/payout/42/`. Encoding keeps a
 * slash or a question mark in an id from changing the path.
 */
function AccountRow({ id, isPreferred, details }: PayoutAccount) {
  const { t } = useTranslation();
  // Method and country make up the name of the row and are left out of `fields`, or they would be
  // repeated in the list below it. Of the remaining fields, `PayoutFieldList` drops the empty ones
  // and draws nothing if none is filled in.
  const { type, billingCountry, ...fields } = details;
  return (
    <li>
      <Link to={`${PAYOUT_PATH}${encodeURIComponent(id)}/`} className={styles.Account}>
        <span className={styles.Name}>
          {t('HostPayoutForm.Overview.methodInCountry', {
            method: t(`HostPayoutForm.Method.${type}`),
            country: billingCountry,
          })}
          {isPreferred && (
            <span role="img" aria-label={t('HostPayoutForm.Overview.preferred')} className={styles.Preferred}>
              <CheckmarkIcon width={12} height={9} />
            </span>
          )}
        </span>
        <PayoutFieldList fields={fields} />
        <ChevronIcon width={8} height={14} className={styles.Chevron} />
      </Link>
    </li>
  );
}

/** Hosts of the first hour have their bank details in their profile on the old site. */
function NoAccounts() {
  const { t, rich } = useTranslation();
  // Both links in the text go to the same profile page; only their wording differs.
  const link = (text: string) => (
    <ExternalLink elementType="a" url={`${hostSettings.profileSite}/profile`}>
      {text}
    </ExternalLink>
  );
  // `rich` is given elements for the named places in the translated sentence, so each language can
  // put the links where its grammar needs them.
  return (
    <p className={styles.NoAccounts}>
      {rich('HostPayoutForm.Overview.empty', {
        profile: link(t('HostPayoutForm.Overview.yourProfile')),
        paymentDetails: link(t('HostPayoutForm.Overview.yourPaymentDetails')),
      })}
    </p>
  );
}
