/*
 * Gives each page name a component whose code arrives on demand. A component made by onDemand
 * fetches its code through React's lazy when it is drawn, while calling its fetch beforehand makes
 * the first drawing immediate. The lookup by name, pageOf, finds the finished pages and falls back
 * to one shared placeholder for those in IN_THE_MAKING. Both lists together make up PageName,
 * which the route table is typed with.
 */
import { lazy, useState, type ComponentType } from 'react';

type PageModule = { default: ComponentType };

/** A page's code is fetched when one of its routes is drawn for the first time; a lost connection gets a second chance. */
function onDemand(load: () => Promise<PageModule>) {
  // Shared by all drawings of this page. It stays undefined until a fetch has succeeded, and until
  // then drawing goes through Lazy.
  let Fetched: ComponentType | undefined;
  async function fetch() {
    // The second load runs only if the first is rejected. Should it fail as well, fetch is
    // rejected and Fetched stays as it was; a drawn Lazy then throws the failure to the nearest
    // error boundary.
    const module = await load().catch(load);
    Fetched = module.default;
    // The whole module is returned, since lazy takes the component from its default.
    return module;
  }
  // React calls fetch when Lazy is first drawn, and keeps the outcome. If the code has been
  // fetched ahead, import gives the same module again without another download.
  const Lazy = lazy(fetch);
  /** What has been fetched is drawn at once: a lazy view would show its fallback first. */
  function Page() {
    // Chosen once for as long as the page is mounted. Choosing at every drawing would exchange
    // Lazy for Fetched as soon as the code is there, and React would take that for another
    // component and drop the page's state. So a page mounted before its code came stays with Lazy,
    // and one mounted afterwards starts with Fetched and doesn't suspend. The function around the
    // choice is needed, as React would call a bare function component to get the initial state.
    const [View] = useState(() => Fetched ?? Lazy);
    return <View />;
  }
  // With fetch on the component itself, whoever has a page from pageOf can draw it or fetch it
  // ahead, as the program's start does for the first page.
  return Object.assign(Page, { fetch });
}

/**
 * The paths are written out in each import, since the bundler has to read them to make separate
 * files. The keys are the names that the route table uses. A page that gets its screen moves here
 * from IN_THE_MAKING; while it stands in both, this entry wins.
 */
const built = {
  actionsRequired: onDemand(() => import('modules/inbox/pages/ActionsRequiredPage')),
  activateAccount: onDemand(() => import('modules/auth/pages/ActivateAccountPage')),
  allCities: onDemand(() => import('modules/places/pages/AllCitiesPage')),
  appHome: onDemand(() => import('modules/homescreen/pages/AppHomePage')),
  appPromotion: onDemand(() => import('modules/homescreen/pages/AppPromotionPage')),
  archivedBookings: onDemand(() => import('modules/inbox/pages/ArchivedBookingsPage')),
  bookingDetails: onDemand(() => import('modules/inbox/pages/BookingDetailsPage')),
  bookingFromLink: onDemand(() => import('modules/booking/pages/BookingAuthPage')),
  bookings: onDemand(() => import('modules/inbox/pages/BookingsPage')),
  changePassword: onDemand(() => import('modules/auth/pages/ChangePasswordPage')),
  checkout: onDemand(() => import('modules/booking/pages/CheckoutPage')),
  confirmation: onDemand(() => import('modules/booking/pages/ConfirmationPage')),
  contactForm: onDemand(() => import('modules/inbox/pages/ContactFormPage')),
  contactSending: onDemand(() => import('modules/inbox/pages/ContactSendingPage')),
  contactSent: onDemand(() => import('modules/inbox/pages/ContactSentPage')),
  contentPreview: onDemand(() => import('modules/content/pages/ContentPreviewPage')),
  destinationOverview: onDemand(() => import('modules/homescreen/pages/DestinationOverviewPage')),
  experience: onDemand(() => import('modules/experience/pages/ExperiencePage')),
  experienceDateTime: onDemand(() => import('modules/experience/pages/ExperienceDateTimePage')),
  experienceGuests: onDemand(() => import('modules/experience/pages/ExperienceGuestsPage')),
  experienceHostVideo: onDemand(() => import('modules/experience/pages/HostVideoPage')),
  experienceShare: onDemand(() => import('modules/experience/pages/ExperienceSharePage')),
  experiencesLanding: onDemand(() => import('modules/discovery/pages/ExperiencesLandingPage')),
  familyFriendlyExplanation: onDemand(() => import('modules/discovery/pages/FamilyFriendlyModal')),
  familyFriendlyHostExplanation: onDemand(() => import('modules/experience/pages/FamilyFriendlyHostPage')),
  favorites: onDemand(() => import('modules/discovery/pages/FavoritesPage')),
  filterDate: onDemand(() => import('modules/search/pages/DateFilterPage')),
  filterGuests: onDemand(() => import('modules/search/pages/GuestsFilterPage')),
  filterLanguages: onDemand(() => import('modules/search/pages/LocalSpeaksModal')),
  filterLocation: onDemand(() => import('modules/search/pages/LocationFilterPage')),
  filterMore: onDemand(() => import('modules/search/pages/MoreFiltersPage')),
  home: onDemand(() => import('modules/homescreen/pages/HomePage')),
  hostReviewAnswer: onDemand(() => import('modules/booking/pages/HostReviewPage')),
  howItWorksExplanation: onDemand(() => import('modules/experience/pages/OriginalsHowItWorksPage')),
  instantlyConfirmedExplanation: onDemand(() => import('modules/experience/pages/InstantlyConfirmedPage')),
  localPicker: onDemand(() => import('modules/experience/pages/LocalPickerPage')),
  login: onDemand(() => import('modules/auth/pages/LoginPage')),
  manageBooking: onDemand(() => import('modules/booking/pages/ManageBookingPage')),
  messages: onDemand(() => import('modules/inbox/pages/MessagesPage')),
  moreMenu: onDemand(() => import('modules/shell/pages/MoreMenuPage')),
  newPassword: onDemand(() => import('modules/auth/pages/SetNewPasswordPage')),
  notFound: onDemand(() => import('modules/page/components/NotFoundPage')),
  personalizedOfferRequest: onDemand(() => import('modules/inbox/pages/PersonalizePage')),
  rateAppFeedback: onDemand(() => import('modules/device/pages/RateAppFeedbackPage')),
  rescheduleCancelled: onDemand(() => import('modules/booking/pages/RescheduleCancelPage')),
  rescheduleDateTime: onDemand(() => import('modules/booking/pages/ReschedulePage')),
  rescheduleDone: onDemand(() => import('modules/booking/pages/RescheduleSuccessPage')),
  rescheduleNewHost: onDemand(() => import('modules/booking/pages/RescheduleNewHostPage')),
  resetPassword: onDemand(() => import('modules/auth/pages/RequestResetPage')),
  reviewSuggestions: onDemand(() => import('modules/booking/pages/ReviewSuggestionsPage')),
  reviewWriting: onDemand(() => import('modules/booking/pages/WriteReviewPage')),
  searchResults: onDemand(() => import('modules/discovery/pages/SearchPage')),
  serverError: onDemand(() => import('modules/shell/pages/ServerErrorPage')),
  signup: onDemand(() => import('modules/auth/pages/SignupPage')),
};

