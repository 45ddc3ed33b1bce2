/*
 * Frames the content of one filter with a Clear and an Apply button. It holds no choice itself:
 * the parent keeps that, and learns from the source passed to `onApply` how the guest left. The
 * popover is shown for as long as it is rendered, so closing it means that the parent stops
 * rendering it.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from 'modules/ui/components/buttons/Button';
import { Popover } from 'modules/ui/components/layers/Popover';
import type { CloseSource } from '../close-source';
import { useLastApply } from './use-last-apply';
import styles from './FilterPopover.module.css';

interface Props {
  name: string;
  /** Whoever leaves the popover has it applied, in whichever way. */
  onApply: (source: CloseSource) => void;
  /**
   * Clear calls only this and neither applies nor closes, so the guest can still choose anew.
   */
  onClear: () => void;
  noBackdrop?: boolean;
  className?: string;
  children: ReactNode;
}

/** A choice that hangs under its button until it is applied. */
export function FilterPopover({ name, onApply, onClear, noBackdrop, className, children }: Props) {
  const { t } = useTranslation();
  useLastApply(onApply);
  return (
    <Popover
      show
      underNavbar
      name={name}
      noBackdrop={noBackdrop}
      className={clsx(styles.FilterPopover, className)}
      onClose={() => onApply('escape button')}
      onOutSideClick={() => onApply('outside click')}
    >
      {children}
      <div className={styles.Buttons}>
        <Button plain type="button" onClick={onClear}>
          {t('Common.Clear')}
        </Button>
        <Button type="button" onClick={() => onApply('apply button')}>
          {t('Common.Apply')}
        </Button>
      </div>
    </Popover>
  );
}
