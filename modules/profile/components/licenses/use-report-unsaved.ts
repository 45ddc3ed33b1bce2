import { useLayoutEffect } from 'react';

/** Tells the dialog around a form whether something would be lost. As soon as it is said to be saved, nobody is asked any more. */
export function useReportUnsaved(isChanged: boolean, onChanged: (isChanged: boolean) => void) {
  useLayoutEffect(() => {
    onChanged(isChanged);
    return () => onChanged(false); // what is typed goes with the form
  }, [isChanged, onChanged]);
}
