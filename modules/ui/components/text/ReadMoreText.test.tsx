/*
 * Follows a text from its cut state to its open one, and checks when there is no cut.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, expect, it, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { ReadMoreText } from './ReadMoreText';

// The words "read more" are expected in English.
beforeAll(() => Translator.setLanguageCode('en'));

// Place 7 is the "o" of "two" and the next space is at 8, so the word stays whole. The empty line
// goes only once the text is open.
it('begins at the end of a word, and opens for good', () => {
  const opened = vi.fn<() => void>();
  render(<ReadMoreText text={'One\n\ntwo three four'} maxLimit={7} onReadMoreButton={opened} />);
  const paragraphs = () => [...document.querySelectorAll('p')].map(({ textContent }) => textContent);
  expect(paragraphs()).toEqual(['One', '', 'two... read more']);
  fireEvent.click(screen.getByRole('button'));
  expect(paragraphs()).toEqual(['One', 'two three four']);
  expect(opened).toHaveBeenCalledOnce();
});

// Without a space from place 160 on, the search gives -1.
it.each([
  ['is short', 'One two'],
  ['has its last space before the limit', `One ${'o'.repeat(200)}`],
])('shows a text whole that %s', (_why, text) => {
  render(<ReadMoreText text={text} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText(text)).toBeTruthy();
});
