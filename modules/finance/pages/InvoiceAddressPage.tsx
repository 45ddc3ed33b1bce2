/*
 * Sets the invoice address form under its introduction in a host side panel. The page keeps no
 * state and gives the form no props, so the address itself is handled by the form.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { FormIntro } from 'modules/profile/components/frame/FormIntro';
import { HostSidePanelLayout } from 'modules/profile/components/frame/HostSidePanelLayout';
import { InvoiceAddressForm } from '../components/InvoiceAddressForm';

export default function InvoiceAddressPage() {
  const { t } = useTranslation();
  return (
    <HostSidePanelLayout noHelp title={t('HostFinance.Address.title')} onGoBack={() => browserHistory.goBack('/host/finance/')}>
      <FormIntro title={t('HostFinance.Address.information')} whatFor={false} />
      <InvoiceAddressForm />
    </HostSidePanelLayout>
  );
}
