import type { Account } from 'core/records/account';
import { settings } from 'core/settings';

export interface NavbarCobranding {
  companyName: string;
  companyLogo?: string;
  imageOptions?: { height: number };
}

const logo = (name: string) => `${settings.pictures}logos/${name}.png`;

/** Companies whose people come by a link that names them. */
const NAVBAR_PARTNERS = new Map<string | null, NavbarCobranding>([
  ['avelor', { companyName: 'AVELOR', companyLogo: logo('avelor') }],
  ['fenmo', { companyName: 'Fenmo', companyLogo: logo('fenmo') }],
  ['lindholt', { companyName: 'Lindholt', companyLogo: logo('lindholt'), imageOptions: { height: 48 } }],
]);

/** The company that the bar shows itself with: the one that the address names, or else that of the account. */
export function getCobranding(search: string, account?: Account | null): NavbarCobranding | undefined {
  const named = NAVBAR_PARTNERS.get(new URLSearchParams(search).get('company'));
  if (named) return named;
  const { title, logo_url } = account?.company ?? {};
  return title ? { companyName: title, companyLogo: logo_url } : undefined;
}
