/*
 * Tags go even across lines; a `<` stays only where no `>` follows it.
 */
import { expect, it } from 'vitest';
import { stripHtml } from './strip-html';

it.each([
  ['<p>Two\nlines</p>', 'Two lines'],
  ['3 < 4 <b\nclass="x">and</b> "more"', '3 and \\"more\\"'],
  ['<br>', ''],
  ['a < b', 'a < b'],
  [undefined, ''],
])('%j', (text, plain) => expect(stripHtml(text)).toBe(plain));
