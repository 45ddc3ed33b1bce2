/*
 * Builds the title, description, share tags, canonical link and structured data for a host's page.
 * All of it comes from the host record and the reader's language, and one path feeds both the
 * share address and the canonical one. Fields that may be missing are filtered out before the
 * texts are joined.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import type { PublicHostProfile } from 'core/records/host';
import { settings } from 'core/settings';
import { toPlainText } from 'modules/experience/product-json-ld';
import { hostPath } from 'modules/locals/host-path';
import { canonicalUrl } from 'modules/page/canonical-url';
import { Head, toJsonLd } from 'modules/page/components/Head';
import { ShareHead } from 'modules/page/components/ShareHead';
import { formatCityName } from 'modules/places/display-names';

/** How search engines and link previews show a host. */
export const HostPageHead = IncludeOnPlatforms(['marzel'])(({ host }: { host: PublicHostProfile }) => {
  const { t, language } = useTranslation();
  const { firstName, personal_title, pretty_url, photo, address, spokenLanguages } = host;
  // Filtering first avoids a loose dash: a host without a personal title is shown by first name
  // alone.
  const title = [firstName, personal_title].filter(Boolean).map(toPlainText).join(' - ');
  // The greeting gets a full stop unless it already ends in a full stop, an exclamation mark or a
  // question mark, so that the next sentence can follow. "Hello" becomes "Hello." while "Hello!"
  // stays as it is. Without a city the sentence about it is dropped whole.
  const description = [
    t('HostPage.Greeting.niceToMeetYou').replace(/([^.!?])$/, '$1.'),
    address.city && `${t('HostPage.Details.iLiveIn', { city: formatCityName(address.city) })}.`,
    t('ExperiencePage.ExperienceHostDetails.ISpeak'),
    spokenLanguages?.join(', '),
  ]
    .filter(Boolean)
    .map(toPlainText)
    .join(' ');
  // Carries the language prefix, so the address named in the tags is that of the translation being
  // shown.
  const path = withLanguagePrefix(hostPath(pretty_url), language);
  const url = settings.productOrigin + path;
  // A relative photo path is completed with the product's origin, while an absolute address passes
  // through unchanged. This full form goes into the structured data; ShareHead receives the photo
  // as it is stored.
  const image = photo && new URL(photo, settings.productOrigin).href;
  const person = { url, '@context': 'http://schema.org', '@type': 'Person', givenName: firstName, image };
  return (
    <>
      <ShareHead title={title} description={description} url={url} type="profile" image={photo} gravity="faces" alt={firstName} />
      <Head>
        <title>{title}</title>
        <link rel="canonical" href={canonicalUrl('https:', path)} />
        <meta property="profile:first_name" content={firstName} />
        <script type="application/ld+json">{toJsonLd(person)}</script>
      </Head>
    </>
  );
});
