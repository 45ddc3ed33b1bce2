import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import type { PublicHostProfile } from 'core/records/host';
import { settings } from 'core/settings';
import { toPlainText } from 'modules/experience/product-json-ld';
import { hostPath } from 'modules/locals/host-path';
import { Head, toJsonLd } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';
import { formatCityName } from 'modules/places/display-names';
import { canonicalUrl } from 'modules/shell/page-title';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';

/** Other sites fetch pictures by their whole address. */
const photoOf = ({ photo }: PublicHostProfile, width: number, height: number) =>
  photo && new URL(pictureUrl(photo, { width, height, crop: 'fill', gravity: 'faces' })!, settings.productOrigin).href;

/** How search engines and link previews show a host. */
export const HostPageHead = IncludeOnPlatforms(['marzel'])(({ host }: { host: PublicHostProfile }) => {
  const { t, language } = useTranslation();
  const { firstName, personal_title, pretty_url, photo, address, spokenLanguages } = host;
  const title = [firstName, personal_title].filter(Boolean).map(toPlainText).join(' - ');
  const description = [
    `${t('HostPage.Greeting.niceToMeetYou')}.`,
    address.city && `${t('HostPage.Details.iLiveIn', { city: formatCityName(address.city) })}.`,
    t('ExperiencePage.ExperienceHostDetails.ISpeak'),
    spokenLanguages?.join(', '),
  ]
    .filter(Boolean)
    .map(toPlainText)
    .join(' ');
  const path = withLanguagePrefix(hostPath(pretty_url), language);
  const url = settings.productOrigin + path;
  const person = { url, '@context': 'http://schema.org', '@type': 'Person', givenName: firstName, image: photo };
  return (
    <>
      <Head>
        <title>{title}</title>
        <meta name="description" content={description} />
        <link rel="canonical" href={canonicalUrl('https:', path)} />
        <meta property="og:title" content={title} />
        <meta property="og:url" content={url} />
        <meta property="og:description" content={description} />
        <meta property="og:image" content={photoOf(host, 1080, 1080)} />
        <meta property="og:image:width" content="1080" />
        <meta property="og:image:height" content="1080" />
        <meta property="og:type" content="profile" />
        <meta property="profile:first_name" content={firstName} />
        <script type="application/ld+json">{toJsonLd(person)}</script>
      </Head>
      <TwitterCard url={url} title={title} description={description} image={photoOf(host, 3000, 1570)} alt={firstName} />
    </>
  );
});
