import { Hono } from 'hono';
import { notFound } from '../answers';

/** Companies that offer experiences to their people; the last one has sent no logo yet. */
const LOGOS: Readonly<Record<string, string | undefined>> = {
  avelor: '/cloudinary/image/upload/logos/avelor.png',
  fenmo: '/cloudinary/image/upload/logos/fenmo.png',
  krusetta: '/cloudinary/image/upload/b2b/krusetta/logo.png',
  lindholt: undefined,
};

export const partnerRoutes = new Hono().get('/api/v1/cobranding/company/:key', (c) => {
  const key = c.req.param('key').toLowerCase();
  return Object.hasOwn(LOGOS, key) ? c.json({ logoUrl: LOGOS[key] }) : notFound(c, 'This company is no partner');
});
