/*
 * Shows a form for the address on a host's invoices and checks it on the client. The values live
 * in `useForm`, while the tick for an EU company is a state beside them that decides whether the
 * VAT number counts. Each input gets its props from `field`, which sends every edit through
 * `form.change` with the full set of values.
 */
import { useState, type ChangeEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { checkEUVATNumber } from 'modules/finance/vat-number';
import { CountrySelect } from 'modules/places/components/CountrySelect';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Input } from 'modules/ui/components/inputs/Input';
import { InputGroup } from 'modules/ui/components/inputs/InputGroup';
import styles from './InvoiceAddressForm.module.css';

/**
 * The keys are the names of the fields as well: `field` accepts no others, and `check` reports
 * under the same ones.
 */
const EMPTY = { 'company-name': '', address: '', 'postal-code': '', city: '', country: '', 'vat-number': '' };

/** Checks what has to stand on a host's invoices. Nothing is stored yet. */
export function InvoiceAddressForm() {
  const { t } = useTranslation();
  // Not one of the form's values, so `check` reads it from the render it was made in.
  const [isEuCompany, setIsEuCompany] = useState(false);
  const form = useForm({
    start: EMPTY,
    // Null means that a field is fine. The company's name is optional and has no entry. The VAT
    // number is judged only while the box is ticked: unticked, even "abc" passes.
    check: (values) => ({
      address: values.address ? null : t('HostFinance.Address.addressMissing'),
      'postal-code': values['postal-code'] ? null : t('HostFinance.Address.postalCodeMissing'),
      city: values.city ? null : t('HostFinance.Address.cityMissing'),
      country: values.country ? null : t('HostFinance.Address.countryMissing'),
      'vat-number':
        !isEuCompany || checkEUVATNumber(values['vat-number']).isValid ? null : t('HostFinance.Address.vatNumberWrong'),
    }),
    // There is no request to wait for, so this resolves at once.
    send: () => Promise.resolve(),
  });
  /** Whatever is changed, what was wrong with the whole form is forgotten. */
  const field = (name: keyof typeof EMPTY, labelName: string) => ({
    ...form.field(name),
    alwaysShowLabel: true,
    labelName,
    placeholder: labelName,
    // Stands after the spread of `form.field`, so it wins over a handler from there. The other
    // values are copied along, as `form.change` is given the whole set.
    onChange: ({ currentTarget }: ChangeEvent<HTMLInputElement | HTMLSelectElement>) =>
      form.change({ ...form.values, [name]: currentTarget.value }),
  });
  const toggleCompany = () => {
    // The values stay as they are. They are handed over again only because the tick changes what
    // counts as wrong, and an old complaint should not outlast it.
    setIsEuCompany(!isEuCompany);
    form.change(form.values);
  };
  // Props written after a `field` spread replace its own, as the placeholder of the company's name
  // does.
  return (
    <form {...form.props} className={styles.InvoiceAddressForm}>
      <InputGroup>
        <Input
          {...field('company-name', t('HostFinance.Address.companyName'))}
          autoComplete="organization"
          placeholder={t('HostFinance.Address.companyNameOptional')}
        />
        <Input {...field('address', t('HostFinance.Address.address'))} required autoComplete="street-address" />
        <Input {...field('postal-code', t('HostFinance.Address.postalCode'))} required autoComplete="postal-code" />
        <Input {...field('city', t('HostFinance.Address.city'))} required />
        <CountrySelect
          {...field('country', t('HostFinance.Address.country'))}
          required
          placeholderOption={t('HostFinance.Address.selectCountry')}
        />
      </InputGroup>
      <InputGroup>
        <Checkbox id="eu-company" className={styles.Company} checked={isEuCompany} onChange={toggleCompany}>
          {t('HostFinance.Address.euCompany')}
        </Checkbox>
        <Input {...field('vat-number', t('HostFinance.Address.vatNumber'))} required={isEuCompany} />
      </InputGroup>
      <Button gradient type="submit">
        {t('HostFinance.Address.submit')}
      </Button>
      <p role="status" className={styles.Complete}>
        {form.isSent && t('HostFinance.Address.isComplete')}
      </p>
    </form>
  );
}
