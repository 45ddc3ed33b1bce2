/*
 * Writes the title, the description and the tags that link previews read for one invitation. The
 * path is built once, with the language prefix, and serves both the canonical link and the shared
 * address. Title, description and picture are each used for the Open Graph tags and for the
 * Twitter card, so both previews tell the same.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { InvitationBooking } from 'core/records/invitation';
import { productOrigin, settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';
import { toPlainText } from 'modules/experience/product-json-ld';
import { Head } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';

const DESCRIPTION = 'Join me on a Tavendi experience.';
/**
 * Resolved against the origin, since previews are drawn on other sites, where a relative address
 * would lead nowhere.
 */
const PICTURE = new URL(pageSettings.invitationPicture, productOrigin).href;

/** How the invitation looks where friends hand its link on. It is for them, not for search engines. */
export const InviteeHead = IncludeOnPlatforms(['marzel', 'server'])(({ booking }: { booking: InvitationBooking }) => {
  // The id is encoded, so that a slash or question mark in it cannot change the path.
  const path = withCurrentLanguagePrefix(`/invite/${encodeURIComponent(booking.id)}/`);
  const url = settings.productOrigin + path;
  const title = `${toPlainText(booking.title)} - Tavendi`;
  return (
    <>
      <Head>
        <link rel="canonical" href={`https://${settings.webHost}${path}`} />
        <title>{title}</title>
        <meta name="description" content={DESCRIPTION} />
        <meta name="robots" content="noindex" />
        <meta property="og:title" content={title} />
        <meta property="og:description" content={DESCRIPTION} />
        <meta property="og:type" content="website" />
        <meta property="og:url" content={url} />
        <meta property="og:image" content={PICTURE} />
      </Head>
      <TwitterCard url={url} title={title} description={DESCRIPTION} image={PICTURE} handle="Tavendi" />
    </>
  );
});
