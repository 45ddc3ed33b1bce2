import deepEqual from 'fast-deep-equal';
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { getPortfolioList, licenseApi, type LicenseDetails } from 'core/api/portfolio';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { HostLicense, HostLicensePermission } from 'core/records/portfolio';
import { logRequest } from 'core/store/log-dispatch';
import { keyOfPermission } from './license-permissions';
import { portfolioList } from './portfolio-list';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';
import { withChanges } from './with-changes';

export const LICENSE_CATEGORY = 'License form';
type Permissions = readonly HostLicensePermission[];
const trackDialog = (label: string) => Analytics.track(LICENSE_CATEGORY, 'Add license modal', label);

/** What a form has changed of a licence's photos, told by their addresses, and isn't stored yet. */
export const unsavedPhotos = ({ photos }: HostLicense, urls: readonly string[], before: readonly (readonly string[])[]) => ({
  added: urls.filter((url) => !before.every((known) => known.includes(url)) && !photos.some((photo) => photo.url === url)),
  removed: photos.filter(({ url }) => before.some((known) => known.includes(url)) && !urls.includes(url)),
});

const licensePermissions = question((hostId: string) => logRequest('GET_PERMISSIONS', () => licenseApi.getPermissions(hostId)));

/** A host's licences to guide, and all that can be done to them. A change that fails rejects and leaves them as they were. */
export function useLicenses() {
  const { id: hostId } = useOwnAccount();
  const licenses = useLoad(portfolioList(hostId, 'licenses'), { fresh: true });
  const permissions = useLoad(licensePermissions(hostId), { fresh: true });
  /** What the host said last, which holds whatever is stored. */
  const [answer, setAnswer] = useState<boolean>();
  const [hasAdded, setHasAdded] = useState(false);

  const keep = (list: HostLicense[]) => {
    portfolioList(hostId, 'licenses').hold(list);
    return list;
  };
  /** What wasn't there when the list was last read. Another device may have added something too: the number tells them apart. */
  const addedIn = (list: readonly HostLicense[]) =>
    list.filter(({ licenseId }) => !licenses.data?.some((known) => known.licenseId === licenseId));
  /** All permissions are replaced at once: by those that stand there now, with what was changed in the form. */
  const changedPermissions = (now: Permissions, before: readonly Permissions[], after: Permissions) =>
    withChanges(now, before, after, keyOfPermission);
  const change = async (name: string, send: () => Promise<HostLicense[]>) => keep(await logRequest(name, send));

  return {
    licenses,
    permissions,
    hasLicense: answer ?? !!licenses.data?.length,
    sayYes: () => setAnswer(true),
    /** A new licence was saved, and its form has gone. */
    hasAdded,
    sayAdded: () => setHasAdded(true),

    /**
     * The licence as it is now, whose last change may have been made although its answer got lost. A new one goes by the numbers
     * that it has been sent with.
     */
    async find(license: HostLicense | undefined, sent: readonly LicenseDetails[]) {
      const list = await getPortfolioList(hostId, 'licenses');
      const added = addedIn(list);
      keep(list);
      if (!license) return added.findLast(({ permitId }) => sent.some((details) => details.permitId === permitId));
      return list.find(({ licenseId }) => licenseId === license.licenseId);
    },
    /** Gives back the licence as it is now. */
    async saveDetails(license: HostLicense | undefined, details: LicenseDetails) {
      const list = await change('SET_LICENSE', () =>
        license ? licenseApi.update(hostId, license.licenseId, details) : licenseApi.create(hostId, details),
      );
      setAnswer(true);
      trackDialog(license ? 'Save license' : 'Save new license');
      if (license) return list.find(({ licenseId }) => licenseId === license.licenseId);
      const added = addedIn(list);
      return added.findLast(({ permitId }) => permitId === details.permitId) ?? added.at(-1);
    },
    /** Changes the photos of a licence as its form did, one after the other: each answer has all so far. */
    async savePhotos(license: HostLicense, urls: readonly string[], before: readonly (readonly string[])[]) {
      const { licenseId: id, photos } = license;
      const { added, removed } = unsavedPhotos(license, urls, before);
      if (urls.length === 0 && removed.length > 0 && removed.length === photos.length) {
        await change('DELETE_LICENSE_IMAGES', () => licenseApi.removePhotos(hostId, id));
        return;
      }
      for (const url of added) {
        await change('ADD_LICENSE_IMAGES', () => licenseApi.addPhoto(hostId, id, url));
      }
      for (const photo of removed) {
        await change('DELETE_LICENSE_IMAGES', () => licenseApi.removePhoto(hostId, id, photo.id));
      }
    },
    async remove({ licenseId }: HostLicense) {
      await logRequest('DELETE_LICENSE', () => licenseApi.remove(hostId, licenseId));
      setAnswer(true);
      keep((licenses.data ?? []).filter((kept) => kept.licenseId !== licenseId));
      trackDialog('Delete license');
    },
    async removeAll() {
      await logRequest('REMOVE_LICENSES', () => licenseApi.removeAll(hostId));
      Analytics.track(LICENSE_CATEGORY, 'Remove licenses', 'Removed licenses');
      keep([]);
      licensePermissions(hostId).hold([]);
      setAnswer(false);
    },
    async savePermissions(permissions: Permissions, before: readonly Permissions[]) {
      const now = changedPermissions(await licenseApi.getPermissions(hostId), before, permissions);
      const chosen = now.map(({ type, details }) => (type === 'Other' ? { type, details } : { type }));
      const stored = await logRequest('SET_PERMISSIONS', () => licenseApi.savePermissions(hostId, chosen));
      trackSaved(LICENSE_CATEGORY, hostId, 'Save permissions');
      licensePermissions(hostId).hold(stored);
    },
    async havePermissionsArrived(permissions: Permissions, before: readonly Permissions[]) {
      const now = await licenseApi.getPermissions(hostId);
      licensePermissions(hostId).hold(now);
      return deepEqual(changedPermissions(now, before, permissions), now);
    },
  };
}
export type Licenses = ReturnType<typeof useLicenses>;
