/*
 * Renders a host as a card with picture, name, title and city, and a link to their public page. It
 * takes all it shows from the host it is given and loads nothing itself, so a preview and a shared
 * card can look the same.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { formatCityName } from 'modules/places/display-names';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './LocalProfileCard.module.css';

/** A host as everybody sees them, or as their own account knows them. */
export interface SharedHost {
  id: string;
  photo?: string;
  /**
   * Used for the picture's description; the first name stands in when this is missing or empty.
   */
  fullName?: string;
  firstName: string;
  personal_title?: string;
  address?: { city?: string };
  /**
   * Preferred in the link to the host's page. Without it, or if it is empty, the id takes its
   * place.
   */
  pretty_url?: string;
}

/** Introduces a host within a conversation. */
export function LocalProfileCard({ host }: { host: SharedHost }) {
  const { t } = useTranslation();
  return (
    <article className={styles.Card}>
      <Image
        animate
        src={host.photo}
        options={{ width: 480, height: 270, crop: 'fill', gravity: 'face' }}
        alt={t('Inbox.Share.hostPicture', { name: host.fullName || host.firstName })}
        className={styles.Photo}
      />
      <h3 className={styles.Name}>
        <span>{host.firstName}</span> <span className={styles.Title}>{host.personal_title}</span>
      </h3>
      <div className={styles.Footer}>
        <p>
          {t('Inbox.Share.yourLocalIn')}
          <br />
          <b>{formatCityName(host.address?.city)}</b>
        </p>
        <LinkButton size="S" to={`/host/${host.pretty_url || host.id}/`}>
          {t('Inbox.Share.moreAboutMe')}
        </LinkButton>
      </div>
    </article>
  );
}
