import { Hono, type Context } from 'hono';
import type { BookAheadSetting } from 'core/records/agenda';
import { bookAheadTimes, noticeOf } from '../agenda/notice';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { findOffer } from '../market/market';
import { bodyOf, isCount, queryOf } from '../requests';
import { accountOf, realPersonOf } from '../sessions';

const NO_EXPERIENCE = 'This experience doesn’t exist';
const DAY = 24 * 60;

/** Settings are for the host, for whoever acts as the host, and for the staff. */
function withSetting(c: Context, answer: (key: string, isForAll: boolean) => Response | Promise<Response>) {
  const account = accountOf(c);
  if (!account) return notLoggedIn(c);
  const query = queryOf(c);
  const [hostId, experienceId] = [query.get('accountId') ?? '', query.get('experienceId')];
  if (hostId !== account.id && !realPersonOf(c)?.account.is_admin) return forbidden(c);
  if (!experienceId) return answer(hostId, true);
  const isHosts = findOffer(experienceId)?.experience.hosts.some(({ id }) => id === hostId);
  return isHosts ? answer(`${hostId}/${experienceId}`, false) : notFound(c, NO_EXPERIENCE);
}

/** How long before a tour guests have to book it: as the host wants it for all experiences, or for one. */
export const bookAheadRoutes = new Hono()
  .get('/api/v2/agenda/properties/', (c) =>
    withSetting(c, (key, isForAll) => {
      const minutes = isForAll ? noticeOf(c, key) : (bookAheadTimes(c).get(key) ?? null);
      return c.json<BookAheadSetting>({ bookAheadTimeMinutes: minutes });
    }),
  )
  .put('/api/v2/agenda/properties/', (c) =>
    withSetting(c, async (key) => {
      const { bookAheadTimeMinutes: minutes } = await bodyOf<BookAheadSetting>(c);
      if (!isCount(minutes, 1)) return badRequest(c, 'How many minutes?');
      bookAheadTimes(c).set(key, minutes);
      return c.json({});
    }),
  )
  /** What is confirmed at once can't ask for more than four days. */
  .get('/api/v1/experience/maximum-book-ahead-time-minutes/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    if (!offer) return notFound(c, NO_EXPERIENCE);
    return c.json(offer.experience.attributes.instantConfirmation === 'true' ? 4 * DAY : 14 * DAY);
  });
