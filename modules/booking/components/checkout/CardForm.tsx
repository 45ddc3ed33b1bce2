/*
 * Collects card details, checks them and hands them to the checkout in encrypted form. Keystrokes
 * pass through a filter for their field, then through change, which resets the shared payment and
 * updates the form's values; checking and sending both build the card from those values with
 * cardOf. The card number is held as bare digits and grouped only for display, which is why its
 * field has to look after the caret itself.
 */
import { useLayoutEffect, useRef, useState, type ChangeEvent, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { formatCreditCard } from 'core/text/format-card-number';
import {
  cardKindOf,
  caretAfter,
  digitsOf,
  formatExpiry,
  isExpired,
  readExpiry,
  type CardKind,
} from 'modules/booking/checkout/card-texts';
import { isUnderWay } from 'modules/booking/checkout/checkout-reducer';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { amountToPay } from 'modules/booking/trip-values';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Input } from 'modules/ui/components/inputs/Input';
import { checkCard, encryptCard } from 'platform/card-encryption';
import styles from './CardForm.module.css';
import { CardMark } from './CardPictures';
import { PaymentError } from './PaymentError';
import { SecurityCodeHelp } from './SecurityCodeHelp';

/** The fields go by the names that browsers fill cards in by. */
const EMPTY = { ccname: '', cardnumber: '', 'cc-exp': '', cvc: '' };

