import type { TextKey } from 'core/i18n/translator';
import { settings } from 'core/settings';

/** A company whose readers book with us under its colours. */
export interface B2BPartner {
  /** Also a tag of its experiences. */
  companyId: string;
  name: string;
  meta: { title: string; description: string };
  logo: string;
  background: string;
  /** For the bar in the partner's colour. */
  logoInBar: string;
  logoForWhite: string;
  brandColor: string;
  /** The longer texts have a place for `gift`, which stands out in them. */
  usps: { list: readonly TextKey[]; text: TextKey; shortText: TextKey; gift: TextKey };
}

const picture = (name: string) => `${settings.pictures}b2b/krusetta/${name}`;

export const B2B_PARTNERS: readonly B2BPartner[] = [
  {
    companyId: 'krusetta',
    name: 'Krusetta',
    meta: {
      title: 'Krusetta experiences powered by Tavendi',
      description:
        "Experience hidden gems with Krusetta Experiences powered by Tavendi. All experiences also come with three months of free access to Krusetta's Travel Guides, with guides to thousands of destinations.",
    },
    logo: picture('logo'),
    background: picture('background'),
    logoInBar: picture('logo-in-bar'),
    logoForWhite: picture('experience-card-logo'),
    brandColor: '#297CBB',
    usps: {
      list: ['Partners.Krusetta.curated', 'Partners.Krusetta.guided', 'Partners.Krusetta.friendly', 'Partners.Krusetta.neutral'],
      text: 'Partners.Krusetta.text',
      shortText: 'Partners.Krusetta.shortText',
      gift: 'Partners.Krusetta.guides',
    },
  },
];
