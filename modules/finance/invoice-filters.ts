import { getInvoices } from 'core/api/finance';
import { logDispatch } from 'core/store/log-dispatch';
import { toDateString } from 'core/time/days';

export const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;
export const QUARTERS = ['q1', 'q2', 'q3', 'q4'] as const;
const RANGES = ['all-quarters', ...QUARTERS, ...MONTHS] as const;
const DOCUMENT_TYPES = ['all', 'invoice', 'credit-note'] as const;

export type InvoiceRange = (typeof RANGES)[number];
export type DocumentType = (typeof DOCUMENT_TYPES)[number];

export interface InvoicePeriod {
  /** Four digits. */
  year: string;
  /** The part of the year. */
  range: InvoiceRange;
  /** Which date of a document counts. */
  type: 'tripDate' | 'confirmationDate';
}

export interface InvoiceFilters {
  period: InvoicePeriod;
  docType: DocumentType;
}

const oneOf = <Value extends string>(values: readonly Value[], text: string | null) => values.find((value) => value === text);

/** What an address asks for; otherwise the invoices of this year. Credit notes are looked up by the day of the trip. */
export function readInvoiceFilters(search: string, now = new Date()): InvoiceFilters {
  const query = new URLSearchParams(search);
  const year = query.get('year') ?? '';
  const docType = oneOf(DOCUMENT_TYPES, query.get('doctype')) ?? 'invoice';
  return {
    period: {
      year: /^[12]\d{3}$/.test(year) ? year : String(now.getFullYear()),
      range: oneOf(RANGES, query.get('range')) ?? 'all-quarters',
      type: docType === 'credit-note' ? 'tripDate' : 'confirmationDate',
    },
    docType,
  };
}

/** The first month of a part of the year, counted from 0, and how many there are. */
function monthsOf(range: InvoiceRange): [first: number, count: number] {
  if (range === 'all-quarters') return [0, 12];
  const quarter = oneOf(QUARTERS, range);
  return quarter ? [QUARTERS.indexOf(quarter) * 3, 3] : [(MONTHS as readonly string[]).indexOf(range), 1];
}

/** Whether a part of the year has begun. */
export const hasBegun = (range: InvoiceRange, year: string, now = new Date()) =>
  Number(year) !== now.getFullYear() || monthsOf(range)[0] <= now.getMonth();

/** This year and those before it, back to the one in which an account was opened. */
export function yearsSince(opened: string | undefined, now = new Date()): string[] {
  const thisYear = now.getFullYear();
  const first = Math.min(Number(opened?.slice(0, 4)) || thisYear, thisYear);
  return Array.from({ length: thisYear - first + 1 }, (_, ago) => String(thisYear - ago));
}

const PAGE_SIZE = 15;
/** A full last page may have another one behind it. */
export const mayHaveMore = (pages: readonly unknown[][]) => pages.flat().length === pages.length * PAGE_SIZE;

export async function fetchInvoices({ period: { year, range, type }, docType }: InvoiceFilters, page: number) {
  const [first, count] = monthsOf(range);
  logDispatch('FETCH_RESULTS');
  try {
    const items = await getInvoices({
      page,
      pageSize: PAGE_SIZE,
      dateType: type,
      from: toDateString(new Date(Number(year), first, 1)),
      to: toDateString(new Date(Number(year), first + count, 0)),
      type: docType === 'all' ? undefined : docType,
    });
    logDispatch('FETCH_RESULTS_SUCCESS', `page ${page}, ${items.length} results`);
    return items;
  } catch (failure) {
    logDispatch('FETCH_RESULTS_ERROR');
    throw failure;
  }
}

export type InvoiceFilterAction =
  | { type: 'SET_YEAR'; value: string }
  | { type: 'SET_DATE_RANGE'; value: InvoiceRange }
  | { type: 'SET_PERIOD_TYPE'; value: InvoicePeriod['type'] }
  | { type: 'SET_PERIOD_FILTER'; value: InvoicePeriod }
  | { type: 'SET_DOC_TYPE_FILTER'; value: DocumentType };

export function invoiceFiltersReducer(filters: InvoiceFilters, action: InvoiceFilterAction): InvoiceFilters {
  const withPeriod = (changes: Partial<InvoicePeriod>) => ({ ...filters, period: { ...filters.period, ...changes } });
  switch (action.type) {
    case 'SET_YEAR':
      return withPeriod({ year: action.value, range: 'all-quarters' });
    case 'SET_DATE_RANGE':
      return withPeriod({ range: action.value });
    case 'SET_PERIOD_TYPE':
      return withPeriod({ type: action.value, range: 'all-quarters' });
    case 'SET_PERIOD_FILTER':
      return withPeriod(action.value);
    case 'SET_DOC_TYPE_FILTER':
      return { ...filters, docType: action.value };
  }
}
