/** Kept on the device once somebody has been shown how the agenda works; any value counts. */
export const AGENDA_ONBOARDING_KEY = 'agendaOnboarding';
