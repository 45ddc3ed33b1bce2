import { Hono } from 'hono';
import { badRequest } from '../answers';

/** The service that mails our news: its form takes whatever looks like an address. */
export const newsRoutes = new Hono().post('/sandbox/news/forms/:id', async (c) => {
  const { email } = await c.req.parseBody();
  return /^\S+@\S+\.\S+$/.test(String(email)) ? c.json({ status: 'success' }) : badRequest(c, 'This is no address');
});
