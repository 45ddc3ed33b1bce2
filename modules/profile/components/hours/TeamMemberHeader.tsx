/*
 * Shows a picture of a team member beside a line that says from whom the message is, with name and
 * role.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './HoursHeaders.module.css';

/** Who of the team speaks to the host. */
export function TeamMemberHeader({ image, name, role }: { image: string; name: string; role: string }) {
  const { t } = useTranslation();
  // Used twice, so that the picture is requested in the very size in which it is shown.
  const size = { width: 96, height: 112 };
  return (
    <div className={styles.TeamMember}>
      <Image {...size} src={image} options={{ ...size, crop: 'fill' }} alt={`${name} - ${role}`} />
      <p>
        {t('HostProfile.Hours.messageFrom')}
        <br />
        <strong>{name}</strong> · {role}
      </p>
    </div>
  );
}
