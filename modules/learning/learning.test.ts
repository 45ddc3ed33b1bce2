/*
 * Checks that ids made from names stay the same, that the hash agrees with Node's own, and that a
 * wrongly answered question returns at the end of the test.
 */
import { createHash } from 'node:crypto';
import { expect, it } from 'vitest';
import type { CourseQuestion } from 'core/records/learning';
import { nameToUuid } from 'core/text/name-uuid';
import { sha1 } from 'core/text/sha1';
import { answerTest, beginTest, optionsOf } from './course-test';

it('gives a name the same id everywhere', () => {
  expect(nameToUuid('food-tour-host')).toBe('8beb25fd-16ef-50bf-87be-7e8d4c5c3e53');
  // The é takes two bytes, so a text of length 55 has 56 bytes, the first size whose padding needs
  // a second SHA-1 block; 119 likewise reaches a third.
  for (const length of [0, 55, 56, 64, 119, 300]) {
    const text = 'é'.padEnd(length, 'x');
    expect(Buffer.from(sha1(text)).toString('hex')).toBe(createHash('sha1').update(text).digest('hex'));
  }
});

const ask = (question: string): CourseQuestion => ({ question, option_1: 'no', option_2: 'yes', answer: '2', explanation: '' });
const order = ({ questions }: ReturnType<typeof beginTest>) => questions.map(({ question }) => question).join('');

it('asks again at the end what was answered wrong', () => {
  const wrong = answerTest(beginTest([ask('A'), ask('B'), ask('C')]), '1');
  expect([wrong.page, order(wrong), wrong.completed]).toEqual(['rejected', 'BCA', 0]);
  const right = answerTest({ ...wrong, page: 'question' }, '2');
  expect([right.page, order(right), right.completed]).toEqual(['question', 'BCA', 1]);
  // A lone question moves to the end of a list of one, so it stays.
  const last = answerTest(beginTest([ask('A')]), '1');
  expect(order(last)).toBe('A');
  expect(optionsOf(ask('A'))).toEqual(['no', 'yes']);
});
