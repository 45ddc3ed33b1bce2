/*
 * Turns an experience into the structured data that describes it as a product with an offer, a
 * brand and, where guests have reviewed it, a rating. Text from hosts is flattened first,
 * addresses are made absolute, and the finished object goes through `toJsonLd`. Fields of the
 * operator that are empty are left out rather than sent blank.
 */
import { addYears } from 'date-fns';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';
import { toDateString } from 'core/time/days';
import { toJsonLd } from 'modules/page/components/Head';
import { experiencePath } from './route-id';

/** What a host wrote, in one line and without tags. */
export const toPlainText = (text?: string | null) => (text ?? '').replace(/<[^>]*>/g, '').replace(/\r\n|[\r\n]/g, ' ');

/**
 * The path begins with "/", and the language prefix is added to it before the origin goes in
 * front. The result serves both the product and its offer.
 */
export const pageUrlOf = (experience: Experience) =>
  settings.productOrigin + withCurrentLanguagePrefix(experiencePath(experience));

/** With its host: readers elsewhere have none to add. */
export const pictureOf = ({ mainPhoto }: Pick<Experience, 'mainPhoto'>) => new URL(mainPhoto, settings.productOrigin).href;

/** A record without what nobody has entered. */
const withoutGaps = (record: Record<string, string>) => Object.fromEntries(Object.entries(record).filter(([, text]) => text));

/**
 * Empty settings leave no trace: blank texts are filtered out, and an empty telephone spreads
 * nothing, so `contactPoint` is absent. Profiles are one text separated by spaces; filtering drops
 * the empty pieces, so no profiles give an empty list.
 */
function operator() {
  const { legalName, foundingDate, vatID, duns, country, city, postalCode, street, email, telephone, profiles } =
    pageSettings.operator;
  return {
    '@type': 'Organization',
    url: settings.productOrigin,
    name: 'Tavendi',
    ...withoutGaps({ legalName, foundingDate, vatID, duns }),
    logo: `${settings.productOrigin}/icons/mark.svg`,
    address: {
      '@type': 'PostalAddress',
      ...withoutGaps({ addressCountry: country, addressLocality: city, postalCode, streetAddress: street, email }),
    },
    sameAs: profiles.split(' ').filter(Boolean),
    ...(telephone && { contactPoint: [{ '@type': 'ContactPoint', telephone, contactType: 'Customer Service' }] }),
  };
}

/** An experience as search engines read it: a schema.org Product. */
export function buildProductJsonLd(experience: Experience) {
  // The flag only decides the availability: when it is true the offer is "OutOfStock", otherwise
  // "OnlineOnly".
  const { id, title, teaser, pricing, aggregates, wasPublishedIsStillApproved: isInactive } = experience;
  // Product id, identifier and mpn share this prefixed form, while `sku` keeps the bare id.
  const productID = `tavendi:experience:${id}`;
  const url = pageUrlOf(experience);
  // The price is valid until one year after the moment of building. With a review count of 0 the
  // last spread adds nothing; otherwise the rating is capped at 5, so it can't exceed
  // `bestRating`.
  return toJsonLd({
    '@context': 'http://schema.org',
    '@type': 'Product',
    name: toPlainText(title),
    image: pictureOf(experience),
    description: toPlainText(teaser),
    productID,
    identifier: productID,
    mpn: productID,
    sku: id,
    url,
    offers: {
      '@type': 'Offer',
      availability: `http://schema.org/${isInactive ? 'OutOfStock' : 'OnlineOnly'}`,
      price: pricing.advertised_price_origin.amount.value,
      priceCurrency: 'EUR',
      url,
      priceValidUntil: toDateString(addYears(new Date(), 1)),
    },
    brand: operator(),
    ...(aggregates.reviews_count > 0 && {
      aggregateRating: {
        '@type': 'AggregateRating',
        ratingValue: Math.min(aggregates.experience_rating, 5),
        bestRating: 5,
        worstRating: 1,
        reviewCount: aggregates.reviews_count,
      },
    }),
  });
}
