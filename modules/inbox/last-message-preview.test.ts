/*
 * Checks which line stands for a conversation, using the real English texts, so a changed wording
 * in the resource file shows up here as well.
 */
import { expect, test } from 'vitest';
import type { InboxMessage } from 'core/records/message';
import english from 'resources/en.i18n.json';
import { lastMessagePreview } from './last-message-preview';

const giulia = { id: 'giulia', firstName: 'Giulia' };
/**
 * Puts the values in place of names in braces, as far as the preview needs it from a translator.
 */
const t = (key: keyof typeof english, values: Record<string, string> = {}) =>
  english[key].replace(/\{(\w+)\}/g, (_, name: string) => values[name]!);

// The order counts: a draft wins even without a message, a body wins over a title, and a title
// over the kind of change.
test.each<[string, Partial<InboxMessage> | undefined, string?]>([
  ['Draft: Dear', { body: 'Hello' }, 'Dear'],
  ['Draft: Dear', undefined, 'Dear'],
  ['', undefined],
  ['Hello', { body: 'Hello', title: 'News' }],
  ['News', { body: '', title: 'News', change: 'CHANGEDATETIMEREQUEST' }],
  ['Request to reschedule', { change: 'CHANGEDATETIMEREQUEST' }],
  ['Giulia shared a profile', { type: 'SharedProfile', from: 'giulia' }],
  ['You shared a location', { type: 'SharedLocation', from: 'emma' }],
  ['Personalized offer requested', { type: 'NewCustomTripRequestClean' }],
  ['', { type: 'ListedTripNotification' }],
])('a contact’s last words are “%s”', (words, message, draft) => {
  expect(lastMessagePreview(t, message as InboxMessage | undefined, giulia, draft)).toBe(words);
});
