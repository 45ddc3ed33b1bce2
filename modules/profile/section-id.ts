/** The sections of a host's profile, by their places below "/host/profile/". */
export type SectionId =
  | 'basic-info'
  | 'contact-info'
  | 'languages'
  | 'transportation-mode'
  | 'license'
  | 'expertise'
  | 'hosting-hours';
