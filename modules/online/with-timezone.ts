import { format } from 'date-fns';

/** A guest's message with their clock below it, so that the host can propose times that suit. */
export const withTimezone = (message: string) => `${message} \n \nTimezone: ${format(new Date(), 'zzzz')}`;
