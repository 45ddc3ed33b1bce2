import { useState } from 'react';
import { getExperienceList } from 'core/api/experiences';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';

const companyExperiences = question(
  async (companyId: string, lang: string) =>
    (await getExperienceList(companyId.replaceAll('-', '_'), { perPage: 50, lang })).relations,
);

/** The experiences of a partner, by city and page by page. All of them are there at once; paging only shows more. */
export function useCompanyExperiences({ pageSize, companyId }: { pageSize: number; companyId: string }) {
  const { language } = useTranslation();
  const { status, data: all = [], retry } = useLoad(companyExperiences(companyId, language));
  const [{ city, page }, setShown] = useState({ city: '', page: 1 });
  const inCity = all.filter(({ area }) => !city || area === city);
  return {
    status,
    retry,
    data: inCity.slice(0, page * pageSize),
    cities: [...new Set(all.map(({ area }) => area))].sort(),
    /** Shows one city, or all without one. */
    filter: (wanted = '') => setShown({ city: wanted, page: 1 }),
    fetchNextPage: () => setShown({ city, page: page + 1 }),
    hasNextPage: page * pageSize < inCity.length,
  };
}
