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

export const pageUrlOf = (experience: Experience) =>
  settings.productOrigin + withCurrentLanguagePrefix(experiencePath(experience));

function operator() {
  const { legalName, foundingDate, vatID, duns, country, city, postalCode, street, email, telephone, profiles } =
    pageSettings.operator;
  return {
    '@type': 'Organization',
    url: settings.productOrigin,
    name: 'Tavendi',
    legalName,
    foundingDate,
    vatID,
    duns,
    logo: `${settings.productOrigin}/assets/images/Tavendi-logo.svg`,
    address: {
      '@type': 'PostalAddress',
      addressCountry: country,
      addressLocality: city,
      postalCode,
      streetAddress: street,
      email,
    },
    sameAs: profiles.split(' ').filter(Boolean),
    contactPoint: [{ '@type': 'ContactPoint', telephone, contactType: 'Customer Service' }],
  };
}

/** An experience as search engines read it: a schema.org Product. */
export function buildProductJsonLd(experience: Experience) {
  const { id, title, teaser, mainPhoto, pricing, aggregates } = experience;
  const productID = `tavendi:experience:${id}`;
  const url = pageUrlOf(experience);
  return toJsonLd({
    '@context': 'http://schema.org',
    '@type': 'Product',
    name: toPlainText(title),
    image: new URL(mainPhoto, settings.productOrigin).href,
    description: toPlainText(teaser),
    productID,
    identifier: productID,
    mpn: productID,
    sku: id,
    url,
    offers: {
      '@type': 'Offer',
      availability: 'http://schema.org/OnlineOnly',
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
