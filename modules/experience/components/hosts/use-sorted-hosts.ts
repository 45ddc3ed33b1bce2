import { useMemo } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useQueryValues } from 'core/navigation/router';
import { sortHosts, type HostOrder } from 'modules/experience/sort-hosts';

/** The hosts in today's order, with the language and the host that the address names. The same question keeps its list. */
export function useSortedHosts(question: HostOrder) {
  const { language: spoken } = useTranslation();
  const query = useQueryValues();
  const language = query.get('preferredLanguage') || question.language || spoken;
  const highlightedHost = question.highlightedHost || query.get('hostId');
  const { experienceId, hosts, date, time, availableTimes, availableDates, sortByAvailability } = question;
  return useMemo(
    () =>
      sortHosts({
        experienceId,
        hosts,
        date,
        time,
        availableTimes,
        availableDates,
        sortByAvailability,
        language,
        highlightedHost,
      }),
    [experienceId, hosts, date, time, availableTimes, availableDates, sortByAvailability, language, highlightedHost],
  );
}
