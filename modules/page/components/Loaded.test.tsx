/*
 * Mounts a small host list that loads through `useLoad` and `Loaded`, and settles each request by
 * hand, so that every stage can be looked at before the next begins. Each request adds an entry to
 * `answers`, so the index tells what caused it: 0 the first drawing, 1 the press, 2 the log-in, 3
 * the account that left. All steps share one mounted tree and build on each other, so their order
 * matters.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { BehaviorSubject } from 'rxjs';
import { beforeEach, expect, it } from 'vitest';
import { provideServices } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { StoreSet } from 'core/store/store-set';
import type { Flux } from 'core/store/flux';
import { Loaded } from './Loaded';

let answers: { resolve(hosts: string[]): void; reject(failure: unknown): void }[];
const hostNames = question(() => new Promise<string[]>((resolve, reject) => answers.push({ resolve, reject })));

function Hosts() {
  const hosts = useLoad(hostNames());
  return (
    <Loaded from={hosts} skeleton="loading" empty="nobody">
      {(names) => names.join(' ')}
    </Loaded>
  );
}
const shows = (text: string) => waitFor(() => expect(document.body.textContent).toContain(text));

beforeEach(async () => {
  answers = [];
  await Translator.setLanguageCode('en');
});

it('draws a load in each of its ends, asks once, and again only when told to or after a log-in', async () => {
  const flux = new StoreSet({}) as unknown as Flux;
  const accountId$ = new BehaviorSubject<string | null>('emma');
  provideServices({ flux, accountId$ });
  render(
    <main>
      <h1>Your hosts</h1>
      <Hosts />
    </main>,
  );
  await shows('loading');
  answers[0]!.reject(new Error('Failed to fetch'));
  await shows("couldn't be loaded");
  expect(answers).toHaveLength(1);

  const again = screen.getByText('Try again');
  // `fireEvent.click` doesn't move the focus as a real press would. Only a button that has the
  // focus hands it on when it goes, so without this line the check of the heading below would
  // fail.
  again.focus();
  fireEvent.click(again);
  await shows('loading');
  expect(document.activeElement!.textContent).toBe('Your hosts');
  answers[1]!.reject({ status: 401 });
  await shows("couldn't be loaded");
  accountId$.next(null);
  // Logging out asks for nothing, so there are still two requests. The log-in that follows makes
  // the third, because the failure on show listens for it.
  expect(answers).toHaveLength(2);
  accountId$.next('emma');
  await shows('loading');
  answers[2]!.resolve([]);
  await shows('nobody');

  // What another account may see is asked for anew.
  flux.dispatch('ACCOUNT_LEFT');
  await shows('loading');
  answers[3]!.resolve(['Noor', 'Ada']);
  await shows('Noor Ada');
});
