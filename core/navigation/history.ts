import { Translator } from 'core/i18n/translator';
import type { ModalLocationState } from './location-state';
import { settlePath } from './paths';

export type Action = 'POP' | 'PUSH' | 'REPLACE';

export interface Location<State = ModalLocationState> {
  pathname: string;
  search: string;
  hash: string;
  state: State | null;
  key: string;
}

/** A path, or the parts of a location that change. */
export type Target = string | { pathname?: string; search?: string; hash?: string; state?: object | null };

/** What is on screen: the location, how it was reached, and the page that stays under a modal. */
export interface Screen {
  location: Location;
  action: Action;
  /** The page to keep should the next location open over it. */
  remembered: Location;
  under: Location | null;
}

/** What the browser keeps with each entry of its history. */
interface Entry {
  state: object | null;
  key: string;
  /** How many entries of this program lie before it. */
  position: number;
  /** The path and query of the entry from which it was opened. */
  from?: string;
}

/** Which page stays under a new location. Going back never forgets it, and neither does a chain of modals. */
export function nextScreen(before: Screen, location: Location, action: Action): Screen {
  const keep = action === 'POP' || before.location.state?.modal;
  const remembered = keep ? before.remembered : before.location;
  const under = location.state?.modal && remembered.key !== location.key ? remembered : null;
  return { location, action, remembered, under };
}

