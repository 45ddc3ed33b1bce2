import { format } from 'date-fns';
import { NOW_AT_LOAD } from './days';

/**
 * How far the device's clock is from UTC, "+02:00", when the program started. To be printed only: another day may lie on
 * the other side of a clock change, so times are converted with the device's zone at their own instant.
 */
export const USER_TIMEZONE_OFFSET = format(NOW_AT_LOAD, 'xxxxx');
