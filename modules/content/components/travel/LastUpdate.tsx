import { format, parseISO } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './LastUpdate.module.css';

/** The moment as clocks in the editors' office show it, whatever the reader's own do. */
const inOffice = (date: string) => new Date(parseISO(date).toLocaleString('en-US', { timeZone: 'Europe/Amsterdam' }));

/** When a document was last published. */
export function LastUpdate({ date }: { date?: string | null }) {
  const { t, language } = useTranslation();
  const writeDate = useDateText();
  const written = (moment: Date) =>
    language === 'en' ? format(moment, 'do MMMM, h:mma') : `${writeDate(moment, 'day')}, ${format(moment, 'H:mm')}`;
  return (
    <p className={styles.LastUpdate}>
      {t('TravelSafely.Update.updated')}{' '}
      {date ? <time dateTime={date}>{written(inOffice(date))} CET</time> : t('TravelSafely.Update.unpublished')}
    </p>
  );
}
