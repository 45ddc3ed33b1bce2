/*
 * Holds the two steps in which the host writes the title and the description of the offer. Both
 * work alike: the text starts from the offer, lives in the values of the step, must not be empty,
 * and is saved by an action of its own. `OfferText` draws the field for both and ties the error to
 * it.
 */
import { useId } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { OfferStep } from '../frame/OfferStep';
import { StepError } from '../frame/StepError';
import styles from './Steps.module.css';

export function TitleStep() {
  const { t } = useTranslation();
  const { title } = useOfferForm().offer.trip_details;
  const step = useOfferStep({
    name: 'title',
    page: 'Title page',
    start: { title },
    // Only an empty text is a problem. Nothing is trimmed, so a single space passes.
    problemOf: (values) => !values.title && t('PersonalizedOfferForm.TitlePage.emptyError'),
    save: (values) => offerFlux().actions.offerrequest.updateOfferTitle(values.title),
  });
  const heading = t('PersonalizedOfferForm.TitlePage.title');
  return (
    <OfferStep {...step.frame} title={heading} subTitle={t('PersonalizedOfferForm.TitlePage.subTitle')}>
      <p className={styles.HelpText}>{t('PersonalizedOfferForm.TitlePage.description')}</p>
      <OfferText
        rows={2}
        label={heading}
        data-test-id="po-title-editor"
        placeholder={t('PersonalizedOfferForm.TitlePage.placeholder')}
        value={step.values.title}
        error={step.error}
        onChange={(text) => step.change({ title: text })}
      />
    </OfferStep>
  );
}

/**
 * Differs from the title in its texts, its action and a taller field, five rows at first instead
 * of two.
 */
export function DescriptionStep() {
  const { t } = useTranslation();
  const { description } = useOfferForm().offer.trip_details;
  const step = useOfferStep({
    name: 'description',
    page: 'Description page',
    start: { description },
    problemOf: (values) => !values.description && t('PersonalizedOfferForm.DescriptionPage.emptyError'),
    // Hands over the text just as it was typed, line breaks included.
    save: (values) => offerFlux().actions.offerrequest.updateOfferDescription(values.description),
  });
  const heading = t('PersonalizedOfferForm.DescriptionPage.title');
  return (
    <OfferStep {...step.frame} title={heading}>
      <OfferText
        rows={5}
        label={heading}
        data-test-id="po-description-editor"
        placeholder={t('PersonalizedOfferForm.DescriptionPage.placeholder')}
        value={step.values.description}
        error={step.error}
        onChange={(text) => step.change({ description: text })}
      />
    </OfferStep>
  );
}

/**
 * What the two steps pass to their field. The value is kept by the step, so the field shows a
 * change only once `onChange` has brought it there.
 */
interface TextProps {
  label: string;
  rows: number;
  placeholder: string;
  value: string;
  error?: string;
  /**
   * Gets the bare text; `OfferText` takes it out of the event.
   */
  onChange: (text: string) => void;
  'data-test-id': string;
}

/**
 * Whatever isn't named here, such as value, placeholder and test id, goes on to the text area
 * through `field`. The label isn't drawn but given as `aria-label`, since the step already shows
 * the same words as its title.
 */
function OfferText({ label, rows, error, onChange, ...field }: TextProps) {
  // Links the field to its error for screen readers. `useId` gives each field an id of its own, so
  // two on one page wouldn't clash. The field refers to it only while there is an error.
  const errorId = useId();
  return (
    <div className={styles.Field}>
      <AutoGrowTextArea
        {...field}
        initialRows={rows}
        aria-label={label}
        aria-describedby={error && errorId}
        error={error}
        onChange={({ target }) => onChange(target.value)}
      />
      <StepError id={errorId}>{error}</StepError>
    </div>
  );
}
