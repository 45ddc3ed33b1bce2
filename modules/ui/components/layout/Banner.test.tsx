/*
 * Checks that the flag shared by all Banners lets one through and is freed when that one leaves.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Banner } from './Banner';

it('shows one banner at a time, and the next one when it comes anew', () => {
  const page = (...names: string[]) => names.map((name) => <Banner key={name}>{name}</Banner>);
  const shown = () => screen.queryAllByText(/^(push|nearby)$/).map(({ textContent }) => textContent);
  const { rerender } = render(page('push', 'nearby'));
  expect(shown()).toEqual(['push']);
  // The hidden banner asked for room only on mounting, so it must mount again.
  rerender(page('nearby'));
  expect(shown()).toEqual([]);
  rerender(page());
  rerender(page('nearby'));
  expect(shown()).toEqual(['nearby']);
});
