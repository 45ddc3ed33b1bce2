import { CURRENCIES } from './currencies';
import { CurrencyConverter } from './currency-converter';

type Amount = number | string | null | undefined;

/** Their symbols alone don't tell them from others. */
const CODE_AFTER_AMOUNT = ['LKR', 'NPR', 'SGD'];

/** The leading number of a text; nothing below zero is a price. */
function positive(amount: Amount) {
  const number = typeof amount === 'number' ? amount : parseFloat(amount ?? '');
  return number > 0 ? number : 0;
}

/** Prices as people read them. The backend's are all in euros. */
export const PriceService = {
  /** An amount of a currency as text: "€12", "$12.50". */
  getPrettyPrice(amount: Amount, code = 'EUR') {
    const price = positive(amount);
    const symbol = CURRENCIES.find((currency) => currency.code === code)?.symbol_native ?? code;
    return symbol + (Number.isInteger(price) ? String(price) : price.toFixed(2)) + (CODE_AFTER_AMOUNT.includes(code) ? code : '');
  },

  /** Without a rate the amount stays as it is: ask `CurrencyConverter.canConvert` before putting a symbol to it. */
  getConvertedPrice(amount: Amount, from = 'EUR', to = 'EUR') {
    void CurrencyConverter.setUp();
    return CurrencyConverter.convert(positive(amount), { from, to });
  },

  /** A price in the guest's currency, and in euros as long as that one has no rate. */
  getPrettyPriceFromEur(euros: Amount, code = 'EUR') {
    const price = PriceService.getConvertedPrice(euros, 'EUR', code);
    return PriceService.getPrettyPrice(price, CurrencyConverter.canConvert({ from: 'EUR', to: code }) ? code : 'EUR');
  },
};
