import clsx from 'clsx';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { BackButton } from 'modules/ui/components/buttons/BackButton';
import { useNow } from 'core/time/use-now';
import styles from './AgendaScreen.module.css';

/** Fills the window: what stands in it first and last stays, and only what lies between them scrolls. */
export const AgendaScreen = ({ isWide, children }: { isWide?: boolean; children: ReactNode }) => (
  <div className={clsx(styles.Screen, isWide && styles.Wide)}>{children}</div>
);

/** The column of a bar or of what scrolls. */
export const AgendaColumn = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...rest} className={clsx(styles.Column, className)} />
);

interface Props {
  onTodayClick: () => void;
  /** Where the way back leads when the address was opened directly. */
  above?: string;
  /** Stands below the title. */
  children: ReactNode;
}

/** The top of the month and of the day. */
export function AgendaTopBar({ onTodayClick, above, children }: Props) {
  const { t } = useTranslation();
  const today = useNow().getDate();
  return (
    <header className={styles.TopBar}>
      <AgendaColumn>
        <div className={styles.TitleRow}>
          <BackButton onClick={() => browserHistory.goBack(above)} />
          <h1 className={styles.Title}>{t('HostAgenda.Title.myAgenda')}</h1>
          <button type="button" className={styles.Today} aria-label={t('HostAgenda.Title.today')} onClick={onTodayClick}>
            <CalendarIcon width={24} height={30} />
            <b className={styles.TodayNumber}>{today}</b>
          </button>
        </div>
        {children}
      </AgendaColumn>
    </header>
  );
}
