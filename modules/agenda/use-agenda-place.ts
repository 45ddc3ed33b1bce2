import { useLocation } from 'core/navigation/router';

const AN_ID = /^[\w-]+$/;

/**
 * Where in the agenda the host is. The address may narrow it to one experience; links made by `linkTo` keep that, and
 * whatever else came with the address.
 */
export function useAgendaPlace() {
  const { search, state } = useLocation();
  const experienceId = new URLSearchParams(search).get('experienceId') ?? '';
  return {
    experienceId: AN_ID.test(experienceId) ? experienceId : undefined,
    linkTo: (path: string) => ({ to: { pathname: `/host-agenda/${path}`, search }, state: state ?? undefined }),
  };
}
