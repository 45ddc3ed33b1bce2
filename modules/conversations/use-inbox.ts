import { createContext, use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Inbox } from './inbox';
import type { InboxState } from './inbox-state';

/** A promise that views can read at once: any other makes them show a fallback first, and that for 300 ms at least. */
const there = <Value>(value: Value) => Object.assign(Promise.resolve(value), { status: 'fulfilled', value });

let createNow: (() => Inbox) | undefined;
/** For pages that bring the inbox's code along. */
export const provideInbox = (create: () => Inbox) => void (createNow = create);

/** The place of one account's inbox. Most visitors have none, so its code is fetched when somebody first opens it. */
export function createInboxPlace() {
  let inbox: Promise<Inbox> | undefined;
  return {
    open: () =>
      (inbox ??= createNow ? there(createNow()) : importWithRetry(() => import('./inbox')).then((code) => code.createInbox())),
  };
}
export type InboxPlace = ReturnType<typeof createInboxPlace>;

export const InboxContext = createContext(createInboxPlace());

/** Conversations and bookings of the account in use, and everything that can be done with them. */
export function useInbox() {
  const inbox = use(use(InboxContext).open());
  const state = useSyncExternalStore(inbox.subscribe, inbox.read);
  return { ...state, actions: inbox.actions };
}

/**
 * Has something of the inbox read when a view of it appears, and again once it may have changed unnoticed. What is on its way
 * isn't asked for twice.
 */
export function useFresh(
  entryOf: (state: InboxState) => { status: LoadingStatus } | undefined,
  ask: (status: LoadingStatus) => unknown,
  id?: string,
) {
  const { subscribe, read } = use(use(InboxContext).open());
  const statusOf = () => entryOf(read())?.status ?? LOADING_STATUS.INITIAL;
  const isUnasked = useSyncExternalStore(subscribe, () => statusOf() === LOADING_STATUS.INITIAL);
  const look = useEffectEvent(() => {
    if (statusOf() !== LOADING_STATUS.LOADING) void ask(statusOf());
  });
  useEffect(() => look(), [read, id, isUnasked]);
}
