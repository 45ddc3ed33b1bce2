import { useTranslation } from 'core/i18n/use-translation';
import { getPricePerPerson } from 'core/prices/price-per-person';
import type { Experience } from 'core/records/experience';
import { useCurrency } from 'modules/currency/use-currency';
import { ChooserModal } from 'modules/ui/components/layers/ChooserModal';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import styles from './PeopleSelectorOverlay.module.css';

interface Props {
  /** The party that the counters start at. The price follows when the changed numbers come back here. */
  adults: number;
  children: number;
  /** The largest party, adults and children together. */
  maxPeople?: number;
  onNumberOfPeopleChanged: (adults: number, children: number) => void;
  /** Shows what each of the party pays. */
  experience?: Pick<Experience, 'is_family_friendly' | 'pricing' | 'experienceDiscount'>;
  buttonText?: string;
  /** Closes when missing. */
  onSave?: () => void;
  onClose: () => void;
  isSaving?: boolean;
  /** Why saving failed. */
  error?: string;
}

/** Chooses how many people come along. Every change leaves at once. */
export function PeopleSelectorOverlay(props: Props) {
  const { adults, children, maxPeople, onNumberOfPeopleChanged, experience, buttonText, onClose, onSave = onClose } = props;
  const { t } = useTranslation();
  const { currency } = useCurrency().state;
  return (
    <ChooserModal
      className={styles.PeopleSelectorModal}
      title={t('Forms.Labels.numberOfPeople')}
      saveText={buttonText || t('Forms.Buttons.save')}
      isSaving={props.isSaving}
      onSave={onSave}
      onClose={onClose}
    >
      <NrOfPeopleSelector
        nrOfAdultsInitialValue={adults}
        nrOfChildrenInitialValue={children}
        maxPeople={maxPeople || 20}
        onChange={onNumberOfPeopleChanged}
      />
      {experience && (
        <p className={styles['PeopleSelectorOverlay-price']}>
          {t('CheckoutPage.BookingDetails.pricePerPerson')}{' '}
          <strong>{getPricePerPerson(experience, currency, adults, children)}</strong>
        </p>
      )}
      {experience?.is_family_friendly && <p className={styles['PeopleSelectorOverlay-kidsForFree']}>{t('Common.kidsForFree')}</p>}
      {props.error && (
        <p role="alert" className={styles.Error}>
          {props.error}
        </p>
      )}
    </ChooserModal>
  );
}
