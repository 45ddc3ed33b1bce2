/*
 * Loads the general notice, lets the host change it and saves it on request. The stored value and
 * the unsaved choice meet in `draw`, which serves a loaded value as well as an empty one.
 */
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

/** What the slider shows to a host who hasn't set a notice yet. */
const FIRST_HOURS = 3;

/** The notice for all that the host offers. */
export function BookAheadTimeSetting() {
  const { t } = useTranslation();
  const load = useBookAheadTime();
  const saving = useSaveBookAheadTime();
  // Undefined until the slider is moved. From then on the choice goes before the stored value,
  // also when a new one is loaded.
  const [chosen, setChosen] = useState<number>();

  // With nothing stored and nothing chosen the slider stands at 3. As 3 isn't null, the save
  // button shows at once, and the host can accept that value without moving anything. With 24
  // stored, the button appears on a move to 48 and goes again on the way back to 24.
  const draw = (stored: number | null) => {
    // `??` passes over null and undefined but keeps 0, which `||` would replace.
    const hours = chosen ?? stored ?? FIRST_HOURS;
    return (
      <>
        <BookAheadTimeInput hours={hours} times={BOOK_AHEAD_OPTIONS} onChange={setChosen} />
        <ValidationError error={saving.error} />
        <div className={styles.Save}>
          {/* After a failed try nobody knows what is stored. */}
          {(hours !== stored || saving.error) && (
            <Button fullWidth gradient isLoading={saving.isRunning} onClick={() => void saving.run(hours)}>
              {t('HostAgenda.Settings.saveTime')}
            </Button>
          )}
        </div>
      </>
    );
  };
  return (
    <section>
      <h2 className={styles.Heading}>{t('HostAgenda.BookAheadTime.preferredTime')}</h2>
      <p>{t('HostAgenda.BookAheadTime.preferredTimeDescription')}</p>
      <Loaded from={load} skeleton={<LoadingDots className={styles.Skeleton} />} empty={draw(null)}>
        {draw}
      </Loaded>
    </section>
  );
}
