/*
 * Shows a switch whose position is read from the form and not kept here. A click sends the
 * opposite value to the store, and the box turns only when the form reports it back.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { FancyCheckbox } from 'modules/ui/components/inputs/FancyCheckbox';
import { OfferSection } from './OfferSection';
import styles from './OnlineToggle.module.css';

/** Moves the offer onto a video call, at once. */
export function OnlineToggle({ onChange }: { onChange?: () => void }) {
  const { t } = useTranslation();
  const { isOnline } = useOfferForm();
  const title = t('PersonalizedOfferForm.Online.title');
  return (
    <OfferSection title={title}>
      <div className={styles.OnlineToggle}>
        <p>{t('PersonalizedOfferForm.Online.text')}</p>
        <FancyCheckbox
          name="online"
          aria-label={title}
          checked={isOnline}
          onClick={() => {
            // The store is told first, so that onChange, where one is given, runs after the update
            // has been asked for.
            offerFlux().actions.offerrequest.updateOfferIsOnline(!isOnline);
            onChange?.();
          }}
        />
      </div>
    </OfferSection>
  );
}
