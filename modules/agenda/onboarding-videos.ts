import { settings } from 'core/settings';
import { hostSettings } from 'core/settings/hosts';

/** Upright films, as large as the window was when the introduction was first opened. */
const SIZE = window.innerWidth > 768 ? 'c_fill,w_720,h_1280' : 'c_fill,w_375,h_667';
const sourceOf = (id: string) => `${settings.films}${SIZE}/${id}.mp4`;

const { generalInfo, blocking, unblocking, repeating } = hostSettings.agendaFilms;

/** What the introduction explains, in this order. */
export const ONBOARDING_VIDEOS = [
  { path: 'general-info', title: 'HostAgenda.Onboarding.OtherGeneralInfo', source: sourceOf(generalInfo) },
  { path: 'block-agenda', title: 'HostAgenda.Onboarding.OtherBlock', source: sourceOf(blocking) },
  { path: 'unblock-agenda', title: 'HostAgenda.Onboarding.OtherUnblock', source: sourceOf(unblocking) },
  { path: 'repeating-events', title: 'HostAgenda.Onboarding.OtherRepeatingEvents', source: sourceOf(repeating) },
] as const;
