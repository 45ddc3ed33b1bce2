import { realtimeDatabase } from 'platform/realtime-database';

export interface ChristmasCard {
  /** Accounts. */
  from: string;
  to: string;
  content: string;
  status: 'UNREAD';
}

const NODE = 'christmas_messages';

export const sendCard = (card: Omit<ChristmasCard, 'status'>) => realtimeDatabase.push(NODE, { ...card, status: 'UNREAD' });

/** Tells the cards to somebody, and again with each new one. */
export const followCards = (to: string, onEntries: (cards: ChristmasCard[]) => void, onRefused: () => void) =>
  realtimeDatabase.follow<ChristmasCard>(NODE, ['to', to], { onEntries, onRefused });
