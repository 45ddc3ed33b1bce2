import { address, withQueryValues } from 'core/http/address';

interface SignedUpload {
  /** Takes the picture. */
  signed_request: string;
  /** Where it then is. */
  url: string;
}

async function answerOf(request: Promise<Response>) {
  const response = await request;
  if (!response.ok) throw new Error(`Upload refused: ${response.status}`);
  return response;
}

/**
 * Brings a picture to the storage service, at an address that the backend hands out, and gives back where it is. The cookie
 * alone tells the backend who asks; the storage service gets to see neither.
 */
export async function uploadProfilePhoto(file: File) {
  const question = withQueryValues(address`/api/v1/host/photo/signfors3`, {
    s3_object_type: file.type,
    s3_object_name: file.name,
  });
  const headers = { 'Content-Type': 'text/plain;charset=x-user-defined' };
  const signing = await answerOf(fetch(question, { credentials: 'include', headers }));
  const { signed_request, url } = (await signing.json()) as SignedUpload;
  await answerOf(
    fetch(signed_request, { method: 'PUT', body: file, credentials: 'omit', headers: { 'Content-Type': file.type } }),
  );
  return url;
}
