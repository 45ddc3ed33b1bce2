/** Under which page the events of logging in and signing up are reported: the one that led there. */
export const authEventCategory = () => window.previousNonAuthPageCategory || window.currentPageCategory || 'App';
