import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { EXCLUDED_EXPERIENCE_ID } from 'core/settings/pages';
import { experiencePath } from './route-id';

/** What the page of an experience is about: one host, or all of them while there is a choice. */
export interface PageSubject {
  experience: Experience;
  /** Several hosts lead the experience, and none is chosen. */
  isOriginals: boolean;
  /** The one of several hosts for whom the guest came. */
  preferredHost?: ExperienceHost;
  /** Who speaks on the page. */
  host: ExperienceHost;
  city: string;
}

export function getPageSubject(experience: Experience, hostId: string | null): PageSubject {
  const { is_originals, hosts, account, clean_city, city, area } = experience;
  const preferredHost = is_originals ? hosts.find(({ id }) => id === hostId) : undefined;
  return {
    experience,
    isOriginals: is_originals && !preferredHost,
    preferredHost,
    host: preferredHost ?? account,
    city: clean_city || city || area,
  };
}

/** The form in which a guest asks to change the plan. Of several hosts, the one who is first in line for it answers. */
export function getCustomizationLink(experience: Experience) {
  const order = ({ personalizedOfferOrder = 0 }: ExperienceHost) => personalizedOfferOrder;
  const { is_originals, hosts, account } = experience;
  const [first] = is_originals ? [...hosts].sort((a, b) => order(b) - order(a)) : [account];
  if (!first) return experiencePath(experience);
  return `${experiencePath(experience, `contact/${encodeURIComponent(first.id)}/personalize-offer/`)}?origin=plan`;
}

export const isBikeTourOfSeveralHosts = ({ attributes, is_originals }: Experience) =>
  is_originals && attributes.transportMode === 'bicycleTour';

export const isCancelable = ({ id }: Experience) => id !== EXCLUDED_EXPERIENCE_ID;
