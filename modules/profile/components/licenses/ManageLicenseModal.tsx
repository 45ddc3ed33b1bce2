import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { confirmLeaving } from 'core/navigation/confirm-leaving';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useAskBeforeLeaving } from 'core/navigation/use-ask-before-leaving';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import type { Licenses } from 'modules/profile/use-licenses';
import { PathDialog } from 'modules/page/components/PathDialog';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { LICENSE_PAGE } from './license-page';
import { LicenseForm } from './LicenseForm';

interface Props {
  /** Nothing for a new licence. */
  id?: string;
  licenses: Licenses;
  onChanged: (isChanged: boolean) => void;
}

/** The form of a licence. One that has just been deleted stays there until the dialog has closed. */
function NamedLicense({ id, licenses, onChanged }: Props) {
  const stored = licenses.licenses.data?.find(({ licenseId }) => licenseId === id);
  const [atFirst] = useState(stored);
  const license = stored ?? atFirst;
  if (id && !license) return <Redirect to={LICENSE_PAGE} />;
  return <LicenseForm license={license} licenses={licenses} onChanged={onChanged} />;
}

/** A new licence, or the one that the address names. */
export function ManageLicenseModal({ licenses }: { licenses: Licenses }) {
  const isMobile = useIsMobile();
  const [isChanged, setIsChanged] = useState(false);

  function close() {
    Analytics.track('Manage license modal', 'Back button', isChanged ? 'Unsaved modal' : 'Go back');
    if (isChanged && !confirmLeaving()) return;
    if (isChanged) licenses.licenses.retry(); // a licence may be there although saving it failed
    browserHistory.goBack(LICENSE_PAGE);
  }
  useAskBeforeLeaving(isChanged, close);
  useUnloadQuestion(isChanged);
  return (
    <PathDialog page={LICENSE_PAGE} path="manage-license/:id?" fullscreen={isMobile} onClose={close}>
      {({ id }) => (
        <ModalBody>
          <NamedLicense key={id ?? 'new'} id={id} licenses={licenses} onChanged={setIsChanged} />
        </ModalBody>
      )}
    </PathDialog>
  );
}
