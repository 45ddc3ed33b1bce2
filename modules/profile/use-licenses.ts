import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { getPortfolioList, licenseApi, type LicenseDetails } from 'core/api/portfolio';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { HostLicense, HostLicensePermission } from 'core/records/portfolio';
import { logRequest } from 'core/store/log-dispatch';
import { portfolioList } from './portfolio-list';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';
import { withChanges } from './with-changes';

export const LICENSE_CATEGORY = 'License form';
const trackDialog = (label: string) => Analytics.track(LICENSE_CATEGORY, 'Add license modal', label);

const licensePermissions = question('license permissions', (hostId: string) =>
  logRequest('GET_PERMISSIONS', () => licenseApi.getPermissions(hostId)),
);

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
  /** The licence that wasn't there when the list was last read. Another device may have added one too: the number tells them apart. */
  function addedIn(list: readonly HostLicense[], { permitId }: LicenseDetails) {
    const added = list.filter(({ licenseId }) => !licenses.data?.some((known) => known.licenseId === licenseId));
    return added.findLast((license) => license.permitId === permitId) ?? added.at(-1);
  }
  const change = async (name: string, send: () => Promise<HostLicense[]>) => keep(await logRequest(name, send));

  return {
    licenses,
    permissions,
    hasLicense: answer ?? !!licenses.data?.length,
    sayYes: () => setAnswer(true),
    /** A new licence was saved, and its form has gone. */
    hasAdded,
    sayAdded: () => setHasAdded(true),

    findAdded: async (details: LicenseDetails) => addedIn(await getPortfolioList(hostId, 'licenses'), details),
    /** Gives back the licence as it is now. */
    async saveDetails(license: HostLicense | undefined, details: LicenseDetails) {
      const list = await change('SET_LICENSE', () =>
        license ? licenseApi.update(hostId, license.licenseId, details) : licenseApi.create(hostId, details),
      );
      setAnswer(true);
      trackDialog(license ? 'Save license' : 'Save new license');
      return license ? list.find(({ licenseId }) => licenseId === license.licenseId) : addedIn(list, details);
    },
    /** Changes the photos of a licence as its form did, one after the other: each answer has all so far. */
    async savePhotos({ licenseId: id, photos }: HostLicense, urls: readonly string[], before: readonly string[]) {
      const removed = photos.filter(({ url }) => before.includes(url) && !urls.includes(url));
      if (urls.length === 0 && removed.length > 0 && removed.length === photos.length) {
        await change('DELETE_LICENSE_IMAGES', () => licenseApi.removePhotos(hostId, id));
        return;
      }
      for (const url of urls.filter((one) => !before.includes(one) && !photos.some((photo) => photo.url === one))) {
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
    /** All of them are replaced, by those that stand there now with what was changed in the form. */
    async savePermissions(permissions: readonly HostLicensePermission[], before: readonly HostLicensePermission[]) {
      const now = await licenseApi.getPermissions(hostId);
      const chosen = withChanges(now, before, permissions, ({ type, details = '' }) => `${type} ${details}`).map(
        ({ type, details }) => (type === 'Other' ? { type, details } : { type }),
      );
      const stored = await logRequest('SET_PERMISSIONS', () => licenseApi.savePermissions(hostId, chosen));
      trackSaved(LICENSE_CATEGORY, hostId, 'Save permissions');
      licensePermissions(hostId).hold(stored);
    },
  };
}
export type Licenses = ReturnType<typeof useLicenses>;