/** Takes a card, and sends it on as only the payment provider can read it. What is typed lives in this form alone. */
export default function CardForm({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  const { actions, payment } = useCheckout();
  // Set once, when the form is first rendered, so that checking and sending carry the same time
  // however often the guest types or tries again.
  const [generationtime] = useState(() => new Date().toISOString());

  // The one place where field names become the names that checkCard and encryptCard take. The
  // expiry is a single text in the form and is split by readExpiry, so its parts can be missing
  // while it is incomplete.
  const cardOf = (values: typeof EMPTY) => ({
    holderName: values.ccname,
    number: values.cardnumber,
    ...readExpiry(values['cc-exp']),
    cvc: values.cvc,
    generationtime,
  });
  const form = useForm({
    start: EMPTY,
    // Gives a text for each field that is wrong and null for one that is right, under the same
    // keys as EMPTY, so that each message lands at its field.
    check(values) {
      const card = cardOf(values);
      // These are verdicts on the fields, not the values typed: a truthy one means that the field
      // passed. The values themselves stay in card.
      const { holderName, number, month, year, cvc } = checkCard(card);
      // Month and year share one field and so one message. Expiry is looked at before this text is
      // used, so a past date is called expired even if its year was turned down as well; an
      // incomplete date gets the general text.
      const dateError = month && year ? null : t('CheckoutPage.CreditCardForm.dateWrong');
      return {
        ccname: holderName ? null : t('CheckoutPage.CreditCardForm.nameMissing'),
        cardnumber: number ? null : t('CheckoutPage.CreditCardForm.numberWrong'),
        'cc-exp': month && card.expiryYear && isExpired(card) ? t('CheckoutPage.CreditCardForm.expired') : dateError,
        cvc: cvc ? null : t('CheckoutPage.CreditCardForm.codeWrong'),
      };
    },
    // Encryption happens at the moment of sending, so the action receives the trip and the
    // encrypted card, but never the plain values.
    send: (values) => actions.payWithCreditCard(trip, encryptCard(cardOf(values))),
  });
  const { values } = form;
  // Derived anew from the digits at each render instead of being stored, so the grouping, the card
  // mark and the help for the security code follow the same kind.
  const kind = cardKindOf(values.cardnumber);

  // Every field changes its value through here. Calling form.change directly would leave the
  // checkout with the state of a payment that was tried with the former card details.
  function change(changes: Partial<typeof EMPTY>) {
    actions.resetPayment();
    form.change(changes);
  }
  const onCode = ({ currentTarget: { value } }: ChangeEvent<HTMLInputElement>) => {
    // Input that doesn't fit is dropped whole, not trimmed: "123" becoming "123a" or "12345"
    // leaves the value as it was. The empty text passes, or the field couldn't be cleared.
    if (/^\d{0,4}$/.test(value)) change({ cvc: value });
  };
  const onExpiry = ({ currentTarget: { value } }: ChangeEvent<HTMLInputElement>) => {
    // The former text goes in along with the new one, so the result can depend on what the edit
    // did to it. Undefined means refused; comparing with it, and not testing for truth, lets an
    // empty text through.
    const date = formatExpiry(value, values['cc-exp']);
    if (date !== undefined) change({ 'cc-exp': date });
  };

  return (
    <form {...form.props} name="ccform" className={styles.CardForm}>
      <Input
        {...form.field('ccname')}
        alwaysShowLabel
        required
        autoComplete="cc-name"
        autoCorrect="off"
        spellCheck={false}
        data-encrypted-name="holderName"
        labelName={t('CheckoutPage.CreditCardForm.nameOnCard')}
        placeholder={t('CheckoutPage.CreditCardForm.nameOnCard')}
        onChange={({ currentTarget }) => change({ ccname: currentTarget.value })}
      />
      <CardNumberInput
        kind={kind}
        value={values.cardnumber}
        error={form.errors.cardnumber}
        onChange={(cardnumber) => change({ cardnumber })}
      />
      <Input
        {...form.field('cc-exp')}
        alwaysShowLabel
        required
        className={styles.Half}
        type="tel"
        inputMode="numeric"
        autoComplete="cc-exp"
        maxLength={7}
        data-encrypted-name="expiryDate"
        labelName={t('CheckoutPage.CreditCardForm.expiryDate')}
        placeholder={t('CheckoutPage.CreditCardForm.datePattern')}
        onChange={onExpiry}
      />
      <WithEnd end={<SecurityCodeHelp cardType={kind.type} />}>
        <Input
          {...form.field('cvc')}
          alwaysShowLabel
          required
          type="tel"
          inputMode="numeric"
          autoComplete="cc-csc"
          data-encrypted-name="cvc"
          labelName={t('CheckoutPage.CreditCardForm.securityCode')}
          placeholder={t('CheckoutPage.CreditCardForm.code')}
          onChange={onCode}
        />
      </WithEnd>
      {form.error ? <ValidationError error={form.error} /> : <PaymentError trip={trip} />}
      <div className={styles.Pay}>
        <SubmitButton
          size="L"
          text={t('CheckoutPage.CreditCardForm.payAmount', { amount: amountToPay(trip) })}
          loading={isUnderWay(payment)}
        />
      </div>
    </form>
  );
}

/** A field with something that stands in its right end. */
const WithEnd = ({ end, children }: { end: ReactNode; children: ReactNode }) => (
  <div className={styles.WithEnd}>
    {children}
    <span className={styles.End}>{end}</span>
  </div>
);

/**
 * The parent owns the digits and the kind derived from them; the field only reports digits that
 * fit a card.
 */
interface NumberProps {
  kind: CardKind;
  /** Digits alone; the field shows them in groups. */
  value: string;
  error?: string | null;
  onChange: (digits: string) => void;
}

function CardNumberInput({ kind, value, error, onChange }: NumberProps) {
  const { t } = useTranslation();
  const field = useRef<HTMLInputElement>(null);
  // Where the caret belongs after the coming render; undefined when no typing is waiting for it. A
  // ref, because noting it must not cause a render of its own.
  const caret = useRef<number>(undefined);
  // Grouping is for the eye alone: with a gap after four digits, the value "12345" is shown as
  // "1234 5", and the parent never sees the space.
  const shown = formatCreditCard(value, kind.gaps);

  // React puts the caret to the end of a text that isn't what was typed.
  useLayoutEffect(() => {
    // Runs before the browser paints, so the caret isn't seen to jump to the end and back.
    if (caret.current !== undefined) field.current?.setSelectionRange(caret.current, caret.current);
    // Cleared at once, since this effect runs after every render: otherwise a later one, caused by
    // something else, would pull the caret back from where the guest has put it.
    caret.current = undefined;
  });

  const type = ({ currentTarget: { value: typed, selectionStart } }: ChangeEvent<HTMLInputElement>) => {
    const digits = digitsOf(typed);
    // The kind is worked out from the new digits, as the kind in the props still belongs to the
    // former ones and may differ in length and gaps.
    const next = cardKindOf(digits);
    // Too many digits are refused before the caret is noted or the parent told, so the former
    // number stays as a whole instead of being cut short.
    if (digits.length > next.maxDigits) return;
    // The position is found from the text before the caret, because regrouping shifts characters:
    // a 5 typed behind "1234" leaves the caret at 5, but in "1234 5" it belongs at 6. Where the
    // browser gives no position, the whole text counts as being before the caret.
    caret.current = caretAfter(typed.slice(0, selectionStart ?? typed.length), formatCreditCard(digits, next.gaps));
    onChange(digits);
  };
  return (
    <WithEnd end={<CardMark type={kind.type} />}>
      <Input
        ref={field}
        alwaysShowLabel
        required
        name="cardnumber"
        type="tel"
        inputMode="numeric"
        autoComplete="cc-number"
        data-encrypted-name="number"
        labelName={t('CheckoutPage.CreditCardForm.cardNumber')}
        placeholder={t('CheckoutPage.CreditCardForm.cardNumber')}
        value={shown}
        error={error}
        onChange={type}
      />
    </WithEnd>
  );
}
