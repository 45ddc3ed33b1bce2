import { icon } from '../Icon';

/** A clock. */
export const HostingHoursIcon = icon({
  box: [20, 20],
  shape:
    'M10 0a10 10 0 1 1 0 20 10 10 0 0 1 0-20zM10 1.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17zM10.75 4.75v4.94l3.03 3.03-1.06 1.06-3.47-3.47v-5.56z',
});
