/*
 * Shows either the host's licences or the question whether they have one, with three dialogs
 * beside it. Which of the two appears depends on hasLicense: the host's last answer counts first,
 * and without one, whether the stored list has entries. Saying yes therefore switches the view
 * before any licence is stored.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Loaded } from 'modules/page/components/Loaded';
import { HostSidePanelLayout } from '../components/frame/HostSidePanelLayout';
import { HasLicenseQuestion } from '../components/licenses/HasLicenseQuestion';
import { LicensePermissionsModal } from '../components/licenses/LicensePermissionsModal';
import { ManageLicenseInformation } from '../components/licenses/ManageLicenseInformation';
import { ManageLicenseModal } from '../components/licenses/ManageLicenseModal';
import { RemoveLicensesModal } from '../components/licenses/RemoveLicensesModal';
import { LICENSE_CATEGORY, useLicenses } from '../use-licenses';

function goBack() {
  Analytics.track(LICENSE_CATEGORY, 'Back button', 'Go back');
  browserHistory.goBack('/host/profile/');
}

export default function LicensePage() {
  const { t } = useTranslation();
  // Called once for the whole page: the answer and hasAdded are local state of this hook, so a
  // dialog that called it itself would not see them change here.
  const licenses = useLicenses();
  return (
    <HostSidePanelLayout title={t('HostProfile.Licenses.title')} onGoBack={goBack}>
      <Loaded from={licenses.licenses}>
        {() => (
          <>
            {licenses.hasLicense ? <ManageLicenseInformation {...licenses} /> : <HasLicenseQuestion onYes={licenses.sayYes} />}
            <ManageLicenseModal licenses={licenses} />
            <LicensePermissionsModal {...licenses} />
            <RemoveLicensesModal {...licenses} />
          </>
        )}
      </Loaded>
    </HostSidePanelLayout>
  );
}
