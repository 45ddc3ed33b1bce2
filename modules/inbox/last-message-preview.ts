/*
 * Boils a conversation down to one line of text. The function takes the first thing that has
 * something to say: a draft, the message's own words, a request to reschedule, a request for an
 * offer, something shared. The hook binds it to the current translator, while tests can pass in
 * one of their own.
 */
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import type { InboxMessage } from 'core/records/message';

type Text = (key: TextKey, params?: Record<string, string>) => string;

/** What has been shared, by the other one and by the reader. */
const SHARED: Partial<Record<NonNullable<InboxMessage['type']>, readonly [TextKey, TextKey]>> = {
  SharedExperience: ['Inbox.Contacts.sharedExperience', 'Inbox.Contacts.youSharedExperience'],
  SharedLocation: ['Inbox.Contacts.sharedLocation', 'Inbox.Contacts.youSharedLocation'],
  SharedProfile: ['Inbox.Contacts.sharedProfile', 'Inbox.Contacts.youSharedProfile'],
};

/** The last message of a conversation in one line, as the list of contacts shows it. */
export function lastMessagePreview(
  t: Text,
  message: InboxMessage | undefined,
  contact: { id: string; firstName: string },
  draft = '',
): string {
  // An empty draft counts as none, so a field that was cleared brings the last message back.
  if (draft) return t('Inbox.Contacts.draft', { text: draft });
  if (!message) return '';
  const { body, title, change, type, from } = message;
  if (body || title) return body || title || '';
  if (change === 'CHANGEDATETIMEREQUEST') return t('Inbox.Contacts.requestToReschedule');
  if (type === 'NewCustomTripRequestClean' || type === 'NewCustomTripRequestFromExperience') {
    return t('Inbox.Contacts.offerRequested');
  }
  // Kinds without an entry end in an empty line rather than in a wrong text.
  const shared = type && SHARED[type];
  if (!shared) return '';
  // Whoever is not the contact counts as the reader, so the second text needs no name.
  return from === contact.id ? t(shared[0], { name: contact.firstName }) : t(shared[1]);
}

export function useLastMessagePreview() {
  const { t } = useTranslation();
  // The function is a new one at each call of the hook, which matters where it would serve as a
  // dependency.
  return (...of: [InboxMessage | undefined, { id: string; firstName: string }, string?]) => lastMessagePreview(t, ...of);
}