/** Pages that have their address but not yet their screen. */
export const IN_THE_MAKING = [
  'abTests',
  'agendaBookAheadException',
  'agendaBookAheadTime',
  'agendaDay',
  'agendaEventCreate',
  'agendaEventUpdate',
  'agendaMonth',
  'agendaOnboarding',
  'agendaSettings',
  'becomeAHost',
  'becomeAHostExplanation',
  'becomeAnAmbassador',
  'brandVideo',
  'consent',
  'featureFlags',
  'financeOverview',
  'hostCourse',
  'hostDashboard',
  'hostExperience',
  'hostExperiences',
  'hostFeedback',
  'hostHome',
  'hostOnboarding',
  'hostProfile',
  'hostProfileBasicInfo',
  'hostProfileContactInfo',
  'hostProfileExpertise',
  'hostProfileHostingHours',
  'hostProfileLanguages',
  'hostProfileLicense',
  'hostProfileTransportationMode',
  'hostRecommendation',
  'hostRecommendations',
  'hostStatus',
  'hostStatusChanged',
  'hostStatusDeactivation',
  'information',
  'invitee',
  'invoiceAddress',
  'invoices',
  'learningArticlePreview',
  'learningCenter',
  'learningCollection',
  'learningCollectionPreview',
  'localSearch',
  'localSearchLanding',
  'offerCreate',
  'offerNew',
  'offerUpdate',
  'onlineExperiences',
  'onlineInformation',
  'partnerBankLogin',
  'partnerLanding',
  'payoutMethods',
  'publicHost',
  'quizEnd',
  'quizQuestion',
  'quizStart',
  'seasonalCampaign',
  'seasonalCampaignCards',
  'sustainability',
  'travelArticle',
  'travelArticles',
  'travelDestination',
  'travelDestinations',
  'travelSafely',
] as const;

/**
 * The list is declared as const for this: otherwise its elements would be plain strings, and every
 * name would pass.
 */
export type PageName = keyof typeof built | (typeof IN_THE_MAKING)[number];

/**
 * One component for all names without a screen, so its code is fetched once for them together. It
 * isn't told which page it stands for: pageOf('agendaDay') and pageOf('invoices') both give this
 * one, pageOf('messages') the one from built.
 */
const InTheMakingPage = onDemand(() => import('modules/shell/pages/InTheMakingPage'));

/** The view of a page, by the page's name. */
export const pageOf = (name: PageName) => (name in built ? built[name as keyof typeof built] : InTheMakingPage);
