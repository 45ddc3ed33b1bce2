/*
 * Joins the open state of the choices to the reports about them. Opening and closing is reported
 * by the callback given to useOpenChoice, picked values by the functions under report. A ref
 * remembers whether the group was changed, so that the final group is reported once, when its
 * choice is left.
 */
import { parseISO } from 'date-fns';
import { useRef } from 'react';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import {
  reportCounters,
  reportDate,
  reportDateClosed,
  reportDateToggle,
  reportPeople,
  reportPeopleToggle,
  reportTime,
  reportTimeToggle,
  type Group,
} from './selector-events';
import { useOpenChoice } from './use-open-choice';

/** The choices of the booking box on the page of an experience, of which the statistics hear. */
export function useReportedChoices(group: Group) {
  /** Since the counters were opened. */
  const isGroupChanged = useRef(false);
  const choices = useOpenChoice((choice, turn) => {
    const isOpen = turn === 'opened';
    if (choice === 'time') return reportTimeToggle(isOpen);
    if (choice === 'date') return turn === 'left' ? reportDateClosed() : reportDateToggle(isOpen);
    // Has to come before the reset below. Closing by the button arrives as 'closed', so it clears
    // the mark without this report.
    if (turn === 'left' && isGroupChanged.current) reportPeople(group.adults, group.children);
    isGroupChanged.current = false;
    return reportPeopleToggle(isOpen);
  });
  return {
    choices,
    report: {
      date: (date: DateString, days: readonly DateString[]) => reportDate(parseISO(date), days),
      time: (time: TimeString, times: readonly TimeString[]) => reportTime(time, times),
      group(changed: Group) {
        // The group of the last render still holds the old numbers here, which lets reportCounters
        // see which of them changed.
        reportCounters(group, changed);
        isGroupChanged.current = true;
      },
    },
  };
}
