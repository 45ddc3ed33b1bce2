import { ownOrigin, pictures, sandboxSites } from 'core/settings';

/** What the pages for hosts, and for those who may become some, need besides. */
export const hostSettings = {
  /** Where hosts keep their profile, should the product's own pages not be in reach. */
  profileSite: import.meta.env.VITE_PROFILE_SITE || `${sandboxSites}/profile`,
  /** What shows hosts how the agenda works. */
  agendaFilms: {
    generalInfo: import.meta.env.VITE_AGENDA_FILM_GENERAL || 'v1700000000/website/agenda/general-info',
    blocking: import.meta.env.VITE_AGENDA_FILM_BLOCKING || 'v1700000000/website/agenda/blocking',
    unblocking: import.meta.env.VITE_AGENDA_FILM_UNBLOCKING || 'v1700000000/website/agenda/unblocking',
    repeating: import.meta.env.VITE_AGENDA_FILM_REPEATING || 'v1700000000/website/agenda/repeating',
  },
  /** Beside the words that a host has no licence yet, or hasn't said what it allows. */
  licensePictures: {
    noLicenses: import.meta.env.VITE_NO_LICENSES_PICTURE || `${pictures}website/host-profile/museum-guide.jpg`,
    noPermissions: import.meta.env.VITE_NO_PERMISSIONS_PICTURE || `${pictures}website/host-profile/boat-tour.jpg`,
  },
  /** The people of the team who speak to hosts. */
  hostTeam: {
    partnerships: {
      name: import.meta.env.VITE_PARTNERSHIPS_NAME || 'Inês',
      image: import.meta.env.VITE_PARTNERSHIPS_PHOTO || `${pictures}faces/inês.jpg`,
    },
    marketing: {
      name: import.meta.env.VITE_MARKETING_NAME || 'Ruben',
      image: import.meta.env.VITE_MARKETING_PHOTO || `${pictures}faces/ruben.jpg`,
    },
  },
  /** How hosts take a good photo of themselves; an article of the help centre. */
  profilePhotoHelp:
    import.meta.env.VITE_PROFILE_PHOTO_HELP || `${sandboxSites}/help/hc/en-us/articles/how-to-take-a-perfect-profile-picture`,
  /** Behind the product's name, for an offer that is based on no experience. */
  personalizedOfferPicture: import.meta.env.VITE_PERSONALIZED_OFFER_PICTURE || `${pictures}website/made-for-you.jpg`,
  /** Over the host's greeting. With {size} there is one for narrow windows (xs) and one for wide ones (lg). */
  greetingPhotos: import.meta.env.VITE_GREETING_PHOTOS || `${pictures}{continent}/header.jpg`,
  /** Shows experiences that are waiting for the host. */
  experiencesPicture: import.meta.env.VITE_EXPERIENCES_PICTURE || `${pictures}rome/market-2.jpg`,
  /** Hosts report here what has changed about a centrally designed tour. */
  tourMaintenanceSurvey: import.meta.env.VITE_TOUR_MAINTENANCE_SURVEY_PAGE || `${sandboxSites}/forms/tour-maintenance`,
  /** Ids of the hosts who are asked to take the quiz for partner platforms, with blanks between them. */
  partnerQuizHosts: import.meta.env.VITE_PARTNER_QUIZ_HOSTS || 'a0000000-0000-4000-8000-000000000003',
  /** Pages that win hosts and ambassadors. */
  recruitment: {
    header: import.meta.env.VITE_RECRUITMENT_HEADER || `${pictures}website/become-a-host/market.jpg`,
    city: import.meta.env.VITE_RECRUITMENT_CITY || `${pictures}barcelona/header.jpg`,
    offer: import.meta.env.VITE_RECRUITMENT_OFFER || `${pictures}website/become-a-host/dinner.jpg`,
    ambassadors: import.meta.env.VITE_AMBASSADORS || `${pictures}website/ambassadors/garden.jpg`,
    hostQuestionnaire: import.meta.env.VITE_HOST_QUESTIONNAIRE_PAGE || `${sandboxSites}/forms/become-a-host`,
    ambassadorSurvey: import.meta.env.VITE_AMBASSADOR_SURVEY_PAGE || `${sandboxSites}/forms/become-an-ambassador`,
  },
  /** Around the learning center. */
  learning: {
    feedbackSurvey: import.meta.env.VITE_LEARNING_FEEDBACK_PAGE || `${sandboxSites}/forms/learning-center`,
    tipsSurvey: import.meta.env.VITE_LEARNING_TIPS_PAGE || `${sandboxSites}/forms/share-your-tips`,
    community: import.meta.env.VITE_HOST_COMMUNITY_PAGE || 'https://www.instagram.com/tavendi.hosts.example',
    /** Where editors change an article. */
    editor: import.meta.env.VITE_ARTICLES_EDITOR_PAGE || `${ownOrigin}/content/`,
  },
  /** The ids by which the backend keeps hosts' results in quizzes. */
  quizzes: {
    partner: import.meta.env.VITE_PARTNER_QUIZ || 'c0000000-0000-4000-8000-000000000001',
    healthAndSafety: import.meta.env.VITE_HEALTH_QUIZ || 'c0000000-0000-4000-8000-000000000002',
  },
  /** Where hosts turn to. The numbers as people read them, with the country's code. */
  hostSupport: {
    helpPage: import.meta.env.VITE_HOST_HELP_PAGE || `${sandboxSites}/help/hc/en-us/categories/hosts`,
    email: import.meta.env.VITE_HOST_SUPPORT_EMAIL || 'support@tavendi.example',
    phone: import.meta.env.VITE_HOST_SUPPORT_PHONE || '+44 20 7946 0100',
    messaging: import.meta.env.VITE_HOST_SUPPORT_MESSAGING || '+44 20 7946 0100',
  },
  /** Where hosts write and change their own tours. */
  listingEditor: import.meta.env.VITE_LISTING_EDITOR_PAGE || `${sandboxSites}/editor`,
  /** Of the staff: who welcomes hosts to a tour that many share, and who looks after all hosts. */
  experienceManager: {
    name: import.meta.env.VITE_EXPERIENCE_MANAGER || 'Nora',
    photo: import.meta.env.VITE_EXPERIENCE_MANAGER_PHOTO || `${pictures}faces/nora--light.jpg`,
  },
  communityManager: {
    name: import.meta.env.VITE_COMMUNITY_MANAGER || 'Jonas',
    photo: import.meta.env.VITE_COMMUNITY_MANAGER_PHOTO || `${pictures}faces/jonas--light.jpg`,
  },
  /** Somebody who waves at hosts. */
  wavingPicture: import.meta.env.VITE_WAVING_PICTURE || `${pictures}website/waving-guy.png`,
  /** For a recommended tour without a photo. */
  recommendationPicture: import.meta.env.VITE_RECOMMENDATION_PICTURE || `${pictures}europe/header.jpg`,
  /** The form by which hosts send their tips. */
  hostTipsForm: import.meta.env.VITE_HOST_TIPS_PAGE || `${sandboxSites}/forms/host-tips`,
} as const;
