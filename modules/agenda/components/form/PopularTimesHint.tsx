import { useTranslation } from 'core/i18n/use-translation';
import { popularTimesOf, touchesPopularTimes } from 'modules/agenda/popular-times';
import { useAccount } from 'modules/auth/use-account';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './EventForm.module.css';

type Ranges = NonNullable<ReturnType<typeof popularTimesOf>>;

/** The popular times of the host's city, when an event begins or ends within them. */
export function useTouchedPopularTimes(times: Parameters<typeof touchesPopularTimes>[1]) {
  const ranges = popularTimesOf(useAccount().account);
  return ranges && touchesPopularTimes(ranges, times) ? ranges : undefined;
}

/** Asks the host to keep the times open at which most guests come. */
export function PopularTimesHint({ ranges }: { ranges: Ranges }) {
  const { t } = useTranslation();
  const [popularTimeRange1, popularTimeRange2] = ranges.map((range) => range.join(' – '));
  return (
    <p className={styles.Hint}>
      <WarningIcon width={20} height={18} className={styles.HintIcon} />
      <Strong weight="semi-bold">
        {t('HostAgenda.EventForm.timeslotsDescription', { popularTimeRange1, popularTimeRange2 })}
      </Strong>
    </p>
  );
}
