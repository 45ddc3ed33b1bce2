/*
 * Checks the text and the link of the experience card as a guest would see them. Each test gets a
 * fresh store of filters behind the shared services, and browser features that the card leans on
 * are replaced. The helper renders one card with defaults that a test can override.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { firstValueFrom } from 'rxjs';
import { provideServices } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import type { Experience } from 'core/records/experience';
import { StoreSet } from 'core/store/store-set';
import type { Flux } from 'core/store/flux';
import { FiltersStore, filtersActions } from 'modules/search/filters-store';
import { ExperienceCard, type ExperienceCardProps } from './ExperienceCard';

const host = (id: string, firstName: string) => ({ id, firstName, name: firstName, photo: '', languages: [] });
/**
 * Holds the numbers that the tests look for: a duration of 3 hours and 30 minutes becomes "3.5
 * hours", the price under key 2 becomes "€44 pp", and the advertised one "€30 pp".
 */
const supper = {
  id: 'supper',
  title: 'Six chairs',
  pretty_url: 'six-chairs-1234abcd',
  mainPhoto: '/rome/table.jpg',
  clean_city: 'Rome',
  experienceType: 'activities',
  is_originals: true,
  is_family_friendly: true,
  hosts: [host('a', 'Ada'), host('b', 'Bruno'), host('c', 'Carla')],
  account: host('a', 'Ada'),
  reviews_count: 8,
  cuisines: ['italian'],
  attributes: { duration: '3', duration_minutes: '30', subCategory: 'Home dinners', instantConfirmation: 'true' },
  pricing: { searchable_price: { 2: 44 }, advertised_price_origin: { amount: { value: 30, centValue: 3000 } } },
} as unknown as Experience;

let filters: ReturnType<typeof filtersActions>;
beforeEach(async () => {
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      observe() {}
      disconnect() {}
    },
  ); // nothing is ever near
  // A promise that stays pending: no test waits for the network or gets a rate that would change
  // the prices.
  vi.stubGlobal('fetch', () => new Promise(() => {})); // exchange rates
  // Waits until the translator has delivered once, as the tests compare translated text.
  await firstValueFrom(Translator.get());
  const flux = new StoreSet({ FiltersStore: new FiltersStore() });
  filters = filtersActions(flux);
  // The filters and the services share one store, so what a test sets through filters reaches the
  // card.
  provideServices({ flux: flux as unknown as Flux });
});
afterEach(() => {
  cleanup();
  // Storage outlives a test, so whatever was kept there would leak into the next one.
  localStorage.clear();
  vi.unstubAllGlobals();
});

/**
 * Each call adds another card to the document until cleanup, but returns the text of its own
 * container. That is why one test can draw several cards and compare each alone.
 */
const card = (props: Partial<ExperienceCardProps> = {}) =>
  render(<ExperienceCard experience={supper} nrOfAdults={2} nrOfChildren={1} {...props} />).container.textContent;

it('says with whom, for how much, how long and what', () => {
  // Two adults and a child, while there is just a price for 2: the expected €44 shows that the
  // child does not count towards it.
  const shown = card();
  for (const text of ['with a host of your choice', '€44 pp', 'Kids for free', '3.5 hours', 'Italian home dinners'])
    expect(shown).toContain(text);
  expect(card({ forceHost: 'c' })).toContain('Enjoy Rome with Carla');
  expect(card({ useAdvertisedPrice: true })).toContain('€30 pp');
  const online = card({ experience: { ...supper, experienceType: 'online' } });
  expect(online).toContain('Online experience');
  // An online experience is expected to show no price per person, although the same party is
  // passed.
  expect(online).not.toContain('pp');
});

it('takes along what the guest has chosen', () => {
  filters.setGuests({ nrOfAdults: 2, nrOfChildren: 1 });
  filters.setDates({ selectedFrom: '2030-05-01' });
  card({ forceHost: 'b', preferredLanguage: 'nl' });
  // getByRole throws unless there is exactly one link, so this test draws a single card.
  const link = new URL(screen.getByRole<HTMLAnchorElement>('link').href);
  expect(link.pathname).toBe('/experience/six-chairs-1234abcd/');
  // Compares the whole query, so an additional parameter fails the test as much as a missing one.
  // The numbers are strings here, as they come out of an address.
  expect(Object.fromEntries(link.searchParams)).toEqual({
    adults: '2',
    children: '1',
    date: '2030-05-01',
    backUrl: '/',
    hostId: 'b',
    preferredLanguage: 'nl',
  });
});
