import { useTranslation } from 'core/i18n/use-translation';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { LogInFrame } from 'modules/auth/components/LogInFrame';
import { Page } from 'modules/page/components/Page';
import { OfferForm } from '../components/OfferForm';
import { offerFormRoute } from '../offer-form';

/** Where a host makes an offer to one guest: for a request, of the host's own accord, or in place of one that was sent. */
export default function OfferFormPage() {
  const { t } = useTranslation();
  const { id = '' } = useParams();
  const { base } = offerFormRoute(useLocation().pathname);
  return (
    <ForAccount frame={LogInFrame}>
      {(account) =>
        account.is_host || account.is_admin ? (
          <Page column="none" title={t('PersonalizedOfferForm.Topbar.title')}>
            <OfferForm key={base + id} base={base} id={id} account={account} />
          </Page>
        ) : (
          <Redirect to="/" />
        )
      }
    </ForAccount>
  );
}
