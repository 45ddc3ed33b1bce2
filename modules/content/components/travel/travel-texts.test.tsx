/*
 * Renders the text spans and the update line into a document and compares what a reader would find
 * there: the words, the strong parts, the link addresses and the written date.
 */
import { render } from '@testing-library/react';
import { beforeAll, expect, test } from 'vitest';
import { Translator } from 'core/i18n/translator';
import type { TextSpan } from 'core/records/content';
import { LastUpdate } from './LastUpdate';
import { renderTextSpans } from './text-spans';

beforeAll(() => Translator.setLanguageCode('en'));

const link = (start: number, end: number, url: string): TextSpan => ({ start, end, type: 'hyperlink', data: { url } });

// Each row holds the spans, the strong words and the link addresses expected. In the last row the
// javascript: address must give no link, while its word stays in the text.
test.each<[TextSpan[], string[], string[]]>([
  [[{ start: 0, end: 4, type: 'strong' }], ['Stay'], []],
  [[{ start: 0, end: 4, type: 'em' }], [], []],
  [[{ start: 0, end: 4, type: 'strong' }, link(5, 9, 'https://a.example/')], ['Stay'], ['https://a.example/']],
  [[link(0, 4, 'javascript:alert(1)'), link(5, 9, '/info/contact/')], [], ['/info/contact/']],
])('draws the words of a text in their looks, and loses none (%#)', (spans, strong, links) => {
  const { container } = render(renderTextSpans({ text: 'Stay safe out there', spans }));
  expect(container.textContent).toBe('Stay safe out there');
  expect([...container.querySelectorAll('strong')].map((word) => word.textContent)).toEqual(strong);
  expect([...container.querySelectorAll('a')].map((word) => word.getAttribute('href'))).toEqual(links);
});

// In June 07:12 UTC becomes 9:12, two hours on; in January 23:30 becomes 12:30 at night, which
// also moves the date to 1st February.
test.each([
  ['2027-06-15T07:12:00+0000', 'Updated: 15th June, 9:12AM CET'],
  ['2027-01-31T23:30:00+0000', 'Updated: 1st February, 12:30AM CET'],
  [undefined, 'Updated: Unpublished'],
])('writes the moment %s by the clocks of the office', (date, text) => {
  expect(render(<LastUpdate date={date} />).container.textContent).toBe(text);
});
