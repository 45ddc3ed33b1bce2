/*
 * Fills the bottom bar with the price and the booking button, and unfolds a note about privacy on
 * request. The note's state lives here and is lost when the bar goes away; booking keeps no state
 * of its own but moves on to another address.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { MobileFooterBar } from 'modules/experience/components/book-block/MobileBookFooter';
import { experiencePath } from 'modules/experience/route-id';
import { usePricePerPerson } from 'modules/experience/use-price-per-person';
import { inviteLabel, PRIVATE_NOTE } from 'modules/online/group-texts';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './OnlineMobileFooter.module.css';

/** What the hour costs, and the way to its day and time. */
export function OnlineMobileFooter({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  // Folded at first. The same value drives aria-expanded and the note, so they agree.
  const [isExplained, setIsExplained] = useState(false);
  // Asks for the advertised price by option; the result is put into the translated text per
  // person.
  const price = usePricePerPerson(experience, { useAdvertisedPrice: true });
  // Shared by the price button and the note, so a press on either one folds the note again.
  const turn = () => setIsExplained(!isExplained);
  // Leads to the date and time step under the experience's own address, marked as a modal. The
  // label beside it counts friends without the guest: a maxPeople of 8 reads "Invite up to 7
  // friends".
  const book = () => browserHistory.push(experiencePath(experience, 'filters/date-time/'), { modal: true });
  return (
    <MobileFooterBar>
      <div className={styles.BookContainer}>
        <button type="button" className={styles.Pricing} aria-expanded={isExplained} onClick={turn}>
          <span>
            <b className={styles.Price}>{t('Common.Pricing.pp', { price })}</b> <span className={styles.Info}>?</span>
          </span>
          <span>{inviteLabel(experience.maxPeople)}</span>
        </button>
        <Button gradient onClick={book}>
          {t('ExperiencePage.BookBlock.bookNow')}
        </Button>
      </div>
      {isExplained && (
        <button type="button" className={styles.Explain} onClick={turn}>
          {PRIVATE_NOTE}
        </button>
      )}
    </MobileFooterBar>
  );
}
