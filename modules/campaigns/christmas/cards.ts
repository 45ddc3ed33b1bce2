import { realtimeDatabase } from 'platform/realtime-database';

export interface ChristmasCard {
  /** Accounts. */
  from: string;
  to: string;
  content: string;
  status: 'UNREAD';
}

const NODE = 'christmas_messages';

/** What was sent last, and under which key. */
let last = { content: '', key: '' };

/** A card whose answer got lost can be sent again: it arrives once. */
export async function sendCard(card: Omit<ChristmasCard, 'status'>) {
  const content = JSON.stringify(card);
  if (last.content !== content) last = { content, key: realtimeDatabase.newKey() };
  await realtimeDatabase.set(NODE, last.key, { ...card, status: 'UNREAD' });
  last = { content: '', key: '' };
}

/** Tells the cards to somebody, and again with each new one. */
export const followCards = (to: string, onEntries: (cards: ChristmasCard[]) => void, onRefused: () => void) =>
  realtimeDatabase.follow<ChristmasCard>(NODE, ['to', to], { onEntries, onRefused });
