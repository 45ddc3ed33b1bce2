import { parseUrl } from 'core/http/parse-url';
import { useTranslation } from 'core/i18n/use-translation';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';

/** The address of a video call, which greets its visitor by name. Only web pages are calls. */
function addressOf(link: string, firstName: string) {
  const url = parseUrl(link);
  if (!url || !/^https?:/.test(link)) return undefined;
  url.searchParams.set('displayName', firstName);
  return url.href;
}

/** Where an online experience takes place. */
export function VideoLink({ link, firstName }: { link: string; firstName: string }) {
  const { t } = useTranslation();
  const url = addressOf(link, firstName);
  return (
    <DetailsBlock title={t('BookingDetails.Meeting.videoLink')}>
      {url ? (
        <ExternalLinkButton plain href={url} target="_blank" className={styles.VideoLink}>
          {url}
        </ExternalLinkButton>
      ) : (
        link
      )}
    </DetailsBlock>
  );
}
