/*
 * Fills a `LocationsStore` through a dispatch, draws `AllCities` from it and compares the links by
 * text and address, in the order they stand on the page. The four records cover a place given
 * twice, one that is yet to launch, and one whose area is its own country.
 */
import { render, screen } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { provideServices } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { LocationsStore } from '../locations-store';
import { AllCities } from './AllCities';

const place = (country: string, area: string, launch_date = '') => ({ country, area, city: area, launch_date, image: '' });

beforeEach(async () => {
  await Translator.setLanguageCode('en');
  const flux = new StoreSet({ LocationsStore: new LocationsStore() });
  // Spain stands before Poland here, so the expected order shows that the countries are sorted by
  // name and not by arrival.
  flux.dispatch('FETCH_APPROVED_LOCATIONS_SUCCESS', [
    place('Spain', 'Palma de Mallorca'),
    place('Poland', 'Krakow', '2099-04-01'),
    place('Spain', 'Spain'),
    place('Spain', 'Palma de Mallorca'),
  ]);
  provideServices({ flux: flux as unknown as Flux });
});

it('leads to each place once, and to tours only where there are some', () => {
  render(<AllCities withTours />);
  const links = screen.getAllByRole<HTMLAnchorElement>('link').map((link) => [link.textContent, link.getAttribute('href')]);
  // Krakow hasn't launched, so its link goes without "tours", though its country's keeps it. The
  // area Spain equals its country, so "spain" stands in its address once, not twice.
  expect(links).toEqual([
    ['Poland', '/experiences/poland/tours/'],
    ['Krakow', '/experiences/poland/krakow/'],
    ['Spain', '/experiences/spain/tours/'],
    ['Palma de Mallorca Tours', '/experiences/spain/palma-de-mallorca/tours/'],
    ['Spain Tours', '/experiences/spain/tours/'],
  ]);
});
