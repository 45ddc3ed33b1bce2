import { useTranslation } from 'core/i18n/use-translation';
import { PictureIcon } from 'modules/icons/components/PictureIcon';
import { useOfferForm } from 'modules/offer/offer-form';
import { Button } from 'modules/ui/components/buttons/Button';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ExperienceBaseCard.module.css';

/** How much of its bar an effort fills, in percent. */
const EFFORTS = { 1: 5, 5: 25, 20: 100 };

interface Props {
  title: string;
  /** Missing for an offer that is made entirely to measure. */
  photo?: string;
  /** What the host still has to do. */
  minutes: keyof typeof EFFORTS;
  /** The guest has asked for it. */
  isRequested?: boolean;
  onSelect: () => void;
}

/** Something on which an offer can be based. */
export function ExperienceBaseCard({ title, photo, minutes, isRequested, onSelect }: Props) {
  const { t } = useTranslation();
  const Heading = useOfferForm().isMobile ? 'h2' : 'h3'; // a dialog's own heading is the second
  return (
    <li className={styles.ExperienceBaseCard}>
      <div className={styles.CardImage}>
        {photo ? (
          <Image animate src={photo} width={320} height={180} options={{ width: 320, height: 180, crop: 'fill' }} />
        ) : (
          <span className={styles.MissingImage}>
            <PictureIcon />
          </span>
        )}
        {isRequested && (
          <span className={styles.RequestedByGuest}>{t('PersonalizedOfferForm.ExperiencePage.requestedByGuest')}</span>
        )}
      </div>
      <p className={styles.TimeToComplete}>
        <span className={styles.ProgressBar}>
          <i style={{ width: `${EFFORTS[minutes]}%` }} />
        </span>
        {t('PersonalizedOfferForm.ExperiencePage.minsToComplete', { minutes })}
      </p>
      <Heading className={styles.CardTitle}>{title}</Heading>
      <Button
        invertedBorder
        size="S"
        type="button"
        aria-label={`${t('PersonalizedOfferForm.ExperiencePage.select')}: ${title}`}
        onClick={onSelect}
      >
        {t('PersonalizedOfferForm.ExperiencePage.select')}
      </Button>
    </li>
  );
}
