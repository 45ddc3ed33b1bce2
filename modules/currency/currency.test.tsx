/*
 * Follows a price of 12 euros through a choice of currency, the late arrival of the rates and a
 * fresh load of the module that remembers the choice.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { PriceService } from 'core/prices/price-service';
import { CurrencyProvider } from './components/CurrencyProvider';
import { useCurrency } from './use-currency';

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
  localStorage.clear();
});

function Price() {
  const { state, actions } = useCurrency();
  return (
    <button type="button" onClick={() => actions.setCurrency('ALL')}>
      {PriceService.getPrettyPriceFromEur(12, state.currency)}
    </button>
  );
}

test('a price follows the choice of currency, and the rates when they arrive', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  let arrive: (answer: Response) => void = () => {};
  // The request stays open until the test calls arrive, which leaves time to look at the price
  // without rates.
  vi.stubGlobal('fetch', () => new Promise<Response>((resolve) => (arrive = resolve)));
  render(
    <CurrencyProvider>
      <Price />
    </CurrencyProvider>,
  );
  const price = screen.getByRole('button');
  expect(price.textContent).toBe('€12');
  act(() => price.click());
  expect(price.textContent).toBe('€12'); // nobody knows yet what a lek is worth
  // With 100 lek to the euro, 12 becomes 1200 without another click.
  await act(async () => arrive(Response.json({ base: 'EUR', rates: { ALL: 100 } })));
  expect(price.textContent).toBe('Lek1200');

  // START_CURRENCY is read from storage once, as its module loads, so only a new import can show
  // the stored choice.
  vi.resetModules();
  expect((await import('./use-currency')).START_CURRENCY).toBe('ALL');
});
