/*
 * Sets the title, the description and the sharing tags of the online experiences page, for search
 * engines and link previews. All the texts are constants, and only the address varies, with the
 * current language. The photo helper builds both share pictures from one source, in the size each
 * preview gets.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { settings } from 'core/settings';
import { Head } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';

const TITLE = 'Tavendi live - Connect online with local hosts worldwide';
const DESCRIPTION =
  'Can’t make it to your planned destination? Take one of our online experiences with a passionate local in your own home.';

/** Pictures are shown elsewhere too, so their addresses are whole. */
const photo = (width: number, height: number) =>
  new URL(
    pictureUrl(`${settings.pictures}website/online-share.jpg`, { width, height, gravity: 'center' })!,
    settings.productOrigin,
  ).href;

/** How search engines and links show the online experiences. */
export const OnlineHeadTags = IncludeOnPlatforms(['marzel'])(() => {
  // Holds neither a category nor a query, so shared links are credited to the one general page in
  // the reader's language.
  const url = settings.productOrigin + withCurrentLanguagePrefix('/online/');
  // The width and height tags repeat the size handed to photo for the Open Graph picture, 1080 by
  // 1080. Change all of them together, or the preview is told a wrong size.
  return (
    <>
      <Head>
        <title>{TITLE}</title>
        <meta name="description" content={DESCRIPTION} />
        <meta property="og:title" content={TITLE} />
        <meta property="og:url" content={url} />
        <meta property="og:description" content={DESCRIPTION} />
        <meta property="og:image" content={photo(1080, 1080)} />
        <meta property="og:image:width" content="1080" />
        <meta property="og:image:height" content="1080" />
        <meta property="og:type" content="website" />
      </Head>
      <TwitterCard url={url} title={TITLE} description={DESCRIPTION} image={photo(3000, 1570)} alt="Tavendi live" />
    </>
  );
});
