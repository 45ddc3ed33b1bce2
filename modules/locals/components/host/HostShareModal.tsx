/*
 * Fills the share dialog for a host from the pretty_url and photo of the record. It keeps no open
 * or closed state: being mounted is being open, and closing is a step in the browser history.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { PublicHostProfile } from 'core/records/host';
import { hostPath } from 'modules/locals/host-path';
import { SHARE_TEXT, shareUrlOf } from 'modules/locals/share-host';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { ShareDialog } from 'modules/ui/components/sharing/ShareDialog';

/** Hands on the address of a host's page. */
export function HostShareModal({ host: { pretty_url, photo } }: { host: PublicHostProfile }) {
  const { t } = useTranslation();
  const url = shareUrlOf(pretty_url);
  // The tweet is text and address in one string, while the mail splits them into subject and body.
  return (
    <ShareDialog
      title={t('HostPage.Share.profile')}
      url={url}
      tweet={`${SHARE_TEXT} ${url}`}
      mail={{ subject: SHARE_TEXT, body: url }}
      onShare={(network) => Analytics.track('Host page', 'Share', network)}
      onClose={() => browserHistory.goBack(hostPath(pretty_url))}
    >
      <Avatar size={88} url={photo} />
    </ShareDialog>
  );
}
