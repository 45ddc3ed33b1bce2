/*
 * Turns the payout method and billing country of a draft into form inputs. `formOf` picks a
 * description of the form, and the component draws it part by part: a line, a heading, a single
 * field or a row of fields. Values come from `details` under the name of the field, and changes go
 * up through `onChange`.
 */
import type { ChangeEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutDraft } from 'core/records/payout';
import { CountrySelect } from 'modules/places/components/CountrySelect';
import { Input } from 'modules/ui/components/inputs/Input';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { BANK_FIELD_SETS, type BankField, type BankFormPart } from 'modules/finance/bank-fields';
import styles from './PayoutMethodFields.module.css';

interface Props {
  details: PayoutDraft['details'];
  onChange: (event: ChangeEvent<HTMLInputElement | HTMLSelectElement>) => void;
}

const PAYPAL: readonly BankField[] = [{ name: 'paypalEmail' }];

/**
 * The two kinds of nothing differ: an empty list means that the method needs no fields, while
 * undefined means a bank transfer to a country without a form, for which a message is shown.
 */
function formOf({ type, billingCountry = '' }: Props['details']): readonly BankFormPart[] | undefined {
  if (type === 'Paypal') return PAYPAL;
  if (type !== 'BankAccount') return [];
  const bankFields = BANK_FIELD_SETS[billingCountry];
  if (!bankFields) console.warn(`No bank transfer form found for ${billingCountry}`);
  // The account holder comes first for every country, so the sets themselves needn't name it.
  return bankFields && [{ name: 'accountHolderName' }, ...bankFields];
}

/** The fields of a way to be paid; those of a bank transfer depend on the country. */
export function PayoutMethodFields({ details, onChange }: Props) {
  const { t } = useTranslation();
  const form = formOf(details);
  if (!form) return <p>{t('HostPayoutForm.Form.noBankTransfer')}</p>;
  // A detail not filled in yet becomes an empty string, which keeps the input controlled from the
  // start.
  const field = (one: BankField) => <PayoutField key={one.name} {...one} value={details[one.name] ?? ''} onChange={onChange} />;
  // The strings serve as React keys, so a form can hold one line and one heading at most.
  return form.map((part) => {
    if (part === 'line') return <hr key={part} className={styles.Line} />;
    if (part === 'heading') {
      return (
        <h2 key={part} className={styles.Heading}>
          {t('HostPayoutForm.Form.bankAccountInformation')}
        </h2>
      );
    }
    // Must follow the checks for strings, because `in` throws on a string. An array has no `name`
    // and falls through to the row.
    if ('name' in part) return field(part);
    return (
      <div key={part[0].name} className={styles.SideBySide}>
        {part.map(field)}
      </div>
    );
  });
}

function PayoutField({
  name,
  kind,
  options,
  hasOwnLabel,
  value,
  onChange,
}: BankField & { value: string; onChange: Props['onChange'] }) {
  const { t } = useTranslation();
  const labelName = t(`HostPayoutForm.${hasOwnLabel ? 'InputLabel' : 'PayoutField'}.${name}`, undefined, name);
  const common = { name, labelName, value, onChange, alwaysShowLabel: true };
  if (kind === 'country') return <CountrySelect {...common} placeholderOption={t('HostPayoutForm.Form.selectCountry')} />;
  if (options) {
    return (
      <LabelledSelect {...common} placeholderOption="">
        {options.map((option) => (
          <option key={option} value={option}>
            {name === 'bankAccountType' ? t(`HostPayoutForm.AccountType.${option}`, undefined, option) : option}
          </option>
        ))}
      </LabelledSelect>
    );
  }
  // `required` lets the browser hold back the submit while the field is empty.
  return <Input {...common} required type={kind ?? 'text'} placeholder={labelName} autoComplete="off" />;
}
