import { serviceSettings } from 'core/settings/services';

/** Sends an address to the form of the service that mails our news. Rejects when it isn't taken. */
export async function subscribeToNews(email: string) {
  const body = new FormData();
  body.set('email', email);
  const answer = await fetch(serviceSettings.newsForm, { method: 'POST', mode: 'cors', body });
  if (!answer.ok) throw new Error(`The news service answered with ${answer.status}`);
}
