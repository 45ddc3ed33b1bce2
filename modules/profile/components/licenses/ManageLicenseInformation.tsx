/*
 * Lays out the licence page in three sections: the licences, what they allow, and the way to
 * remove them all. Nothing is edited here; the buttons are links to dialogs that lie over this
 * page, and what those save comes back through the props. The first two sections each swap their
 * list for an empty state that invites the host to add something.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostLicense, HostLicensePermission } from 'core/records/portfolio';
import { hostSettings } from 'core/settings/hosts';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { LICENSE_PERMISSION_OPTIONS, ownPermissions } from 'modules/profile/license-permissions';
import { LICENSE_CATEGORY, type Licenses } from 'modules/profile/use-licenses';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { ProfileSavedMessage } from '../frame/ProfileSavedMessage';
import { toDialog } from './license-page';
import { LicenseEmptyState } from './LicenseEmptyState';
import { LicenseIntro } from './LicenseIntro';
import { LicenseItem } from './LicenseItem';
import styles from './Licenses.module.css';
import { PermissionName } from './PermissionName';

/**
 * Returns a handler instead of tracking at once, so that track('Edit options') can be given to
 * onClick while rendering and counts only when the button is pressed.
 */
const track = (name: string) => () => Analytics.track(LICENSE_CATEGORY, 'Click button', name);

function LicenseList({ licenses }: { licenses: readonly HostLicense[] }) {
  const { t } = useTranslation();
  // The empty state leads to the same manage-license path as the button under a filled list.
  // Without an id in the path, that dialog offers a new licence.
  if (licenses.length === 0) {
    return (
      <LicenseEmptyState
        image={hostSettings.licensePictures.noLicenses}
        title={t('HostProfile.Licenses.none')}
        text={t('HostProfile.Licenses.noneText')}
        caption={t('HostProfile.Licenses.add')}
        name="Add license"
        path="manage-license"
      />
    );
  }
  // Rows are keyed by licence id but numbered by place, from 1. When the first of three licences
  // goes, the others move up and are called 1 and 2.
  return (
    <>
      <ul className={styles.List}>
        {licenses.map((license, at) => (
          <LicenseItem key={license.licenseId} license={license} number={at + 1} />
        ))}
      </ul>
      <LinkButton {...toDialog('manage-license')} size="S" invertedBorder onClick={track('Add another license')}>
        {t('HostProfile.Licenses.addAnother')}
      </LinkButton>
    </>
  );
}

function LicensePermissionsSummary({ permissions }: { permissions: readonly HostLicensePermission[] }) {
  const { t } = useTranslation();
  if (permissions.length === 0) {
    return (
      <LicenseEmptyState
        image={hostSettings.licensePictures.noPermissions}
        title={t('HostProfile.Licenses.noOptions')}
        text={t('HostProfile.Licenses.noOptionsText')}
        caption={t('HostProfile.Licenses.addOptions')}
        name="Add options"
        path="permissions"
      />
    );
  }
  // Goes through the options rather than the stored permissions, which gives a fixed order and
  // names a type once even if it is stored twice. Stored as B, A, B, with A before B in the
  // options, it reads A, B.
  const known = LICENSE_PERMISSION_OPTIONS.filter(({ type }) => permissions.some((permission) => permission.type === type));
  // The host's own texts follow, as they were typed. The array mixes elements with plain strings,
  // and the strings may repeat, so the rows are keyed by place.
  const names = [...known.map((option) => <PermissionName key={option.type} {...option} />), ...ownPermissions(permissions)];
  return (
    <>
      <ul className={styles.Permissions}>
        {names.map((name, at) => (
          <li key={at}>
            <CheckmarkIcon width={14} height={11} /> <span>{name}</span>
          </li>
        ))}
      </ul>
      <LinkButton {...toDialog('permissions')} size="S" invertedBorder onClick={track('Edit options')}>
        {t('HostProfile.Licenses.editOptions')}
      </LinkButton>
    </>
  );
}

type Props = Pick<Licenses, 'licenses' | 'permissions' | 'hasAdded'>;

/** The licences of a host who has some, and what they allow. */
export function ManageLicenseInformation({ licenses, permissions, hasAdded }: Props) {
  // The licences are read straight from their data, with a missing list taken as an empty one,
  // whereas the permissions go through Loaded.
  const { t } = useTranslation();
  return (
    <div className={styles.Sections}>
      <LicenseIntro title={t('HostProfile.Licenses.manage')} />
      <section>
        <h3>{t('HostProfile.Licenses.licenses')}</h3>
        <p>{t('HostProfile.Licenses.licensesText')}</p>
        {hasAdded && <ProfileSavedMessage />}
        <LicenseList licenses={licenses.data ?? []} />
      </section>
      <section>
        <h3>{t('HostProfile.Licenses.allows')}</h3>
        <p>{t('HostProfile.Licenses.allowsText')}</p>
        <Loaded from={permissions}>{(list) => <LicensePermissionsSummary permissions={list} />}</Loaded>
      </section>
      <section>
        <h3>{t('HostProfile.Licenses.saidYes')}</h3>
        <p>{t('HostProfile.Licenses.noMore')}</p>
        <LinkButton
          {...toDialog('remove-licenses')}
          size="S"
          inverted
          className={styles.Remove}
          onClick={track('Remove license(s)')}
        >
          {t('HostProfile.Licenses.remove')}
        </LinkButton>
      </section>
    </div>
  );
}
