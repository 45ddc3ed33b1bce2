import { LOADING_STATUS } from 'core/constants/loading-status';
import type { InboxMessage } from 'core/records/message';
import type { LoadEntry } from 'core/store/load-entry';
import { MINUTE } from './has-arrived';
import type { InboxAction } from './inbox-action';

export type MessageKind =
  | 'ChatMessage'
  | 'SharedProfile'
  | 'SharedExperience'
  | 'SharedLocation'
  | 'ReviewUpdate'
  | 'BookingUpdate'
  | 'PersonalizedOfferRequest'
  | 'RescheduleRequest'
  | 'Unknown';

/** An entry of a conversation. */
export interface ClassifiedMessage {
  type: MessageKind;
  message: InboxMessage;
  /** Written here and on its way. */
  isSending?: boolean;
  /** Why it couldn't be sent. It stays until somebody sends it again. */
  error?: unknown;
  /** The id under which it stood here before the backend gave it one. */
  tempId?: string;
}

/** Its entries, newest first. */
export interface ConversationState extends LoadEntry<readonly ClassifiedMessage[]> {
  /** How many the backend holds. */
  total: number;
}

const { INITIAL, LOADING, LOADED, FAILED } = LOADING_STATUS;
export const EMPTY_CONVERSATION: ConversationState = { status: INITIAL, data: [], total: 0 };

/** Conversations by the account id of the other one. */
export type Conversations = Readonly<Record<string, ConversationState>>;

const KIND_OF_TYPE: Partial<Record<NonNullable<InboxMessage['type']>, MessageKind>> = {
  ListedTripNotification: 'BookingUpdate',
  TripChangeNotification: 'BookingUpdate',
  CustomTripNotification: 'BookingUpdate',
  NewCustomTripRequestClean: 'PersonalizedOfferRequest',
  NewCustomTripRequestFromExperience: 'PersonalizedOfferRequest',
};

function kindOf(message: InboxMessage): MessageKind {
  const { type, review_id, change } = message;
  if (type === 'SharedProfile' || type === 'SharedExperience' || type === 'SharedLocation') return type;
  if ('isCensored' in message) return 'ChatMessage';
  if (review_id) return 'ReviewUpdate';
  const kind = type && KIND_OF_TYPE[type];
  if (kind) return kind;
  return change === 'CHANGEDATETIMEREQUEST' ? 'RescheduleRequest' : 'Unknown';
}

export const classifyMessage = (message: InboxMessage): ClassifiedMessage => ({ type: kindOf(message), message });

/** On its way, or stuck here. */
export const isUnsent = ({ isSending, error }: ClassifiedMessage) => !!isSending || !!error;

const contentOf = ({ body, profile_id, experience_id, location }: InboxMessage) =>
  JSON.stringify([body || '', profile_id, experience_id, location?.lat, location?.lng]);

/** Whether an entry is what was sent from here: it arrived, though the answer that would say so is late or lost. */
const isArrivalOf = (entry: ClassifiedMessage, sent: ClassifiedMessage) =>
  isUnsent(sent) &&
  !isUnsent(entry) &&
  sent.type === entry.type &&
  sent.message.from === entry.message.from &&
  entry.message.created_at > sent.message.created_at - MINUTE &&
  contentOf(sent.message) === contentOf(entry.message);

/** The list with an entry in the place of what it replaces; nothing when it is new. */
function replaced(held: readonly ClassifiedMessage[], entry: ClassifiedMessage, tempId?: string) {
  const isSame = ({ message: { id } }: ClassifiedMessage) => id === entry.message.id || id === tempId;
  let place = held.findIndex(isSame);
  if (place < 0) place = held.findLastIndex((sent) => isArrivalOf(entry, sent)); // the oldest goes first
  const before = held[place];
  if (!before) return undefined;
  const now = { ...entry, tempId: tempId ?? before.tempId ?? (isUnsent(before) ? before.message.id : undefined) };
  // The same words from another window may have been taken for these: an id belongs to one entry alone.
  const without = (one: ClassifiedMessage) => (now.tempId && one.tempId === now.tempId ? { ...one, tempId: undefined } : one);
  return held.flatMap((one, i) => (i === place ? [now] : isSame(one) ? [] : [without(one)]));
}

/** What is on its way stands last, whatever the clock of this device says. */
const newestFirst = (a: ClassifiedMessage, b: ClassifiedMessage) =>
  Number(!!b.isSending) - Number(!!a.isSending) || b.message.created_at - a.message.created_at;

type Change = (conversation: ConversationState) => Partial<ConversationState>;

function changed(all: Conversations, contactId: string, change: Change): Conversations {
  const before = all[contactId] ?? EMPTY_CONVERSATION;
  const after = { ...before, ...change(before) };
  return { ...all, [contactId]: { ...after, data: after.data.toSorted(newestFirst) } };
}

/** Puts an entry where it belongs. One more that the backend holds counts. */
const withEntry =
  (entry: ClassifiedMessage, tempId?: string): Change =>
  ({ data, total }) => {
    const before = replaced(data, entry, tempId);
    const wasStored = data.some(({ message }) => message.id === entry.message.id);
    return { data: before ?? [entry, ...data], total: wasStored || isUnsent(entry) ? total : total + 1 };
  };

const withPage = (held: readonly ClassifiedMessage[], hits: readonly InboxMessage[]) =>
  hits.map(classifyMessage).reduce((list, entry) => replaced(list, entry) ?? [...list, entry], held);

export function messagesReducer(all: Conversations, action: InboxAction): Conversations {
  switch (action.type) {
    case 'MESSAGES:FETCHING':
      return changed(all, action.payload.contactId, () => ({ status: LOADING }));
    case 'MESSAGES:FETCHING_SUCCESS': {
      const { contactId, from = 0, result } = action.payload;
      return changed(all, contactId, (before) => {
        const data = withPage(before.data, result.hits);
        // Older ones were asked for and none came: this is the start, whatever the backend counts.
        const isAll = from > 0 && data.length === before.data.length;
        return { status: LOADED, data, total: isAll ? data.filter((entry) => !isUnsent(entry)).length : result.total };
      });
    }
    case 'MESSAGES:FETCHING_ERROR':
      return changed(all, action.payload.contactId, () => ({ status: FAILED }));
    case 'MESSAGES:SEND_MESSAGE':
      return changed(all, action.payload.message.to, withEntry(action.payload));
    case 'MESSAGES:SEND_MESSAGE_SUCCESS': {
      const { type, message, tempId } = action.payload;
      return changed(all, message.to, withEntry({ type, message }, tempId));
    }
    case 'MESSAGES:SEND_MESSAGE_ERROR': {
      const { to, tempId, error } = action.payload;
      return changed(all, to, ({ data }) => ({
        data: data.map((entry) => (entry.message.id === tempId ? { ...entry, error, isSending: false } : entry)),
      }));
    }
    case 'MESSAGES:NEW_MESSAGE':
      return changed(all, action.payload.from, withEntry(classifyMessage(action.payload)));
    case 'MESSAGES:MARK_AS_READ': {
      const { contactId } = action.payload;
      if (!all[contactId]) return all;
      const read = (entry: ClassifiedMessage): ClassifiedMessage =>
        entry.message.status === 'READ' ? entry : { ...entry, message: { ...entry.message, status: 'READ' } };
      return changed(all, contactId, ({ data }) => ({ data: data.map(read) }));
    }
    case 'OUTDATED':
      return Object.fromEntries(Object.entries(all).map(([id, conversation]) => [id, { ...conversation, status: INITIAL }]));
    default:
      return all;
  }
}
