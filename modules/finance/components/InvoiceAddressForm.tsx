import { useState, type ChangeEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { isEuVatNumber } from 'modules/finance/vat-number';
import { CountrySelect } from 'modules/places/components/CountrySelect';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Input } from 'modules/ui/components/inputs/Input';
import { InputGroup } from 'modules/ui/components/inputs/InputGroup';
import styles from './InvoiceAddressForm.module.css';

const EMPTY = { 'company-name': '', address: '', 'postal-code': '', city: '', country: '', 'vat-number': '' };

/** Checks what has to stand on a host's invoices. Nothing is stored yet. */
export function InvoiceAddressForm() {
  const { t } = useTranslation();
  const [isEuCompany, setIsEuCompany] = useState(false);
  const form = useForm({
    start: EMPTY,
    check: (values) => ({
      address: values.address ? null : t('HostFinance.Address.addressMissing'),
      'postal-code': values['postal-code'] ? null : t('HostFinance.Address.postalCodeMissing'),
      city: values.city ? null : t('HostFinance.Address.cityMissing'),
      country: values.country ? null : t('HostFinance.Address.countryMissing'),
      'vat-number': !isEuCompany || isEuVatNumber(values['vat-number']) ? null : t('HostFinance.Address.vatNumberWrong'),
    }),
    send: () => Promise.resolve(),
  });
  /** Whatever is changed, what was wrong with the whole form is forgotten. */
  const field = (name: keyof typeof EMPTY) => ({
    ...form.field(name),
    alwaysShowLabel: true,
    onChange: ({ currentTarget }: ChangeEvent<HTMLInputElement | HTMLSelectElement>) =>
      form.change({ ...form.values, [name]: currentTarget.value }),
  });
  const toggleCompany = () => {
    setIsEuCompany(!isEuCompany);
    form.change(form.values);
  };
  return (
    <form {...form.props} className={styles.InvoiceAddressForm}>
      <InputGroup>
        <Input
          {...field('company-name')}
          autoComplete="organization"
          labelName={t('HostFinance.Address.companyName')}
          placeholder={t('HostFinance.Address.companyNameOptional')}
        />
        <Input
          {...field('address')}
          required
          autoComplete="street-address"
          labelName={t('HostFinance.Address.address')}
          placeholder={t('HostFinance.Address.address')}
        />
        <Input
          {...field('postal-code')}
          required
          autoComplete="postal-code"
          labelName={t('HostFinance.Address.postalCode')}
          placeholder={t('HostFinance.Address.postalCode')}
        />
        <Input
          {...field('city')}
          required
          labelName={t('HostFinance.Address.city')}
          placeholder={t('HostFinance.Address.city')}
        />
        <CountrySelect
          {...field('country')}
          required
          labelName={t('HostFinance.Address.country')}
          placeholderOption={t('HostFinance.Address.selectCountry')}
        />
      </InputGroup>
      <InputGroup>
        <Checkbox id="eu-company" className={styles.Company} checked={isEuCompany} onChange={toggleCompany}>
          {t('HostFinance.Address.euCompany')}
        </Checkbox>
        <Input
          {...field('vat-number')}
          required={isEuCompany}
          labelName={t('HostFinance.Address.vatNumber')}
          placeholder={t('HostFinance.Address.vatNumber')}
        />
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
