/*
 * Tells a guest that the preferred host is away on the chosen day and points to the other hosts.
 * Up to three of their faces are shown, the first is named, and a link leads to the list of hosts
 * with the day kept in the query. Without other hosts, just the message about the absent one
 * remains.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import type { DateString } from 'core/time/days';
import { experiencePath } from 'modules/experience/route-id';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './NotAvailableBlock.module.css';

/**
 * Serves both as the size on the page and, with a crop, as the size asked of the image service.
 */
const FACE = { width: 48, height: 48 };

interface Props {
  experience: Experience;
  preferredHost: ExperienceHost;
  selectedDate: DateString;
}

/** The host for whom the guest came is away on the chosen day: others may be there. */
export function NotAvailableBlock({ experience, preferredHost, selectedDate }: Props) {
  const { t } = useTranslation();
  const others = experience.hosts.filter(({ id }) => id !== preferredHost.id);
  // Undefined if the preferred host is the sole one, in which case both the text and the link are
  // left out.
  const [first] = others;
  const isOnlyOne = others.length === 1;
  // Those besides the one who is named. With 4 others the text gets the first name and the number
  // 3. For a single other host the text without a number is used, and the -1 of an empty list is
  // not shown.
  const nrOfLocals = others.length - 1;
  return (
    <div className={styles.NotAvailableBlock} role="status">
      <div className={styles.Faces}>
        {others.slice(0, 3).map(({ id, firstName, photo }) => (
          <Image key={id} animate src={photo} alt={`Host ${firstName}`} {...FACE} options={{ ...FACE, crop: 'thumb' }} />
        ))}
      </div>
      <div className={styles.Text}>
        <strong>{t('ExperiencePage.LocalNotAvailable.title', { hostName: preferredHost.firstName })}</strong>
        {first && (
          <p>
            {isOnlyOne
              ? t('ExperiencePage.LocalNotAvailable.otherLocal', { hostName: first.firstName })
              : t('ExperiencePage.LocalNotAvailable.otherLocals', { hostName: first.firstName, nrOfLocals })}
          </p>
        )}
      </div>
      {first && (
        <div data-test-id="NotAvailableButtonContainer">
          <LinkButton invertedBorder size="S" to={`${experiencePath(experience, 'locals/')}?date=${selectedDate}`}>
            {isOnlyOne
              ? t('ExperiencePage.BookBlock.bookLocal', { hostName: first.firstName })
              : t('ExperiencePage.BookBlock.bookDifferentLocal')}
          </LinkButton>
        </div>
      )}
    </div>
  );
}
