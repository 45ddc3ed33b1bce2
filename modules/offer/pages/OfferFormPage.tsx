import { useTranslation } from 'core/i18n/use-translation';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import { LoginRequired } from 'modules/auth/components/LoginRequired';
import { useAccount } from 'modules/auth/use-account';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { OfferForm } from '../components/OfferForm';
import { offerFormRoute } from '../offer-form';

/** Where a host makes an offer to one guest: for a request, of the host's own accord, or in place of one that was sent. */
export default function OfferFormPage() {
  const { t } = useTranslation();
  const { id = '' } = useParams();
  const { base } = offerFormRoute(useLocation().pathname);
  const { account, loading } = useAccount();
  if (!account) return loading ? <PageLoading /> : <LoginRequired />;
  if (!account.is_host && !account.is_admin) return <Redirect to="/" />;
  return (
    <Page column="none" title={t('PersonalizedOfferForm.Topbar.title')}>
      <OfferForm key={base + id} base={base} id={id} account={account} />
    </Page>
  );
}