/** Paths without a leading "/" are meant from the root. */
const rooted = (address: string) => (/^([/?#]|[a-z]+:)/i.test(address) ? address : `/${address}`);

function urlOf(target: Target) {
  const address =
    typeof target === 'string'
      ? target
      : (target.pathname ?? window.location.pathname) + (target.search ?? '') + (target.hash ?? '');
  return new URL(rooted(address), window.location.href);
}

const isModal = (state?: object | null) => !!(state as ModalLocationState | null | undefined)?.modal;

/** Where a target leads: its address with the language and the final slash that its path should have. */
export function addressOf(target: Target, state?: object | null) {
  const { pathname, search, hash } = urlOf(target);
  return settlePath(pathname, isModal(state), Translator.getLanguageCode()) + search + hash;
}

/** What leads back to a page after the log-in leads to the address that this has got meanwhile. */
function returningTo(now: string, before: string, state?: ModalLocationState | null) {
  if (now === before || (state?.returnPath ?? '') + (state?.returnQuery ?? '') !== before) return state;
  return { ...state, returnPath: now, returnQuery: '' };
}

const entry = () => window.history.state as Entry | null;
const currentAddress = () => window.location.pathname + window.location.search;
const readLocation = (): Location => ({
  pathname: window.location.pathname,
  search: window.location.search,
  hash: window.location.hash,
  state: entry()?.state ?? null,
  key: entry()?.key ?? 'first',
});

/** How many milliseconds a way back may take. One that leads nowhere must not close the way for good. */
const LONGEST_STEP = 1000;

function createBrowserHistory() {
  const listeners = new Set<(location: Location, action: Action) => void>();
  const firstScreen = (location: Location): Screen => ({ location, action: 'POP', remembered: location, under: null });
  let screen = firstScreen(readLocation());
  let leftAt = -Infinity;
  /** A way back has been taken and hasn't arrived yet. */
  const isLeaving = () => Date.now() - leftAt < LONGEST_STEP;
  /** Where the entry on screen lies in the browser's history. */
  let position = entry()?.position ?? 0;
  /** How the page on screen asks before it is left, as long as something would be lost. */
  let question: (() => void) | undefined;
  let isReturning = false;
  /** Puts what is being chosen on the page into its address. */
  let settle: (() => void) | undefined;
  /** What was opened over the page can be closed: the page stays. */
  const dueQuestion = () => (screen.under ? undefined : question);

  /** Writes an entry with the path that it should have, before any view sees it. */
  function write(action: 'PUSH' | 'REPLACE', target: Target, state?: object | null) {
    const parts = typeof target === 'string' ? undefined : target;
    const { origin } = urlOf(target);
    if (origin !== window.location.origin) throw new Error(`Not a page of this program: ${origin}`);
    const kept = state ?? parts?.state ?? null;
    const isNew = action === 'PUSH';
    const next: Entry = {
      state: kept,
      key: Math.random().toString(36).slice(2),
      position: (entry()?.position ?? 0) + (isNew ? 1 : 0),
      from: isNew ? currentAddress() : entry()?.from,
    };
    window.history[isNew ? 'pushState' : 'replaceState'](next, '', addressOf(target, kept));
  }

  function moved(action: Action) {
    leftAt = -Infinity;
    position = entry()?.position ?? position;
    screen = nextScreen(screen, readLocation(), action);
    for (const listener of listeners) listener(screen.location, action);
  }

  /** An entry from before a change of language, or an address typed without its final slash, is put right. */
  function putRight() {
    const { pathname, search, hash, state } = readLocation();
    const path = settlePath(pathname, !!state?.modal, Translator.getLanguageCode());
    if (path !== pathname) write('REPLACE', path + search + hash, state);
  }

  /**
   * The browser tells of a step only once it is taken: where the page has to ask first, it is taken back. The program's own steps
   * back come after the question.
   */
  function takeBack() {
    const steps = position - (entry()?.position ?? position);
    if (isLeaving() || !dueQuestion() || !steps) return false;
    isReturning = true;
    window.history.go(steps);
    return true;
  }

  window.addEventListener('popstate', () => {
    if (isReturning) {
      isReturning = false;
      question?.();
      return;
    }
    if (takeBack()) return;
    putRight();
    moved('POP');
  });

  /** Until a way back has arrived, another press means the same one. */
  function stepBack(steps: number) {
    if (isLeaving()) return;
    leftAt = Date.now();
    window.history.go(-steps);
  }

  return {
    get screen() {
      return screen;
    },
    get location() {
      return screen.location;
    },
    get action() {
      return screen.action;
    },
    push(target: Target, state?: object | null) {
      const before = currentAddress();
      const settleFirst = settle;
      settle = undefined;
      settleFirst?.();
      write('PUSH', target, returningTo(currentAddress(), before, state ?? (typeof target === 'string' ? null : target.state)));
      moved('PUSH');
    },
    replace(target: Target, state?: object | null) {
      write('REPLACE', target, state);
      moved('REPLACE');
    },
    go: (steps: number) => window.history.go(steps),
    /** Closes what was opened: a step back, or several, or to another page when the address was opened directly. */
    goBack(otherwise = '/', steps = 1) {
      if ((entry()?.position ?? 0) >= steps) stepBack(steps);
      else if (!isLeaving()) this.replace(otherwise);
    },
    /** Leads on to a page: one step back where this entry was opened from it, so that it isn't there twice. */
    returnTo(target: Target, state?: object | null) {
      const { pathname, search } = urlOf(target);
      const isBefore = entry()?.from === settlePath(pathname, false, Translator.getLanguageCode()) + search;
      if (isBefore) stepBack(1);
      else this.replace(target, state);
    },
    /**
     * Tells later whether the page of this moment still shows, so that what a saved change leads to happens to nobody who
     * has gone on meanwhile.
     */
    here() {
      const { key } = screen.location;
      return () => !isLeaving() && screen.location.key === key;
    },
    /** Has something done before the next page opens, so that the address of this one holds it. Gives back what ends that. */
    beforeNextPage(act: () => void) {
      settle = act;
      return () => {
        if (settle === act) settle = undefined;
      };
    },
    /** Has the page ask before a step through the history leaves it. Gives back what ends that. */
    askBeforeLeaving(ask: () => void) {
      question = ask;
      return () => {
        question = undefined;
      };
    },
    /** For steps that the program takes by itself: whether the page asks first. */
    asksFirst() {
      const ask = dueQuestion();
      ask?.();
      return !!ask;
    },
    listen(listener: (location: Location, action: Action) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /** Once, before the first render. */
    start() {
      putRight();
      // A key by which a reload is told from the same address opened anew.
      if (!entry()) write('REPLACE', window.location.pathname + window.location.search + window.location.hash);
      screen = firstScreen(readLocation());
    },
  };
}

/** The program's one history. Whatever it is given leaves it with the right language and final slash. */
export const browserHistory = createBrowserHistory();
