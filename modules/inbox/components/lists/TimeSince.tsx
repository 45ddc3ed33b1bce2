import { formatDistance } from 'date-fns';
import { useEffect, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';

const HALF_A_MINUTE = 30_000;

/** How long ago something was; it stays true while it stands there. */
export function TimeSince({ moment }: { moment: number }) {
  const { dateLocale: locale } = useTranslation();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), HALF_A_MINUTE);
    return () => clearInterval(timer);
  }, []);
  // This device's clock may be behind the backend's.
  return <time>{formatDistance(Math.min(moment, now), now, { includeSeconds: true, addSuffix: true, locale })}</time>;
}
