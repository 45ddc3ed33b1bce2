import { useState, type KeyboardEvent } from 'react';
import type { TimeString } from 'core/time/times';

/** Leads from one of the times to another. */
function moveFocus(event: KeyboardEvent<HTMLButtonElement>) {
  const times = [...event.currentTarget.parentElement!.querySelectorAll('button')];
  const at = times.indexOf(event.currentTarget);
  const ways: Record<string, number | undefined> = {
    ArrowLeft: at - 1,
    ArrowUp: at - 1,
    ArrowRight: at + 1,
    ArrowDown: at + 1,
    Home: 0,
    End: times.length - 1,
  };
  const next = times[ways[event.key] ?? -1];
  if (!next) return;
  event.preventDefault();
  next.focus();
}

/** Makes one stop of a list of times: Tab reaches one of its buttons, and the arrow keys the others. */
export function useTimeStop(times: readonly TimeString[], selected?: TimeString | null) {
  const [focused, setFocused] = useState<TimeString>();
  const stop = [focused, selected].find((time) => time && times.includes(time)) ?? times[0];
  return (time: TimeString) => ({
    tabIndex: time === stop ? 0 : -1,
    onFocus: () => setFocused(time),
    onKeyDown: moveFocus,
  });
}
