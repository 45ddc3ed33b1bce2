import { useEffect } from 'react';

/** Has the browser ask before a window is closed or read anew in which something would be lost. */
export function useUnloadQuestion(isAsked: boolean) {
  useEffect(() => {
    if (!isAsked) return;
    const ask = (event: BeforeUnloadEvent) => {
      event.preventDefault();
      event.returnValue = 'show popup before unload'; // for web views that don't know the line above
    };
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isAsked]);
}
