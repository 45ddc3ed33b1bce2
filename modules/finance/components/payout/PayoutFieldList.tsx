import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutDraft } from 'core/records/payout';
import styles from './PayoutFieldList.module.css';

interface Props {
  details: PayoutDraft['details'];
  /** With a line under each, to be read one by one. */
  isRuled?: boolean;
}

/** What has been filled in, in the order in which it is stored. */
export function PayoutFieldList({ details: { type, ...fields }, isRuled }: Props) {
  const { t } = useTranslation();
  const rows = Object.entries(fields).filter(([, value]) => value);
  if (rows.length === 0 && !isRuled) return null;
  return (
    <dl className={isRuled ? styles.Ruled : styles.PayoutFieldList}>
      {isRuled && type && (
        <div>
          <dt>{t('HostPayoutForm.Form.payoutMethod')}</dt>
          <dd>{t(`HostPayoutForm.Method.${type}`)}</dd>
        </div>
      )}
      {rows.map(([name, value]) => (
        <div key={name}>
          <dt>{t(`HostPayoutForm.PayoutField.${name}`, undefined, name)}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
