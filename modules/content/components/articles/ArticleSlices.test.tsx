import { act, cleanup, fireEvent, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { toArticleSlices } from 'core/content/article-slices';
import type { ContentSlice, RichText } from 'core/records/content';
import { ArticleSlices } from './ArticleSlices';

const text = (...lines: string[]): RichText => lines.map((line) => ({ type: 'paragraph', text: line, spans: [] }));
/**
 * The cast lets a test leave out fields, as editors do, and use a `slice_type` that isn't known.
 */
const slice = (slice_type: string, primary: object, items: object[] = []) => ({ slice_type, primary, items }) as ContentSlice;
const draw = (slices: ContentSlice[], isAdmin = false) =>
  render(<ArticleSlices slices={toArticleSlices(slices)} isAdmin={isAdmin} />).container;

/** Elements that are waited for; whoever calls one scrolls it into view. */
let waiting: (() => void)[];
beforeEach(() => {
  waiting = [];
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      /**
       * Nothing is reported when an observer is made; the callback is only kept, and hears of an
       * element in view once the test calls it.
       */
      constructor(tell: (entries: object[]) => void) {
        waiting.push(() => tell([{ isIntersecting: true }]));
      }
      observe() {}
      disconnect() {}
    },
  );
});
// Takes the drawn trees away before the window gets its own observer back.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

// Each block is followed by a paragraph, `next`. A block without content must leave exactly that
// word, which shows that it neither fails nor stops the blocks after it.
test.each([
  [slice('quote', { quote: [{ paragraph: 'Stay.' }] }), '“Stay.”'],
  [slice('quote', { quote: [{ text: 'Stay.' }], quoted_by: 'Ada' }), '“Stay.”- Ada'],
  [slice('q_and_a', {}, [{ question: text('Why?'), answer: text('So.', 'And so.') }]), 'Q) Why?So.And so.'],
  [slice('article_image', { description: 'A door', caption: true }), 'A door'],
  [slice('article_image', { description: 'A door' }), ''],
  [slice('subtitle', { title: [] }), ''],
  [slice('author', { author_intro: 'By ', first_name: 'Giulia' }), 'By Giulia, '],
  [slice('q_and_a', {}, [{}]), 'Q) '],
])('draws a block of an article (%#)', (block, shown) => {
  expect(draw([block, slice('paragraph', { paragraph: text('next') })]).textContent).toBe(`${shown}next`);
});

test('tells administrators alone of a block that it cannot draw', () => {
  // Silences the console and records the calls, so that the message can be checked as well.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  expect(draw([slice('map', {})]).textContent).toBe('');
  expect(log).not.toHaveBeenCalled();
  expect(draw([slice('map', {})], true).textContent).toBe('Unsupported article item: map');
  expect(log.mock.calls).toEqual([['Unsupported article item: map']]);
});

test('lets the messages of a chat appear one by one', () => {
  const messages = ['Hi', 'Ciao', 'Bye'].map((message) => ({ message: text(message) }));
  // Looks for `Visible` anywhere in the class, as CSS modules may add to the name. It reads `box`,
  // which is set below, so it can't be called before that.
  const shown = () => [...box.querySelectorAll('[class*=Visible]')].map((message) => message.textContent);
  const box = draw([slice('chat_item', {}, messages)]);
  expect([shown(), waiting.length]).toEqual([[], 1]);
  act(() => waiting[0]!());
  expect([shown(), waiting.length]).toEqual([['Hi'], 1]);
  // The next message is waited for only after the one before has finished its transition: the
  // second observer appears here, not when the first message is shown.
  fireEvent.transitionEnd(box.querySelector('[class*=Visible]')!);
  expect(waiting).toHaveLength(2);
  act(() => waiting[1]!());
  expect(shown()).toEqual(['Hi', 'Ciao']);
});
