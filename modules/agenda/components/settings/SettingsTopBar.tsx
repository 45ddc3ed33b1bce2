/*
 * Sets the title of the settings pages, with the book-ahead text where none is given, and hands
 * `above` to `goBack` for the way back.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { TopBar } from 'modules/ui/components/layout/TopBar';

/** The bar over the pages of the agenda's settings. */
export function SettingsTopBar({ title, above }: { title?: ReactNode; above: string }) {
  const { t } = useTranslation();
  return <TopBar title={title ?? t('HostAgenda.BookAheadTime.BookAheadTime')} onBack={() => browserHistory.goBack(above)} />;
}
