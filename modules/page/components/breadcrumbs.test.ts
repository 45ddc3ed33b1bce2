/*
 * Checks which places `buildBreadcrumbList` lists above a page, and that they are counted from 1.
 * `places` joins number and name, so one comparison covers both.
 */
import { expect, it } from 'vitest';
import { buildBreadcrumbList } from './Breadcrumbs';

it('tells search engines of the places above the page, each with its own number', () => {
  const paths = [
    { text: 'Italy', path: '/experiences/italy/' },
    { text: 'Rome', path: '/experiences/italy/rome/' },
    { text: 'Tours', path: '/experiences/italy/rome/tours/' },
    { text: 'A walk' },
  ];
  const places = (page: string) =>
    buildBreadcrumbList(paths, page, 'https://x').itemListElement.map(({ position, name }) => `${position} ${name}`);
  expect(places('/experience/a-walk/')).toEqual(['1 Italy', '2 Rome', '3 Tours']);
  // Rome is the open page here, so the list ends before it.
  expect(places('/experiences/italy/rome/')).toEqual(['1 Italy']);
});
