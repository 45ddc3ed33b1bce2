/**
 * Everything that a build may set from outside, with defaults for one machine and its sandbox.
 * `VITE_PRODUCT_ORIGIN=https://… npm run build` overrides one; no key or token stands in the sources.
 */
const env = import.meta.env;
const here = globalThis.location?.origin ?? 'http://localhost:3000';
/** A service for which there is no id of ours is played by the sandbox. */
const signInService = (id: string | undefined, script: string) => (id ? script : `${here}/sandbox/sign-in/vendors.js`);

/** Where the backend and the product's web site are served. */
export const productOrigin: string = import.meta.env.VITE_PRODUCT_ORIGIN || here;
/** The company's pages elsewhere. */
const outside = (name: string, otherwise: string): string => env[`VITE_${name}_PAGE`] || otherwise;

export const settings = {
  productOrigin,
  /** The public web site's host, on which canonical addresses are built. */
  webHost: import.meta.env.VITE_WEB_HOST || 'www.tavendi.example',
  version: '8.3.0',
  environment: import.meta.env.VITE_ENVIRONMENT || 'production',
  /** Passed to analytics with the version. */
  platformName: import.meta.env.VITE_PLATFORM_NAME || (IS_APP_BUILD ? 'android' : 'web'),
  errorTrackerToken: import.meta.env.VITE_ERROR_TRACKER_TOKEN || '',
  tagManagerId: import.meta.env.VITE_TAG_MANAGER_ID || '',
  facebookAppId: import.meta.env.VITE_FACEBOOK_APP_ID || '',
  facebookScript: signInService(import.meta.env.VITE_FACEBOOK_APP_ID, 'https://connect.facebook.net/en_US/sdk.js'),
  googleClientId: import.meta.env.VITE_GOOGLE_CLIENT_ID || '',
  googleScript: signInService(import.meta.env.VITE_GOOGLE_CLIENT_ID, 'https://accounts.google.com/gsi/client'),
  googleUserInfo: import.meta.env.VITE_GOOGLE_CLIENT_ID
    ? 'https://openidconnect.googleapis.com/v1/userinfo'
    : `${here}/sandbox/sign-in/google/user-info`,
  appleServiceId: import.meta.env.VITE_APPLE_SERVICE_ID || '',
  appleScript: signInService(
    import.meta.env.VITE_APPLE_SERVICE_ID,
    'https://appleid.cdn-apple.com/appleauth/static/jsapi/appleid/1/en_US/appleid.auth.js',
  ),
  /** Unit tests have none, so that their events stay with them. */
  eventTracker: import.meta.env.VITE_EVENT_TRACKER || (import.meta.env.MODE === 'test' ? '' : `${here}/sandbox/events`),
  /** All hosts under it share the visitor's id. */
  webDomain: import.meta.env.VITE_WEB_DOMAIN || 'tavendi.example',
  /** Part of the host names on which the program is tried out: errors stay there. */
  developmentHost: import.meta.env.VITE_DEVELOPMENT_HOST || 'dev.tavendi.example',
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
    portrait: import.meta.env.VITE_CEO_PORTRAIT || '/cloudinary/image/upload/faces/mirte-aalbers.jpg',
  },
  backOffice: import.meta.env.VITE_BACK_OFFICE || 'https://brunsel.tavendi.example',
  translationService: import.meta.env.VITE_TRANSLATION_SERVICE || 'https://translations.tavendi.example',
  /** Where hosts keep their profile, should the product's own pages not be in reach. */
  profileSite: import.meta.env.VITE_PROFILE_SITE || 'https://profile.tavendi.example',
  helpCenter: import.meta.env.VITE_HELP_CENTER || 'https://help.tavendi.example',
  /** Where travel agents pay for what they book. */
  agentsPortal: import.meta.env.VITE_AGENTS_PORTAL || 'https://agents.tavendi.example',
  /** The payment provider's public key, by which cards are encrypted. Nobody has the other half of the local one. */
  cardEncryptionKey:
    import.meta.env.VITE_CARD_ENCRYPTION_KEY ||
    '10001|9E1026907CD884C93BE66CE84F21B163BAA18C379C75A50CB220F2562C16F2A598003919873FD082665FDF0A98C1EC3395C09F541B320CF4A65BF0638CD33FABF72941A8CB203445ECF1765D79567E262F6B674673085B761CFDF0D94612EAF38ED4C091AF79C1BA7C394CAA9A62CEC6414D3161EE593F37AAE528C715B6F7ED71A30269A753DFE4E3831F76D34A38881035F982A01EEAD2DD3AA066AAD95B6E830B79E56FE1C159B76750C75C67E167DDD21A6B7772C266E1118B86D93561118DC760BD4B120A6309D97CC8D6B68DC65E496B0374147ECEB93CBD6034CE7671495808066D3CA756A1DB63CB3688B33D507485B654657D490AD8C8D585E3273B',
  /** An experience without free cancellation. */
  supportEmail: import.meta.env.VITE_SUPPORT_EMAIL || 'support@tavendi.example',
  /** The service that reads reviews. */
  reviewAnalysis: import.meta.env.VITE_REVIEW_ANALYSIS || `${here}/sandbox/review-analysis`,
  excludedExperienceId: import.meta.env.VITE_EXCLUDED_EXPERIENCE_ID || '',
  /** Stands before the ids by which the backend names pictures. */
  pictures: import.meta.env.VITE_PICTURES || '/cloudinary/image/upload/',
  /** The same for films. */
  films: import.meta.env.VITE_FILMS || '/cloudinary/video/upload/',
  /** What shows hosts how the agenda works. */
  agendaFilms: {
    generalInfo: import.meta.env.VITE_AGENDA_FILM_GENERAL || 'v1700000000/website/agenda/general-info',
    blocking: import.meta.env.VITE_AGENDA_FILM_BLOCKING || 'v1700000000/website/agenda/blocking',
    unblocking: import.meta.env.VITE_AGENDA_FILM_UNBLOCKING || 'v1700000000/website/agenda/unblocking',
    repeating: import.meta.env.VITE_AGENDA_FILM_REPEATING || 'v1700000000/website/agenda/repeating',
  },
  /** Maps are made of these squares. With those of a service, its name has to stand on the map. */
  mapTiles: import.meta.env.VITE_MAP_TILES || '/sandbox/map/{z}/{x}/{y}.svg',
  mapAttribution: import.meta.env.VITE_MAP_ATTRIBUTION || '',
  /** The library that finds places while somebody types. Without a key of ours the sandbox plays it. */
  placesScript: import.meta.env.VITE_PLACES_KEY
    ? `https://maps.googleapis.com/maps/api/js?libraries=places&language=en&key=${import.meta.env.VITE_PLACES_KEY}`
    : `${here}/sandbox/places.js`,
  /** The service that draws a place as one picture. */
  staticMap: {
    origin: import.meta.env.VITE_STATIC_MAP_ORIGIN || here,
    token: import.meta.env.VITE_STATIC_MAP_TOKEN || '',
    id: import.meta.env.VITE_STATIC_MAP_ID || 'sandbox',
  },
  /** The service that tells of new messages; without a key of ours the sandbox plays it. */
  realtime: {
    key: import.meta.env.VITE_REALTIME_KEY || 'sandbox',
    cluster: import.meta.env.VITE_REALTIME_CLUSTER || 'eu',
    host: import.meta.env.VITE_REALTIME_KEY ? null : new URL(here),
  },
  /** The service that sends notifications to phones. */
  push: { appId: import.meta.env.VITE_PUSH_APP_ID || 'sandbox', senderId: import.meta.env.VITE_PUSH_SENDER_ID || 'sandbox' },
  /** The content service: texts about places, and all other articles. */
  placesContent: import.meta.env.VITE_PLACES_CONTENT || `${here}/content/places/api/v2`,
  placesContentToken: import.meta.env.VITE_PLACES_CONTENT_TOKEN || '',
  articlesContent: import.meta.env.VITE_ARTICLES_CONTENT || `${here}/content/vizavozezidoro/api/v2`,
  articlesContentToken: import.meta.env.VITE_ARTICLES_CONTENT_TOKEN || '',
  /** Its bar for editors who look at unpublished documents. */
  contentToolbar: import.meta.env.VITE_CONTENT_TOOLBAR || `${here}/content/toolbar.js?new=true`,
  /** Beside the words that a host has no licence yet, or hasn't said what it allows. */
  licensePictures: {
    noLicenses: import.meta.env.VITE_NO_LICENSES_PICTURE || '/cloudinary/image/upload/website/host-profile/museum-guide.jpg',
    noPermissions: import.meta.env.VITE_NO_PERMISSIONS_PICTURE || '/cloudinary/image/upload/website/host-profile/boat-tour.jpg',
  },
  /** The people of the team who speak to hosts. */
  hostTeam: {
    partnerships: {
      name: import.meta.env.VITE_PARTNERSHIPS_NAME || 'Inês',
      image: import.meta.env.VITE_PARTNERSHIPS_PHOTO || '/cloudinary/image/upload/faces/inês.jpg',
    },
    marketing: {
      name: import.meta.env.VITE_MARKETING_NAME || 'Ruben',
      image: import.meta.env.VITE_MARKETING_PHOTO || '/cloudinary/image/upload/faces/ruben.jpg',
    },
  },
  /** How hosts take a good photo of themselves; an article of the help centre. */
  profilePhotoHelp:
    import.meta.env.VITE_PROFILE_PHOTO_HELP ||
    'https://help.tavendi.example/hc/en-us/articles/how-to-take-a-perfect-profile-picture',
  /** What guests may expect of their health on a tour; an article of the help centre. */
  guestSafetyPolicy: import.meta.env.VITE_GUEST_SAFETY_POLICY || `${here}/info/contact/guest-safety/`,
  /** The player for films about places, and the list from which it goes on. Without a list of ours the sandbox plays them. */
  placeFilms: {
    player: import.meta.env.VITE_PLACE_FILMS ? 'https://www.youtube.com/embed/' : `${here}/sandbox/player/`,
    playlist: import.meta.env.VITE_PLACE_FILMS || 'sandbox',
  },
  /** What to pack and to ask before a trip: in that player, and on the media server. */
  travelTips: {
    film: import.meta.env.VITE_TRAVEL_TIPS || 'tavendi-lisbon',
    video: import.meta.env.VITE_TRAVEL_TIPS_VIDEO || '/cloudinary/video/upload/website/travel-safely/tips',
  },
  travelSafelyHeader:
    import.meta.env.VITE_TRAVEL_SAFELY_HEADER || '/cloudinary/image/upload/website/travel-safely/lisbon-walk.jpg',
  /** Where people leave their address for our news. */
  newsForm: import.meta.env.VITE_NEWS_FORM || `${here}/sandbox/news/forms/1`,
  /** Where the staff's Christmas cards lie, with the token that its rules ask for. */
  realtimeDatabase: {
    url: import.meta.env.VITE_REALTIME_DATABASE || `${here}/sandbox/database`,
    token: import.meta.env.VITE_REALTIME_DATABASE_TOKEN || '',
  },
  christmasPlaylist: {
    player: import.meta.env.VITE_CHRISTMAS_PLAYER || `${here}/sandbox/player/tavendi-vienna`,
    page: import.meta.env.VITE_CHRISTMAS_PLAYLIST || `${here}/sandbox/player/tavendi-vienna`,
  },
  christmasSong: import.meta.env.VITE_CHRISTMAS_SONG || '/cloudinary/video/upload/website/christmas/song.mp4',
  brandVideo: import.meta.env.VITE_BRAND_VIDEO || '/cloudinary/video/upload/website/brand/film',
  /** Its opening picture. */
  brandVideoPoster: import.meta.env.VITE_BRAND_VIDEO_POSTER || '/cloudinary/image/upload/tavendi-video-poster',
  /** On the pages for families: the header, and the photo above the explanation. */
  familyHeader: import.meta.env.VITE_FAMILY_HEADER || '/cloudinary/image/upload/website/family-friendly/country-header.jpg',
  familyPhoto: import.meta.env.VITE_FAMILY_PHOTO || '/cloudinary/image/upload/website/family-friendly/kids.jpg',
  /** For a place without a picture of its own. */
  defaultPlacePicture: import.meta.env.VITE_DEFAULT_PLACE_PICTURE || '/cloudinary/image/upload/lisbon/header.jpg',
  /** Beside a link that invites to somebody's booking. */
  invitationPicture: import.meta.env.VITE_INVITATION_PICTURE || '/cloudinary/image/upload/website/online-invitation.jpg',
  /** Behind the product's name, for an offer that is based on no experience. */
  personalizedOfferPicture:
    import.meta.env.VITE_PERSONALIZED_OFFER_PICTURE || '/cloudinary/image/upload/website/made-for-you.jpg',
  /** Beside the news that locals make tours to measure. */
  personalizePicture: import.meta.env.VITE_PERSONALIZE_PICTURE || '/cloudinary/image/upload/website/local-search/cafe.jpg',
  /** Stands for a trip without a picture of its own. */
  tripPicture: import.meta.env.VITE_TRIP_PICTURE || '/cloudinary/image/upload/rome/header.jpg',
  /** Over the host's greeting. With {size} there is one for narrow windows (xs) and one for wide ones (lg). */
  greetingPhotos: import.meta.env.VITE_GREETING_PHOTOS || '/cloudinary/image/upload/{continent}/header.jpg',
  /** Shows experiences that are waiting for the host. */
  experiencesPicture: import.meta.env.VITE_EXPERIENCES_PICTURE || '/cloudinary/image/upload/rome/market-2.jpg',
  /** Hosts report here what has changed about a centrally designed tour. */
  tourMaintenanceSurvey: outside('TOUR_MAINTENANCE_SURVEY', 'https://forms.tavendi.example/tour-maintenance'),
  /** Ids of the hosts who are asked to take the quiz for partner platforms, with blanks between them. */
  partnerQuizHosts: import.meta.env.VITE_PARTNER_QUIZ_HOSTS || 'a0000000-0000-4000-8000-000000000003',
  /** Pages that win hosts and ambassadors. */
  recruitment: {
    header: import.meta.env.VITE_RECRUITMENT_HEADER || '/cloudinary/image/upload/website/become-a-host/market.jpg',
    city: import.meta.env.VITE_RECRUITMENT_CITY || '/cloudinary/image/upload/barcelona/header.jpg',
    offer: import.meta.env.VITE_RECRUITMENT_OFFER || '/cloudinary/image/upload/website/become-a-host/dinner.jpg',
    ambassadors: import.meta.env.VITE_AMBASSADORS || '/cloudinary/image/upload/website/ambassadors/garden.jpg',
    hostQuestionnaire: outside('HOST_QUESTIONNAIRE', 'https://forms.tavendi.example/become-a-host'),
    ambassadorSurvey: outside('AMBASSADOR_SURVEY', 'https://forms.tavendi.example/become-an-ambassador'),
  },
  /** Around the learning center. */
  learning: {
    feedbackSurvey: outside('LEARNING_FEEDBACK', 'https://forms.tavendi.example/learning-center'),
    tipsSurvey: outside('LEARNING_TIPS', 'https://forms.tavendi.example/share-your-tips'),
    community: outside('HOST_COMMUNITY', 'https://www.instagram.com/tavendi.hosts.example'),
    /** Where editors change an article. */
    editor: outside('ARTICLES_EDITOR', `${here}/content/`),
  },
  /** The ids by which the backend keeps hosts' results in quizzes. */
  quizzes: {
    partner: import.meta.env.VITE_PARTNER_QUIZ || 'c0000000-0000-4000-8000-000000000001',
    healthAndSafety: import.meta.env.VITE_HEALTH_QUIZ || 'c0000000-0000-4000-8000-000000000002',
  },
  defaultAvatar: import.meta.env.VITE_DEFAULT_AVATAR || '/cloudinary/image/upload/faces/nobody.jpg',
  olderDefaultAvatar: import.meta.env.VITE_OLDER_DEFAULT_AVATAR || '/cloudinary/image/upload/faces/somebody.jpg',
  /** Where hosts turn to. The numbers as people read them, with the country's code. */
  hostSupport: {
    helpPage: outside('HOST_HELP', 'https://help.tavendi.example/hc/en-us/categories/hosts'),
    email: import.meta.env.VITE_HOST_SUPPORT_EMAIL || 'support@tavendi.example',
    phone: import.meta.env.VITE_HOST_SUPPORT_PHONE || '+44 20 7946 0100',
    messaging: import.meta.env.VITE_HOST_SUPPORT_MESSAGING || '+44 20 7946 0100',
  },
  /** Where hosts write and change their own tours. */
  listingEditor: outside('LISTING_EDITOR', 'https://editor.tavendi.example'),
  /** Of the staff: who welcomes hosts to a tour that many share, and who looks after all hosts. */
  experienceManager: {
    name: import.meta.env.VITE_EXPERIENCE_MANAGER || 'Nora',
    photo: import.meta.env.VITE_EXPERIENCE_MANAGER_PHOTO || '/cloudinary/image/upload/faces/nora--light.jpg',
  },
  communityManager: {
    name: import.meta.env.VITE_COMMUNITY_MANAGER || 'Jonas',
    photo: import.meta.env.VITE_COMMUNITY_MANAGER_PHOTO || '/cloudinary/image/upload/faces/jonas--light.jpg',
  },
  /** Somebody who waves at hosts. */
  wavingPicture: import.meta.env.VITE_WAVING_PICTURE || '/cloudinary/image/upload/website/waving-guy.png',
  /** For a recommended tour without a photo. */
  recommendationPicture: import.meta.env.VITE_RECOMMENDATION_PICTURE || '/cloudinary/image/upload/europe/header.jpg',
  helpCentre: outside('HELP_CENTRE', 'https://help.tavendi.example'),
  socialPages: {
    facebook: outside('FACEBOOK', 'https://www.facebook.com/tavendi.example'),
    instagram: outside('INSTAGRAM', 'https://www.instagram.com/tavendi.example'),
    youtube: outside('YOUTUBE', 'https://www.youtube.com/@tavendi.example'),
    twitter: outside('TWITTER', 'https://twitter.com/tavendi_example'),
    pinterest: outside('PINTEREST', 'https://www.pinterest.com/tavendi_example'),
    messenger: outside('MESSENGER', 'https://m.me/tavendi.example'),
  },
  /** What the airline among the partners advises travellers. */
  avelorAdvice: outside('AVELOR_ADVICE', 'https://www.avelor.example/travel-with-confidence?utm_source=tavendi'),
  /** The partner whose logo is wider on its entry to the online experiences. */
  onlinePartner: import.meta.env.VITE_ONLINE_PARTNER || 'krusetta',
  /** Answers questions about online experiences. */
  onlineSupport: import.meta.env.VITE_ONLINE_SUPPORT || 'live@tavendi.example',
  jobsPage: outside('JOBS', 'https://www.linkedin.com/company/tavendi-example/jobs'),
  blogPage: outside('BLOG', 'https://blog.tavendi.example'),
  teamsPage: outside('TEAMS', 'https://teams.tavendi.example'),
  /** The form by which hosts send their tips. */
  hostTipsForm: outside('HOST_TIPS', 'https://forms.tavendi.example/host-tips'),
  /** The account of the host who makes tours entirely to measure. */
  travelExpertId: import.meta.env.VITE_TRAVEL_EXPERT_ID || 'a0000000-0000-4000-8000-000000000013',
  /** Of the customer service, as people read it. */
  customerPhone: import.meta.env.VITE_CUSTOMER_PHONE || '+31 20 000 00 00',
  appStoreId: import.meta.env.VITE_APP_STORE_ID || '1000000000',
  playStorePackage: import.meta.env.VITE_PLAY_STORE_PACKAGE || 'example.tavendi.app',
} as const;

/** True on the public web site, where the console stays quiet. */
export const isProductionHost = () => globalThis.location?.host === settings.webHost;
