/*
 * Lets the host pick a billing country and then one of the methods offered there. Both choices are
 * dispatched into the wizard's draft, and the methods appear only once there is a country. For a
 * stored account the country is locked and only its own method is left enabled, so this step then
 * mainly shows what is held.
 */
import type { Dispatch } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutAccount, PayoutDraft } from 'core/records/payout';
import { settings } from 'core/settings';
import { Loaded } from 'modules/page/components/Loaded';
import { CountrySelect } from 'modules/places/components/CountrySelect';
import { useCountries } from 'modules/places/use-countries';
import type { PayoutAction } from 'modules/finance/payout-wizard';
import { usePayoutMethods } from 'modules/finance/use-payouts';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { MethodOption } from './MethodOption';
import styles from './MethodStep.module.css';

interface Props {
  account: PayoutDraft;
  /** The account as it is stored: its country and its method stay. */
  held?: PayoutAccount;
  /** All that the host has. */
  accounts: readonly PayoutAccount[];
  dispatch: Dispatch<PayoutAction>;
}

/** In which country the host is paid, and how. */
export function MethodStep(props: Props) {
  const { t } = useTranslation();
  const { account, held, dispatch } = props;
  // A new draft may lack a country. The empty string keeps the select controlled and holds back
  // the methods.
  const { billingCountry = '' } = account.details;
  return (
    <>
      <h1>{t(held ? 'HostPayoutForm.Form.changeAccount' : 'HostPayoutForm.Overview.addNew')}</h1>
      <CountrySelect
        name="billingCountry"
        labelName={t('HostPayoutForm.Form.billingCountry')}
        placeholderOption={t('HostPayoutForm.Form.selectCountry')}
        value={billingCountry}
        disabled={!!held}
        onChange={({ currentTarget }) => dispatch({ type: 'SET_BILLING_COUNTRY', billingCountry: currentTarget.value })}
      />
      {billingCountry && <Methods key={billingCountry} country={billingCountry} {...props} />}
    </>
  );
}

/**
 * Keyed by country in the parent, so another country mounts this anew instead of updating the old
 * list.
 */
function Methods({ country, account, held, accounts, dispatch }: Props & { country: string }) {
  const { t } = useTranslation();
  // Cash alone doesn't count: with no accounts, or with just a cash one, this is false and the
  // cash option below is disabled.
  const hasOtherThanCash = accounts.some(({ details }) => details.type !== 'Cash');
  return (
    <fieldset className={styles.Methods}>
      <legend>{t('HostPayoutForm.Form.availableMethods')}</legend>
      <Loaded from={usePayoutMethods(country)} empty={<NoMethods country={country} />}>
        {(methods) => (
          <ul>
            {methods.map((method) => {
              // False for every method while a new account is being added, because `held` is
              // undefined then.
              const isHeld = held?.details.type === method.id;
              // Takes effect for cash only; a bank account among `accounts` is enough to lift it.
              const needsOther = method.id === 'Cash' && !hasOtherThanCash;
              return (
                <MethodOption
                  key={method.id}
                  method={method}
                  isChosen={account.details.type === method.id}
                  isDisabled={needsOther || !method.enabled || (!!held && !isHeld)}
                  onChoose={() => dispatch({ type: 'SET_PAYOUT_METHOD', payoutMethodId: method.id })}
                >
                  {isHeld && !method.enabled ? <NoLongerSupported /> : needsOther && t('HostPayoutForm.Form.cashNeedsOther')}
                </MethodOption>
              );
            })}
          </ul>
        )}
      </Loaded>
    </fieldset>
  );
}

/**
 * Shown only for the held method once it is disabled. Other disabled methods get no such
 * explanation.
 */
function NoLongerSupported() {
  const { t, rich } = useTranslation();
  return rich('HostPayoutForm.Form.noLongerSupported', { cannot: <strong>{t('HostPayoutForm.Form.cannot')}</strong> });
}

function NoMethods({ country }: { country: string }) {
  const { t, rich } = useTranslation();
  // Undefined when the list of countries has no match; the text then speaks of the selected
  // country in general.
  const name = useCountries().find(({ countryCode }) => countryCode === country)?.name;
  // Spaces in the subject have to be encoded to be valid in a `mailto` address.
  const mail = `mailto:${settings.supportEmail}?subject=${encodeURIComponent('Payout Method Not Available')}`;
  return (
    <p>
      {rich('HostPayoutForm.Form.noMethods', {
        country: name ?? t('HostPayoutForm.Form.selectedCountry'),
        contact: <ExternalAnchor href={mail}>{t('HostPayoutForm.Form.contactUs')}</ExternalAnchor>,
      })}
    </p>
  );
}
