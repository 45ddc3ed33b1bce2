import clsx from 'clsx';
import type { ReactNode, Ref } from 'react';
import { browserHistory } from 'core/navigation/history';
import { OFFER_STEPS, useOfferForm } from 'modules/offer/offer-form';
import { Button } from 'modules/ui/components/buttons/Button';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import styles from './OfferScreen.module.css';

interface Props {
  /** Where the way back leads when the page was opened by its address: to the conversation, unless told otherwise. */
  parent?: string;
  title?: ReactNode;
  /** How far the host has come on the way through all steps; the overview is the last one. */
  step?: number;
  /** Stands below the bar. */
  notice?: ReactNode;
  footer?: ReactNode;
  scroller?: Ref<HTMLDivElement>;
  className?: string;
  children: ReactNode;
}

/** A page of the offer form: only what stands between its bars scrolls. */
export function OfferScreen({ parent, title, step, notice, footer, scroller, className, children }: Props) {
  const { conversation } = useOfferForm();
  return (
    <div className={styles.OfferScreen}>
      <TopBar title={title} onBack={() => browserHistory.goBack(parent ?? conversation)} />
      {step && <OfferProgress step={step} />}
      {notice}
      <div ref={scroller} className={styles.Scroller}>
        <div className={clsx(styles.Content, className)}>{children}</div>
      </div>
      {footer}
    </div>
  );
}

/** With the overview. */
const STEP_COUNT = OFFER_STEPS.length + 1;

const OfferProgress = ({ step }: { step: number }) => (
  <div
    role="progressbar"
    aria-valuemin={0}
    aria-valuemax={STEP_COUNT}
    aria-valuenow={step}
    aria-label={`${step} / ${STEP_COUNT}`}
    className={styles.Progress}
  >
    <i style={{ width: `${(step / STEP_COUNT) * 100}%` }} />
  </div>
);

interface FooterProps {
  text: string;
  onClick: () => void;
  /** Paler, but still pressed: it then tells what is missing. */
  isDisabled?: boolean;
  isLoading?: boolean;
}

export const OfferFooter = ({ text, onClick, isDisabled, isLoading }: FooterProps) => (
  <div className={clsx(styles.Footer, isDisabled && styles.FooterDisabled)}>
    <Button type="button" fullWidth gradient isLoading={isLoading} onClick={onClick}>
      {text}
    </Button>
  </div>
);
