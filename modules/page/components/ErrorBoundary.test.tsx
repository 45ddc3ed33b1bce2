/*
 * Lets a component throw inside the boundary and checks both results: the message on screen and
 * the single report.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { errorTracker } from 'platform/error-tracker';
import { ErrorBoundary } from './ErrorBoundary';

test('a page that breaks while it is drawn says so, and is reported', () => {
  // Keeps the expected failure out of the test's output.
  vi.spyOn(console, 'error').mockReturnValue();
  const track = vi.spyOn(errorTracker, 'track').mockReturnValue();
  const BrokenPage = () => {
    throw new Error('No host for emma@example.com');
  };
  render(
    <ErrorBoundary>
      <BrokenPage />
    </ErrorBoundary>,
  );
  expect(screen.getByRole('heading').textContent).toBe('Something went wrong');
  // The mail address must arrive as "…", and `[^]*` also spans line breaks up to the component's
  // name.
  expect(track).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/No host for …[^]*BrokenPage/));
});
