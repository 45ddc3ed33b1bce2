import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutFields } from 'core/records/payout';
import styles from './PayoutFieldList.module.css';

interface Props {
  fields: PayoutFields;
  /** With a line under each, to be read one by one. */
  isRuled?: boolean;
  /** Facts that stand before them. */
  children?: ReactNode;
}

/** What has been filled in, in the order in which it is stored. */
export function PayoutFieldList({ fields, isRuled, children }: Props) {
  const { t } = useTranslation();
  const filled = Object.entries(fields).filter(([, value]) => value);
  if (filled.length === 0 && !children) return null;
  return (
    <dl className={isRuled ? styles.Ruled : styles.PayoutFieldList}>
      {children}
      {filled.map(([name, value]) => (
        <PayoutFact key={name} name={t(`HostPayoutForm.PayoutField.${name}`, undefined, name)} value={value} />
      ))}
    </dl>
  );
}

export const PayoutFact = ({ name, value }: { name: string; value?: string }) => (
  <div>
    <dt>{name}</dt>
    <dd>{value}</dd>
  </div>
);
