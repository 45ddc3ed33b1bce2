/*
 * Builds the translation key from the type, so each type needs a text under
 * HostProfile.Permissions. GuideOutdoorActivities alone gets examples added after a space.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { LICENSE_PERMISSION_OPTIONS } from 'modules/profile/license-permissions';

/** Something that licences allow, with examples where they help. */
export function PermissionName({ type }: Pick<(typeof LICENSE_PERMISSION_OPTIONS)[number], 'type'>) {
  const { t } = useTranslation();
  return (
    <>
      {t(`HostProfile.Permissions.${type}`)}
      {type === 'GuideOutdoorActivities' && ` ${t('HostProfile.Permissions.outdoorExamples')}`}
    </>
  );
}
