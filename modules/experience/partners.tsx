/*
 * Holds the texts, pictures and colour for each partner whose readers book here. The entries are
 * plain constants built once when the module loads, and the picture addresses are put together
 * from the settings at that moment. Longer texts are React nodes, so that a phrase can stand out
 * inside them.
 */
import type { ReactNode } from 'react';
import { settings } from 'core/settings';
import { Strong } from 'modules/ui/components/text/Strong';

/** A company whose readers book with us under its colours. */
export interface B2BPartner {
  /** Also a tag of its experiences. */
  companyId: string;
  name: string;
  /**
   * Plain strings, without markup. The description has the same wording as `usps.text`, so a
   * change to one usually concerns the other.
   */
  meta: { title: string; description: string };
  logo: string;
  background: string;
  /** For the bar in the partner's colour. */
  logoInBar: string;
  logoForWhite: string;
  brandColor: string;
  usps: { list: readonly string[]; text: ReactNode; shortText: ReactNode };
}

/**
 * One element used in both longer texts, which keeps the emphasised words the same in each.
 */
const FREE_GUIDES = <Strong weight="semi-bold">free access to Krusetta's Travel Guides</Strong>;
/**
 * The folder belongs to this one partner: `picture('logo')` ends in "b2b/krusetta/logo". An entry
 * for another partner needs a folder of its own.
 */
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
      list: ['Curated by Krusetta', 'Guided by local experts', 'Friendly to your wallet', 'Always carbon neutral'],
      text: (
        <>
          Experience hidden gems with Krusetta Experiences powered by Tavendi. All experiences also come with three months of{' '}
          {FREE_GUIDES}, with guides to thousands of destinations.
        </>
      ),
      shortText: <>This experience comes with three months of {FREE_GUIDES}, with guides to thousands of destinations.</>,
    },
  },
];
