import { useLayoutEffect, useState, type RefObject } from 'react';
import { headingAbove } from 'core/browser/focus-heading';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';

/** What a row stands under tells its arrows from those of other rows. A row that is filled anew may stand under another heading. */
export function useArrowNames(row: RefObject<Element | null>, count: number) {
  const { t, language } = useTranslation();
  const [heading, setHeading] = useState<string | null>();
  // oxlint-disable-next-line react/set-state-in-effect -- only the page knows
  useLayoutEffect(() => setHeading(headingAbove(row.current!)?.textContent), [row, count, language]);
  return (direction: 'previous' | 'next') => {
    const name = t(`Forms.Buttons.${direction}`);
    return heading ? `${withColon(name)} ${heading}` : name;
  };
}
