/*
 * Follows a `PictureGrid` from its links to the open carousel and back to the page, with the real
 * browser history in between.
 */
import { render, screen } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { browserHistory } from 'core/navigation/history';
import { LocationProvider } from 'core/navigation/router';
import { PictureGrid } from './PictureGrid';

beforeEach(() => {
  // Has to happen before rendering, as it wipes whatever the body held.
  document.body.innerHTML = '<div id="overlay-container"></div>';
});

/**
 * Eight, to have more than the five that the grid shows.
 */
const pictures = Array.from({ length: 8 }, (_, index) => ({ src: `/${index}.jpg`, alt: `Picture ${index}` }));
/**
 * Reads the address when called, so a change of history shows only after another `draw()`.
 */
const draw = () => (
  <LocationProvider location={browserHistory.location}>
    <PictureGrid pictures={pictures} />
  </LocationProvider>
);

it('opens all pictures below the address of the page, and closes them when that address was opened directly', () => {
  browserHistory.replace('/host/noor/');
  const { rerender } = render(draw());
  const links = screen.getAllByRole<HTMLAnchorElement>('link');
  expect(links.map(({ pathname, search }) => pathname + search)).toEqual(
    [0, 1, 2, 3, 4].map((place) => `/host/noor/pictures/?startFrom=${place}`),
  );

  // `replace` adds no entry to the history, which leaves the carousel no earlier page of its own
  // to return to.
  browserHistory.replace('/host/noor/pictures/');
  rerender(draw());
  // Counted inside the dialog, because the grid behind it has pictures too.
  expect(screen.getByRole('dialog').querySelectorAll('img')).toHaveLength(8);
  screen.getByRole('button', { name: 'close' }).click();
  expect(browserHistory.location.pathname).toBe('/host/noor/');
});
