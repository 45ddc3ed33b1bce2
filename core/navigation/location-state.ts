import type { Experience } from 'core/records/experience';

/** What a navigation hands to the page it leads to. Screens put in only what they need. */
export interface ModalLocationState {
  /** What a card knows of the experience that it leads to. */
  experience?: Pick<Experience, 'experienceType'>;
  /** Show this location over the page that is on screen. */
  modal?: boolean;
  /** The page stays where it was scrolled to: only a dialog of its own opens or closes. */
  keepsPlace?: boolean;
  /** What opened a form of the host's profile: "profile-management" or "agenda". Its dialogs lead back there. */
  origin?: string;
  /** The film that a page of the agenda's introduction shows. */
  video_source?: string;
  /** Where to go after logging in or signing up. */
  returnPath?: string;
  returnQuery?: string;
  /** The page that a way back leads to, where it isn't the one that usually stands above this one. */
  returnUrl?: string;
  /** The page was reached from another one, and offers the way back. */
  showBack?: boolean;
  /** A link of a mail that logs in led here, and works no longer. */
  isLinkOver?: boolean;
  /** An experience to save once somebody is logged in. */
  favoriteExperience?: string;
  /** The location filter was opened from the navbar. */
  navbar?: boolean;
  /** Open the consent page with its settings shown. */
  openSettings?: boolean;
  /** A step of the offer form is opened from its overview. */
  isEditing?: boolean;
  /** Of the account to activate, or typed into a form whose place another one takes. */
  email?: string;
}

/** For links and pushes that open a dialog of the page they stand on. */
export const OVER_ITS_PAGE: ModalLocationState = { keepsPlace: true };
