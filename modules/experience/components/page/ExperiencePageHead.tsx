/*
 * Fills the document head for an experience with its title, description, canonical link and
 * preview tags, and adds the structured product data. The wrapper limits it to the platforms it
 * lists. Title, address and picture are worked out once and shared by the Open Graph tags and the
 * Twitter card, so the two previews agree.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { settings } from 'core/settings';
import type { Experience } from 'core/records/experience';
import { pageUrlOf, pictureOf, toPlainText } from 'modules/experience/product-json-ld';
import { Head } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';
import { withProductName } from 'modules/page/product-title';
import { ProductJsonLd } from './ProductJsonLd';

/** How search engines and link previews show the page of an experience. */
export const ExperiencePageHead = IncludeOnPlatforms(['marzel', 'server'])(({ experience }: { experience: Experience }) => {
  const { teaser, aggregates, address, city, country, pricing } = experience;
  // Made plain before the product name is added, since a title tag shows markup as text.
  const title = withProductName(toPlainText(experience.title));
  const url = pageUrlOf(experience);
  const picture = pictureOf(experience);
  const isOnline = experience.experienceType === 'online';
  // Meant for the previews; the ordinary `description` carries the teaser instead.
  const invitation = isOnline
    ? 'Check out this Tavendi Live experience'
    : `Check out this experience in ${experience.clean_city}`;
  // The canonical link takes only the path of `url` and puts it behind the configured web host, so
  // a query or hash would drop out. Only a strict `true` in `is_connect` asks search engines to
  // stay away. Coordinates are read for on-site experiences alone, so an online one needs no
  // `address.location`, and a missing coordinate becomes empty text rather than the word
  // "undefined".
  return (
    <>
      <Head>
        <link rel="canonical" href={`https://${settings.webHost}${new URL(url).pathname}`} />
        <title>{title}</title>
        <meta name="description" content={teaser} />
        <meta property="og:title" content={title} />
        <meta property="og:url" content={url} />
        <meta property="og:description" content={invitation} />
        <meta property="og:image" content={picture} />
        <meta property="og:type" content="product" />
        <meta property="product:price:amount" content={String(pricing.advertised_price_origin.amount.value)} />
        <meta property="product:price:currency" content="EUR" />
        <meta property="og:rating" content={String(aggregates.experience_rating)} />
        <meta property="og:rating:scale" content="5" />
        {experience.is_connect === true && <meta name="robots" content="noindex, nofollow" />}
      </Head>
      <TwitterCard url={url} title={title} description={invitation} image={picture} handle="Tavendi" />
      {!isOnline && (
        <Head>
          <meta property="og:latitude" content={String(address.location.lat || '')} />
          <meta property="og:longitude" content={String(address.location.lon || '')} />
          <meta property="og:place:locality" content={city} />
          <meta property="og:place:region" content={country} />
        </Head>
      )}
      <ProductJsonLd experience={experience} />
    </>
  );
});
