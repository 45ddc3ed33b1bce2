/*
 * Lets a host tick what the licences allow and save the choice as a whole. The dialog waits for
 * the stored permissions, then mounts a form that works on its own copy of the list and hands it
 * to savePermissions when it is sent. The form reports upwards whether it has unsaved changes, and
 * the dialog uses that one flag for closing, for leaving by navigation and for unloading the page.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { confirmLeaving } from 'core/navigation/confirm-leaving';
import { browserHistory } from 'core/navigation/history';
import { useAskBeforeLeaving } from 'core/navigation/use-ask-before-leaving';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import type { HostLicensePermission } from 'core/records/portfolio';
import { keyOfPermission, LICENSE_PERMISSION_OPTIONS, ownPermissions } from 'modules/profile/license-permissions';
import { LICENSE_CATEGORY, type Licenses } from 'modules/profile/use-licenses';
import { Loaded } from 'modules/page/components/Loaded';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { AddOwnOption } from '../choices/AddOwnOption';
import { ProfileSavedMessage } from '../frame/ProfileSavedMessage';
import { WarningMessage } from '../frame/WarningMessage';
import { LICENSE_PAGE } from './license-page';
import styles from './LicensePermissionsModal.module.css';
import { PermissionName } from './PermissionName';
import { useReportUnsaved } from './use-report-unsaved';

/**
 * Earlier form values come as a list of whole value objects; this reduces each of them to its
 * permissions, the shape that the two functions from Licenses work with.
 */
const permissionsOf = (values: { permissions: HostLicensePermission[] }) => values.permissions;

type Changes = Pick<Licenses, 'savePermissions' | 'havePermissionsArrived'>;

interface FormProps extends Changes {
  stored: HostLicensePermission[];
  /**
   * Must keep its identity between renders, as a state setter does. The effect in useReportUnsaved
   * depends on it and would otherwise run again on each render, reporting false and then the real
   * value.
   */
  onChanged: (isChanged: boolean) => void;
}

function PermissionsForm({ stored, savePermissions, havePermissionsArrived, onChanged }: FormProps) {
  const { t } = useTranslation();
  const form = useForm({
    start: { permissions: stored },
    send: (values, before) => savePermissions(values.permissions, before.map(permissionsOf)),
    // Gets the same two arguments as savePermissions, so both judge the same sent list against the
    // same earlier ones.
    hasArrived: (values, before) => havePermissionsArrived(values.permissions, before.map(permissionsOf)),
  });
  // The current choice, not the stored one. Changes build a new array from it and leave this one
  // as it is.
  const { permissions } = form.values;
  useReportUnsaved(form.isChanged, onChanged);

  /** Takes away all that are the same, or adds the one. */
  function toggle(label: string, permission: HostLicensePermission, isChosen: boolean) {
    // Compared by key because the checkboxes pass permission objects made anew on each render,
    // which would never be identical to those in the list.
    const isSame = (one: HostLicensePermission) => keyOfPermission(one) === keyOfPermission(permission);
    // isChosen is the state before the click, so true means that the permission is being taken
    // away.
    Analytics.track(LICENSE_CATEGORY, isChosen ? 'Remove permission' : 'Add permission', label);
    // An own option that is stored twice is drawn as one checkbox, so unticking it has to remove
    // both: from A, A, B, toggling A leaves B. Removing just one would leave the box ticked.
    form.change({ permissions: isChosen ? permissions.filter((one) => !isSame(one)) : [...permissions, permission] });
  }
  return (
    <form {...form.props} className={styles.Form}>
      {LICENSE_PERMISSION_OPTIONS.map(({ type, label }) => {
        // The type alone decides here, so a listed option counts as chosen however many entries of
        // its type there are.
        const isChosen = permissions.some((permission) => permission.type === type);
        return (
          <Checkbox key={type} value={type} checked={isChosen} onChange={() => toggle(label, { type }, isChosen)}>
            <PermissionName type={type} />
          </Checkbox>
        );
      })}
      {[...new Set(ownPermissions(permissions))].map((details) => (
        <Checkbox
          key={details}
          id={`own ${details}`}
          value={details}
          checked
          onChange={() => toggle(details, { type: 'Other', details }, true)}
        >
          {details}
        </Checkbox>
      ))}
      <AddOwnOption
        text={t('HostProfile.Licenses.addOther')}
        placeholder={t('HostProfile.Licenses.typeHere')}
        onAdd={(details) =>
          ownPermissions(permissions).includes(details) ||
          form.change({ permissions: [...permissions, { type: 'Other', details }] })
        }
      />
      {form.error && <WarningMessage text={t('HostProfile.Licenses.optionsNotSaved')} />}
      {form.isSent && <ProfileSavedMessage />}
      <Button gradient size="S" type="submit" className={styles.Save} disabled={!form.isChanged} isLoading={form.isSending}>
        {t('HostProfile.Frame.save')}
      </Button>
    </form>
  );
}

/** What the host's licences allow, taken together. */
export function LicensePermissionsModal({ permissions, ...changes }: Pick<Licenses, 'permissions'> & Changes) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Kept outside the form because close and the two guards below need it, also while the
  // permissions are still loading and there is no form. Until a form reports otherwise, there is
  // nothing to lose.
  const [isChanged, setIsChanged] = useState(false);

  function close() {
    // Whoever decides to stay ends up here: the dialog remains open, the form keeps its values and
    // no closing is tracked.
    if (isChanged && !confirmLeaving()) return;
    Analytics.track(LICENSE_CATEGORY, 'Permissions modal', isChanged ? 'Unsaved close' : 'Go back');
    browserHistory.goBack(LICENSE_PAGE);
  }
  useAskBeforeLeaving(isChanged, close);
  useUnloadQuestion(isChanged);
  return (
    <PathDialog page={LICENSE_PAGE} path="permissions" fullscreen={isMobile} onClose={close}>
      <ModalBody>
        <h2>{t('HostProfile.Licenses.allows')}</h2>
        <Paragraph className={styles.Text}>{t('HostProfile.Licenses.selectOptions')}</Paragraph>
        <Loaded from={permissions}>
          {(stored) => <PermissionsForm {...changes} stored={stored} onChanged={setIsChanged} />}
        </Loaded>
      </ModalBody>
    </PathDialog>
  );
}
