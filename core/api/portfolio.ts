import { address } from 'core/http/address';
import { apiClient, isApiError } from 'core/http/api-client';
import type {
  HostingHoursBlock,
  HostLicense,
  HostLicensePermission,
  PortfolioListName,
  PortfolioLists,
} from 'core/records/portfolio';
import { fillGaps, type Usual } from './fill-gaps';

/** The field in which each list travels, both ways. */
const FIELDS = {
  expertise: 'hostExpertise',
  languages: 'languages',
  'transport-modes': 'transportModes',
  'hosting-hours': 'hostingHours',
  licenses: 'licenses',
} as const satisfies Record<PortfolioListName, string>;

/** Only the address of transport modes has a final slash. */
const listAddress = (hostId: string, name: PortfolioListName) =>
  address`/api/v1/portfolio/host/${hostId}/${name}` + (name === 'transport-modes' ? '/' : '');

const LICENSE_GAPS: Usual<HostLicense> = { permitId: '', expirationDate: null, photos: [] };
/** What the entries of some lists may lack. Times that aren't chosen yet are empty. */
const GAPS: Partial<Record<PortfolioListName, object>> = {
  'hosting-hours': { from: '', to: '' } satisfies Usual<HostingHoursBlock>,
  licenses: LICENSE_GAPS,
};

/** One of the lists that a host keeps about themselves. */
export async function getPortfolioList<Name extends PortfolioListName>(hostId: string, name: Name) {
  const answer = await apiClient(listAddress(hostId, name)).get<Partial<Record<string, PortfolioLists[Name] | null>>>();
  const list: readonly object[] = answer[FIELDS[name]] ?? [];
  const usual = GAPS[name];
  return (usual ? list.map((entry) => fillGaps<object>(entry, usual)) : list) as PortfolioLists[Name];
}

/** Puts a whole list in the place of the last one. Licences are changed one by one instead. */
export const savePortfolioList = <Name extends Exclude<PortfolioListName, 'licenses'>>(
  hostId: string,
  name: Name,
  list: PortfolioLists[Name],
) => apiClient(listAddress(hostId, name)).post({ [FIELDS[name]]: list });

/** What the host types in of a licence. */
export type LicenseDetails = Pick<HostLicense, 'permitId' | 'expirationDate'>;

/** Every change answers with all licences as they then are. There their ids have another name than in the list. */
interface LicensesReply {
  content: { licenses: (Omit<HostLicense, 'licenseId'> & { id: string })[] };
}
const licensesOf = async (answer: Promise<LicensesReply>): Promise<HostLicense[]> =>
  (await answer).content.licenses.map(({ id, ...license }) => fillGaps<HostLicense>({ ...license, licenseId: id }, LICENSE_GAPS));

/** What is gone needn't be removed: an earlier attempt may have done it, and its answer got lost. */
function unlessGone(failure: unknown) {
  if (!isApiError(failure) || failure.status !== 404) throw failure;
}

/** A host's licences to guide, and what they allow. */
export const licenseApi = {
  create: (hostId: string, details: LicenseDetails) =>
    licensesOf(apiClient(address`/api/v1/portfolio/host/${hostId}/license`, { repeat: false }).post<LicensesReply>(details)),
  update: (hostId: string, id: string, details: LicenseDetails) =>
    licensesOf(apiClient(address`/api/v1/portfolio/host/${hostId}/license/${id}`).put<LicensesReply>(details)),
  /** A licence goes after its photos. */
  async remove(hostId: string, id: string) {
    const license = address`/api/v1/portfolio/host/${hostId}/license/${id}`;
    await apiClient(`${license}/photos`).delete().catch(unlessGone);
    await apiClient(license).delete().catch(unlessGone);
  },
  addPhoto: (hostId: string, id: string, url: string) =>
    licensesOf(
      apiClient(address`/api/v1/portfolio/host/${hostId}/license/${id}/photo`, { repeat: false }).post<LicensesReply>({ url }),
    ),
  removePhoto: (hostId: string, id: string, photoId: string) =>
    licensesOf(apiClient(address`/api/v1/portfolio/host/${hostId}/license/${id}/photo/${photoId}`).delete<LicensesReply>()),
  /** All those of one licence. */
  removePhotos: (hostId: string, id: string) =>
    licensesOf(apiClient(address`/api/v1/portfolio/host/${hostId}/license/${id}/photos`).delete<LicensesReply>()),
  /** All licences, with what they allow. */
  removeAll: (hostId: string) => apiClient(address`/api/v1/portfolio/host/${hostId}/licenses`).delete(),

  async getPermissions(hostId: string) {
    const answer = await apiClient(address`/api/v1/portfolio/host/${hostId}/license/permissions`).get<{
      permissions?: HostLicensePermission[] | null;
    }>();
    return answer.permissions ?? [];
  },
  async savePermissions(hostId: string, permissions: readonly HostLicensePermission[]) {
    const answer = await apiClient(address`/api/v1/portfolio/host/${hostId}/license/permissions`).post<{
      content: { licensePermissions: HostLicensePermission[] };
    }>({ permissions });
    return answer.content.licensePermissions;
  },
};
