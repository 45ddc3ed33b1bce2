/*
 * Fills in a question about host order from the address and the page's language, then lets
 * sortHosts answer it, as a hook or as a component with a render function.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { ExperienceHost } from 'core/records/host';
import { sortHosts, type HostOrder, type SortedHost } from 'modules/experience/sort-hosts';

/** The hosts in today's order, with the language and the host that the address names. */
export function useSortedHosts(question: HostOrder) {
  const { language } = useTranslation();
  // The address outranks the question for the language, but the question outranks the address for
  // the host. With ?preferredLanguage=de&hostId=7 and a question of 'en' and '3', the result is
  // 'de' and '3'. Empty strings fall through as well, because of ||.
  const query = new URLSearchParams(useLocation().search);
  return sortHosts({
    ...question,
    language: query.get('preferredLanguage') || question.language || language,
    highlightedHost: question.highlightedHost || query.get('hostId'),
  });
}

interface Props extends HostOrder {
  children: (sorted: { sortedHosts: readonly SortedHost<ExperienceHost>[] }) => ReactNode;
}

export const HostSorter = ({ children, ...question }: Props) => children({ sortedHosts: useSortedHosts(question) });
