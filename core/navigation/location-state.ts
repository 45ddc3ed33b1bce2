/** What a navigation hands to the page it leads to. Screens put in only what they need. */
export interface ModalLocationState {
  /** Show this location over the page that is on screen. */
  modal?: boolean;
  /** Where to go after logging in or signing up. */
  returnPath?: string;
  returnQuery?: string;
  /** An experience to save once somebody is logged in. */
  favoriteExperience?: string;
  /** The location filter was opened from the navbar. */
  navbar?: boolean;
  /** Open the consent page with its settings shown. */
  openSettings?: boolean;
  /** A step of the offer form is opened from its overview. */
  isEditing?: boolean;
  /** For the activation page. */
  email?: string;
}
