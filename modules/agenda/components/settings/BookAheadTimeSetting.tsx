import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { BOOK_AHEAD_OPTIONS } from 'modules/agenda/book-ahead-options';
import { useBookAheadTime, useSaveBookAheadTime } from 'modules/agenda/use-book-ahead-time';
import { Loaded } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { BookAheadTimeInput } from './BookAheadTimeInput';
import styles from './BookAheadTime.module.css';

/** The notice for all that the host offers. */
export function BookAheadTimeSetting() {
  const { t } = useTranslation();
  const load = useBookAheadTime();
  const { save, isSaving, error } = useSaveBookAheadTime();
  const [chosen, setChosen] = useState<number>();
  return (
    <section>
      <h2 className={styles.Heading}>{t('HostAgenda.BookAheadTime.preferredTime')}</h2>
      <p>{t('HostAgenda.BookAheadTime.preferredTimeDescription')}</p>
      <Loaded from={load} skeleton={<LoadingDots className={styles.Skeleton} />}>
        {(hours) => (
          <>
            <BookAheadTimeInput hours={chosen ?? hours} times={BOOK_AHEAD_OPTIONS} onChange={setChosen} />
            <ValidationError error={error} />
            <div className={styles.Save}>
              {(chosen ?? hours) !== hours && (
                <Button fullWidth gradient isLoading={isSaving} onClick={() => void save(chosen!)}>
                  {t('HostAgenda.Settings.saveTime')}
                </Button>
              )}
            </div>
          </>
        )}
      </Loaded>
    </section>
  );
}
