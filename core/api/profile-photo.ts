import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';

interface SignedUpload {
  /** Takes the picture. */
  signed_request: string;
  /** Where it then is. */
  url: string;
}

async function accepted(request: Promise<Response>) {
  const response = await request;
  if (!response.ok) throw new Error(`Upload refused: ${response.status}`);
  return response;
}

/**
 * Brings a picture to the storage service, at an address that the backend hands out, and gives back where it is. The cookie
 * alone tells the backend who asks; the storage service gets to see neither.
 */
const uploadBy = (signingAddress: string) => async (file: File) => {
  const question = withQueryValues(signingAddress, { s3_object_type: file.type, s3_object_name: file.name });
  const headers = { 'Content-Type': 'text/plain;charset=x-user-defined' };
  const signing = await accepted(fetch(question, { credentials: 'include', headers }));
  const { signed_request, url } = (await signing.json()) as Partial<SignedUpload>;
  if (!signed_request || !url) throw new Error('No place for the picture');
  await accepted(
    fetch(signed_request, { method: 'PUT', body: file, credentials: 'omit', headers: { 'Content-Type': file.type } }),
  );
  return url;
};

export const uploadProfilePhoto = uploadBy(address`/api/v1/host/photo/signfors3`);
export const uploadLicensePhoto = uploadBy(address`/api/v1/photo/signfors3/license`);

/** Makes an uploaded picture the photo of the account, and gives back where that is. */
export const keepProfilePhoto = async (url: string) =>
  (await apiClient(withQueryValues(address`/api/v1/photo/url/profile`, { url })).get<{ url: string }>()).url;
