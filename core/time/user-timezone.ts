import { format } from 'date-fns';
import { NOW_AT_LOAD } from './days';

/** How far the device's clock was from UTC when the program started: "+02:00". */
export const USER_TIMEZONE_OFFSET = format(NOW_AT_LOAD, 'xxxxx');
