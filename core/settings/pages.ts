import { films, ownOrigin, pictures, sandboxSites } from 'core/settings';

/** This one experience is shown as not cancellable. */
export const EXCLUDED_EXPERIENCE_ID: string = import.meta.env.VITE_EXCLUDED_EXPERIENCE_ID || '';

/** What single pages for guests need besides. */
export const pageSettings = {
  /** The company behind the product, as search engines are told of it. */
  operator: {
    legalName: import.meta.env.VITE_OPERATOR_NAME || 'Tavendi',
    foundingDate: import.meta.env.VITE_OPERATOR_FOUNDED || '2013',
    vatID: import.meta.env.VITE_OPERATOR_VAT_ID || '',
    duns: import.meta.env.VITE_OPERATOR_DUNS || '',
    country: import.meta.env.VITE_OPERATOR_COUNTRY || '',
    city: import.meta.env.VITE_OPERATOR_CITY || '',
    postalCode: import.meta.env.VITE_OPERATOR_POSTAL_CODE || '',
    street: import.meta.env.VITE_OPERATOR_STREET || '',
    email: import.meta.env.VITE_OPERATOR_EMAIL || 'hello@tavendi.example',
    telephone: import.meta.env.VITE_OPERATOR_TELEPHONE || '',
    /** Addresses with blanks between them. */
    profiles: import.meta.env.VITE_OPERATOR_PROFILES || '',
  },
  chiefExecutive: {
    firstName: import.meta.env.VITE_CEO_FIRST_NAME || 'Mirte',
    lastName: import.meta.env.VITE_CEO_LAST_NAME || 'Aalbers',
    portrait: import.meta.env.VITE_CEO_PORTRAIT || `${pictures}faces/mirte-aalbers.jpg`,
  },
  backOffice: import.meta.env.VITE_BACK_OFFICE || `${sandboxSites}/back-office`,
  /** Where travel agents pay for what they book. */
  agentsPortal: import.meta.env.VITE_AGENTS_PORTAL || `${sandboxSites}/agents`,
  /** What to pack and to ask before a trip: in the player for films about places, and on the media server. */
  travelTips: {
    film: import.meta.env.VITE_TRAVEL_TIPS || 'tavendi-lisbon',
    video: import.meta.env.VITE_TRAVEL_TIPS_VIDEO || `${films}website/travel-safely/tips`,
  },
  travelSafelyHeader: import.meta.env.VITE_TRAVEL_SAFELY_HEADER || `${pictures}website/travel-safely/lisbon-walk.jpg`,
  christmasPlaylist: {
    player: import.meta.env.VITE_CHRISTMAS_PLAYER || `${ownOrigin}/sandbox/player/tavendi-vienna`,
    page: import.meta.env.VITE_CHRISTMAS_PLAYLIST || `${ownOrigin}/sandbox/player/tavendi-vienna`,
  },
  christmasSong: import.meta.env.VITE_CHRISTMAS_SONG || `${films}website/christmas/song.mp4`,
  /** On the pages for families: the header, and the photo above the explanation. */
  familyHeader: import.meta.env.VITE_FAMILY_HEADER || `${pictures}website/family-friendly/country-header.jpg`,
  familyPhoto: import.meta.env.VITE_FAMILY_PHOTO || `${pictures}website/family-friendly/kids.jpg`,
  /** Beside a link that invites to somebody's booking. */
  invitationPicture: import.meta.env.VITE_INVITATION_PICTURE || `${pictures}website/online-invitation.jpg`,
  /** Beside the news that locals make tours to measure. */
  personalizePicture: import.meta.env.VITE_PERSONALIZE_PICTURE || `${pictures}website/local-search/cafe.jpg`,
  /** Stands for a trip without a picture of its own. */
  tripPicture: import.meta.env.VITE_TRIP_PICTURE || `${pictures}rome/header.jpg`,
  socialPages: {
    facebook: import.meta.env.VITE_FACEBOOK_PAGE || 'https://www.facebook.com/tavendi.example',
    instagram: import.meta.env.VITE_INSTAGRAM_PAGE || 'https://www.instagram.com/tavendi.example',
    youtube: import.meta.env.VITE_YOUTUBE_PAGE || 'https://www.youtube.com/@tavendi.example',
    twitter: import.meta.env.VITE_TWITTER_PAGE || 'https://twitter.com/tavendi_example',
    pinterest: import.meta.env.VITE_PINTEREST_PAGE || 'https://www.pinterest.com/tavendi_example',
    messenger: import.meta.env.VITE_MESSENGER_PAGE || 'https://m.me/tavendi.example',
  },
  /** What the airline among the partners advises travellers. */
  avelorAdvice: import.meta.env.VITE_AVELOR_ADVICE_PAGE || 'https://www.avelor.example/travel-with-confidence?utm_source=tavendi',
  /** The partner whose logo is wider on its entry to the online experiences. */
  onlinePartner: import.meta.env.VITE_ONLINE_PARTNER || 'krusetta',
  /** Answers questions about online experiences. */
  onlineSupport: import.meta.env.VITE_ONLINE_SUPPORT || 'live@tavendi.example',
  jobsPage: import.meta.env.VITE_JOBS_PAGE || 'https://www.linkedin.com/company/tavendi-example/jobs',
  blogPage: import.meta.env.VITE_BLOG_PAGE || `${sandboxSites}/blog`,
} as const;
