/*
 * Draws a chevron button that does nothing by itself: the caller's `onClick` decides where it
 * leads. Callers may replace the translated label, but not the type, so it never submits a form.
 */
import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './BackButton.module.css';

/** Leads to where somebody came from. */
export function BackButton({ className, ...rest }: Omit<ComponentProps<'button'>, 'type' | 'children'>) {
  const { t } = useTranslation();
  return (
    <button aria-label={t('UserEnvironment.Common.back')} {...rest} type="button" className={clsx(styles.BackButton, className)}>
      <ChevronIcon direction="left" width={9} height={15} />
    </button>
  );
}
