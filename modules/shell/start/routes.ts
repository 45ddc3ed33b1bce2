/*
 * Holds the table that turns an address into a page, a redirect or a guarded group with a table of
 * its own. Small builders make the lines, and createRoutes puts them in order for the web or the
 * app. The first line that fits wins, and a line without exact also takes longer addresses, so the
 * order is part of the meaning. Once a group's path fits, the search goes on inside the group and
 * doesn't come back to the outer table.
 */
import type { Account } from 'core/records/account';
import type { PageLayer } from 'modules/page/components/PageBody';
import type { PageRouteFlags } from '../page-route-flags';
import type { PageName } from './pages';

/**
 * What the guards are asked with. They judge by the account in use, so somebody who acts as a host
 * gets the host's pages.
 */
export interface Person {
  account: Account;
  /** The person who logged in; another one than the account while acting as a host. */
  realAccountId?: string;
}

/** One line of the route table. Patterns stand without the language that an address may begin with. */
export type RouteEntry = {
  /** Matches everything that begins with it; without a path, everything. */
  path?: string | readonly string[];
  /**
   * Fits the whole path only. The home page needs it: every path begins with '/', so its line
   * would otherwise take all that stand below it.
   */
  exact?: boolean;
  /** False: not to be opened over another page. */
  modal?: false;
  /** How the page looks over another one; as a dialog unless told otherwise. */
  layer?: PageLayer;
} & (
  | { kind: 'plain'; page: PageName }
  | { kind: 'page'; page: PageName; flags: PageRouteFlags; overlay?: PageName }
  /** Sends visitors to the sign-up, which leads back. Stands alone in the window, unless it has flags for a frame. */
  | { kind: 'logged-in'; page: PageName; flags?: PageRouteFlags }
  /** Values of the path and what follows it are carried along. */
  | { kind: 'redirect'; to: string }
  /** Pages for some people only. The rest is sent home. */
  | { kind: 'guarded'; isFor: (person: Person) => boolean; routes: readonly RouteEntry[]; hasSpacer: boolean }
);

type Options = Pick<RouteEntry, 'exact' | 'modal' | 'layer'>;
/**
 * Several patterns can share one line and thereby one page, as /online/faq and /online/help do.
 */
type Path = string | readonly string[];

/**
 * Without options the line has neither modal nor layer, so the page may open over another one, as
 * a dialog.
 */
const plain = (path: Path, page: PageName, options: Options = {}): RouteEntry => ({ kind: 'plain', path, page, ...options });
/**
 * Flags are an object even if none are given, unlike those of loggedIn.
 */
const page = (
  path: Path,
  name: PageName,
  flags: PageRouteFlags = {},
  options: Options & { overlay?: PageName } = {},
): RouteEntry => ({
  kind: 'page',
  path,
  page: name,
  flags,
  ...options,
});
/**
 * Flags travel in the options and are missing when not given, which matters to the frame:
 * /host/payout has them and gets one, the contact pages have none and stand alone.
 */
const loggedIn = (path: string, name: PageName, options: Options & { flags?: PageRouteFlags } = {}): RouteEntry => ({
  kind: 'logged-in',
  path,
  page: name,
  ...options,
});
/**
 * Parameters in the target take their names from the path: /host-agenda/settings/exception/7 fills
 * :id with 7 and leads to /host-agenda/settings/book-ahead-time/exception/7.
 */
const redirect = (path: string, to: string, options: Options = {}): RouteEntry => ({ kind: 'redirect', path, to, ...options });

/** Last in the table and in every guarded group. */
const notFound: RouteEntry = { kind: 'page', page: 'notFound', flags: { showSearchInNavbar: true }, modal: false };

/**
 * The children get the group's path as their base, because patterns inside are matched against the
 * whole address and not against what is left of it. The group closes with notFound, as an address
 * that has led into it isn't tried against the outer table again: /host/finance/unknown ends there
 * and doesn't reach /host/:pretty_url. For notFound to get anything, the group's line for the base
 * itself must be exact.
 */
const guarded = (
  path: string,
  isFor: (person: Person) => boolean,
  children: (base: string) => readonly RouteEntry[],
  { hasSpacer = true, ...options }: Options & { hasSpacer?: boolean } = {},
): RouteEntry => ({ kind: 'guarded', path, isFor, routes: [...children(path), notFound], hasSpacer, ...options });

/**
 * An admin who is no host doesn't pass, unlike with the next guard.
 */
const isHost = ({ account }: Person) => !!account.is_host;
const isHostOrAdmin = ({ account }: Person) => !!account.is_host || !!account.is_admin;
/**
 * An admin's account alone isn't enough; it must also belong to the one who logged in. Account a1
 * with realAccountId a1 passes, while a2 or no realAccountId at all doesn't.
 */
const isAdminAsThemselves = ({ account, realAccountId }: Person) => !!account.is_admin && account.id === realAccountId;

/**
 * None of these lines is exact, so the longer patterns stand first. The last line takes the bare
 * address and whatever the others leave: an unknown address in the agenda shows the month.
 */
const agenda = guarded(
  '/host-agenda',
  isHostOrAdmin,
  (base) => {
    const flags: PageRouteFlags = { hideFooter: true, noNavbar: true };
    // Among the settings the order counts twice: /host-agenda/settings would also take
    // /host-agenda/settings/book-ahead-time, and that one would take the exceptions below it.
    // Hence the exceptions come first, then the book-ahead time, then the settings themselves.
    return [
      page(`${base}/onboarding`, 'agendaOnboarding', flags, { layer: 'own' }),
      page(`${base}/create-event/:start?/:end?`, 'agendaEventCreate', flags),
      page(`${base}/update-event/:id`, 'agendaEventUpdate', flags),
      page(`${base}/month`, 'agendaMonth', flags),
      page(`${base}/day/:date`, 'agendaDay', flags),
      redirect(`${base}/settings/exception/:id`, `${base}/settings/book-ahead-time/exception/:id`),
      page(`${base}/settings/book-ahead-time/exception/:id`, 'agendaBookAheadException', flags),
      page(`${base}/settings/book-ahead-time`, 'agendaBookAheadTime', flags),
      page(`${base}/settings`, 'agendaSettings', flags),
      page(base, 'agendaMonth', flags),
    ];
  },
  { hasSpacer: false },
);

/**
 * The base is exact, so anything unknown under /host/finance is not found instead of showing the
 * overview.
 */
const finance = guarded('/host/finance', isHostOrAdmin, (base) => {
  const flags: PageRouteFlags = { hideFooter: true, showBottomNavigation: true, nonFixedNavbar: true };
  return [
    page(`${base}/invoices`, 'invoices', { ...flags, noNavbar: 'app' }),
    page(`${base}/invoice-address`, 'invoiceAddress', { ...flags, noNavbar: true }),
    page(base, 'financeOverview', { ...flags, noNavbar: true }, { exact: true }),
  ];
});

/**
 * The base isn't exact here, so leftover addresses show the learning center itself. An example is
 * /learning-center/basics, as the line for a collection needs both a category and an id.
 */
const learningCenter = guarded('/learning-center', isHostOrAdmin, (base) => {
  const flags: PageRouteFlags = { hideFooter: true, nonFixedNavbar: true };
  // The collection's preview has to stand before :category/:id. Its address
  // /learning-center/preview-collection/12 has two parts as well and would be read as collection
  // 12 in a category named preview-collection.
  return [
    page(`${base}/preview-article/:category/:id`, 'learningArticlePreview', { ...flags, noNavbar: 'app' }, { exact: true }),
    page(`${base}/preview-collection/:id`, 'learningCollectionPreview', { ...flags, noNavbar: true }, { exact: true }),
    page(`${base}/:category/:id`, 'learningCollection', { ...flags, noNavbar: true }, { exact: true }),
    page(base, 'learningCenter', { ...flags, noNavbar: 'app' }),
  ];
});

const quiz = guarded('/host-onboarding-quiz', isHost, (base) => {
  const flags: PageRouteFlags = { hideFooter: true, nonFixedNavbar: true, noNavbar: 'app or mobile' };
  return [page(`${base}/:id/:place/:step?`, 'hostQuiz', flags, { exact: true })];
});

const hostExperiences = guarded('/host/experiences', isHostOrAdmin, (base) => {
  const flags: PageRouteFlags = { hideFooter: true, nonFixedNavbar: true, noNavbar: 'mobile' };
  // An :id fits any word, so recommendations are asked for first. Otherwise
  // /host/experiences/recommendation/7 would open an experience with the id 'recommendation'.
  return [
    page(`${base}/recommendation/:id`, 'hostRecommendation', flags),
    page(`${base}/:id`, 'hostExperience', { ...flags, showBottomNavigation: true }),
    page(base, 'hostExperiences', { ...flags, showBottomNavigation: true }, { exact: true }),
  ];
});

const hostStatus = guarded('/host/manage-status', isHostOrAdmin, (base) => {
  const flags: PageRouteFlags = { hideFooter: true, showBottomNavigation: true, nonFixedNavbar: true, noNavbar: 'mobile' };
  // All three are exact, so a misspelt address is not found rather than taken for the status page.
  return [
    page(`${base}/deactivation`, 'hostStatusDeactivation', flags, { exact: true }),
    page(`${base}/success`, 'hostStatusChanged', flags, { exact: true }),
    page(base, 'hostStatus', flags, { exact: true }),
  ];
});

const hostProfile = guarded('/host/profile', isHostOrAdmin, (base) => {
  const flags: PageRouteFlags = { hideFooter: true, nonFixedNavbar: true };
  // A section is told by the end of its path. It goes without the navbar, which the profile itself
  // keeps.
  const section = (path: string, name: PageName) => page(base + path, name, { ...flags, noNavbar: true });
  // The profile comes last, since its base fits the address of every section, too.
  return [
    section('/transportation-mode', 'hostProfileTransportationMode'),
    section('/license', 'hostProfileLicense'),
    section('/languages', 'hostProfileLanguages'),
    section('/expertise', 'hostProfileExpertise'),
    section('/basic-info', 'hostProfileBasicInfo'),
    section('/contact-info', 'hostProfileContactInfo'),
    section('/hosting-hours', 'hostProfileHostingHours'),
    page(base, 'hostProfile', flags),
  ];
});

/**
 * That it can't be opened over another page is told to the group, not to the pages inside.
 */
const seasonalCampaign = guarded(
  '/5-days-of-christmas',
  isAdminAsThemselves,
  (base) => {
    const flags: PageRouteFlags = { hideFooter: true, nonFixedNavbar: true };
    // The cards come first, as the base also takes everything below it.
    return [page(`${base}/cards`, 'seasonalCampaignCards', flags), page(base, 'seasonalCampaign', flags)];
  },
  { modal: false },
);

/** Open to everybody. Whatever no other line takes is a category. */
function onlineExperiences(): readonly RouteEntry[] {
  const flags: PageRouteFlags = {
    showSearchInNavbar: false,
    showBottomNavigation: true,
    noNavbar: 'app',
    navbarLinks: 'online',
  };
  const options = { overlay: 'businessBanner', modal: false } as const;
  // The named pages come first, since :categoryOrTag would take faq for a category. It may be
  // missing, so the second line serves /online itself as well.
  return [
    page(['/online/how-it-works', '/online/faq', '/online/help'], 'onlineInformation', flags, options),
    page('/online/:categoryOrTag?', 'onlineExperiences', { ...flags, transparentNavbar: true }, options),
  ];
}

/**
 * The program's addresses. The first line that fits is drawn, so that what is special stands before what is general:
 * the host's own pages before the public page of a host, an experience's dialogs before the experience.
 */
export function createRoutes(isApp: boolean): readonly RouteEntry[] {
  // Several lines hold these same objects, so a flag changed here changes for all pages that use
  // it.
  const hostScreen: PageRouteFlags = { hideFooter: true, showBottomNavigation: true, noNavbar: 'app', nonFixedNavbar: true };
  const inbox: PageRouteFlags = { hideFooter: true, showBottomNavigation: true, noNavbar: 'app', showZendesk: false };
  const localSearch: PageRouteFlags = { subNavbar: 'localFilters', showSearchInNavbar: true, showBottomNavigation: true };
  const travelSafely: PageRouteFlags = { showBottomNavigation: true };

  // A new line goes above whatever would take its address, and above notFound in any case. For
  // example, /experience/abc/contact/h1/success must meet its own line before the one with :form,
  // or it would show the form. The line for /experience/instantly-confirmed stands before
  // /experience/:id, which would take the words for an id. In the same way /online/experiences is
  // redirected before it can be read as a category, /host/payout and the groups under /host
  // precede /host/:pretty_url, and /reset/:token precedes /reset, which isn't exact.
  return [
    plain('/fenmo', 'partnerBankLogin', { modal: false }),
    page('/krusetta', 'partnerLanding', { transparentNavbar: true, showSearchInNavbar: false }, { modal: false }),
    plain('/prismic', 'contentPreview'),
    page('/more', 'moreMenu', { hideFooter: true, showBottomNavigation: true, noNavbar: true }),
    page(
      '/',
      isApp ? 'appHome' : 'home',
      { showSearchInNavbar: 'app', showBottomNavigation: true, transparentNavbar: true },
      { exact: true },
    ),

    page('/host/home', 'hostHome', hostScreen),
    page('/host/feedback', 'hostFeedback', hostScreen),
    page('/host/dashboard', 'hostDashboard', hostScreen),
    page('/host/onboarding', 'hostOnboarding', hostScreen),
    finance,
    learningCenter,
    quiz,
    page('/host-recommendations', 'hostRecommendations', { hideFooter: true, noNavbar: 'app' }),
    hostProfile,

    page('/s/*', 'searchResults', { subNavbar: 'experienceFilters', showSearchInNavbar: true, showBottomNavigation: true }),
    isApp
      ? redirect('/experiences/*', '/s/*')
      : page('/experiences/*', 'experiencesLanding', { showBottomNavigation: true, showSearchInNavbar: true }),
    redirect('/online-experiences', '/online/', { modal: false }),
    redirect('/online/experiences', '/online/', { modal: false }),
    ...onlineExperiences(),
    page('/locals', 'localSearchLanding', localSearch),
    page('/l', 'localSearch', localSearch),

    loggedIn('/experience/:id/contact/:hostId/success', 'contactSent', { layer: 'own' }),
    loggedIn('/experience/:id/contact/:hostId/sending', 'contactSending', { layer: 'own' }),
    plain('/experience/:id/contact/:hostId/:form', 'contactForm', { layer: 'own' }),
    plain('/experience/:id/video/:hostId', 'experienceHostVideo', { layer: 'own' }),
    plain('/experience/:id/filters/guests', 'experienceGuests', { layer: 'own' }),
    plain('/experience/:id/filters/date-time', 'experienceDateTime', { layer: 'own' }),
    plain('/experience/instantly-confirmed', 'instantlyConfirmedExplanation', { exact: true, layer: 'own' }),
    plain('/experience/family-friendly', 'familyFriendlyHostExplanation', { exact: true, layer: 'own' }),
    plain('/experience/:id/share/:otherId?', 'experienceShare', { layer: 'own' }),
    plain('/experience/:id/locals', 'localPicker'),
    page('/experience/:id', 'experience', { nonFixedNavbar: true, showSearchInNavbar: true, noNavbar: 'app' }),
    page('/personalize', 'personalizedOfferRequest', { noMobileNavbar: true, hideFooter: true }),

    plain('/booking/auth', 'bookingFromLink'),
    plain('/booking/:tripId', 'checkout'),
    plain('/confirmation/:paymentId', 'confirmation'),
    agenda,
    plain('/rate-app/feedback', 'rateAppFeedback'),
    page('/host/review/:reviewId', 'hostReviewAnswer', { nonFixedNavbar: true }),
    page('/favorites', 'favorites', { showBottomNavigation: true, showSearchInNavbar: true }),
    page('/course/:id', 'hostCourse', { hideFooter: true, showSearchInNavbar: false, noNavbar: 'app' }),
    plain('/consent', 'consent', { layer: 'form' }),
    page('/app', 'appPromotion', { noNavbar: 'app', showBottomNavigation: true }),
    plain('/new-personalized-offer/:id', 'offerNew'),
    plain('/create-personalized-offer/:id', 'offerCreate'),
    plain('/update-personalized-offer/:id', 'offerUpdate'),
    loggedIn('/host/payout', 'payoutMethods', { modal: false, flags: hostScreen }),
    hostExperiences,
    hostStatus,

    page('/messages', 'messages', inbox),
    page('/action', 'actionsRequired', inbox),
    page('/schedule', 'bookings', inbox),
    page('/archived-bookings', 'archivedBookings', inbox),
    page('/booking-details/:bookingId', 'bookingDetails'),

    plain('/all-cities', 'allCities', { layer: 'wide' }),
    plain('/brand-video', 'brandVideo', { layer: 'own' }),
    plain('/filter/location', 'filterLocation', { layer: 'screen' }),
    plain('/filter/date', 'filterDate', { layer: 'own' }),
    plain('/filter/guests', 'filterGuests', { layer: 'own' }),
    plain('/filter/languages', 'filterLanguages', { layer: 'screen' }),
    plain('/filter/more', 'filterMore', { layer: 'screen' }),
    plain('/how-it-works-modal', 'howItWorksExplanation', { layer: 'own' }),
    plain('/family-friendly-modal', 'familyFriendlyExplanation', { layer: 'own' }),
    plain('/login', 'login', { layer: 'form' }),
    plain('/signup', 'signup', { layer: 'form' }),

    loggedIn('/host/:pretty_url/contact/success', 'contactSent', { layer: 'own' }),
    loggedIn('/host/:pretty_url/contact/sending', 'contactSending', { layer: 'own' }),
    plain('/host/:pretty_url/contact/:form', 'contactForm', { layer: 'own' }),
    page('/host/:pretty_url', 'publicHost', { noNavbar: 'app' }),
    page('/feature-flags', 'featureFlags'),
    page('/ab-tests', 'abTests'),
    page(
      '/become-a-host',
      'becomeAHost',
      { showSearchInNavbar: false, noNavbar: 'app', showBottomNavigation: true },
      { overlay: 'becomeAHostExplanation' },
    ),
    page(
      '/sustainability',
      'sustainability',
      { showSearchInNavbar: false, noNavbar: 'app', showBottomNavigation: true, transparentNavbar: true },
      { modal: false },
    ),
    page('/become-an-ambassador', 'becomeAnAmbassador', { showBottomNavigation: true, noNavbar: 'app' }),
    page('/manage/review/:tripId/suggestions', 'reviewSuggestions', {
      nonFixedNavbar: true,
      hideFooter: true,
      showBottomNavigation: true,
    }),
    plain('/manage/review/:tripId', 'reviewWriting'),

    page('/travel-safely/destinations/:destination', 'travelDestination', travelSafely),
    page('/travel-safely/articles/:uid', 'travelArticle', travelSafely),
    page('/travel-safely/destinations', 'travelDestinations', travelSafely),
    page('/travel-safely/articles', 'travelArticles', travelSafely),
    page('/travel-safely', 'travelSafely', travelSafely, { layer: 'own' }),
    page('/info/:uid', 'information'),

    plain('/password', 'changePassword', { layer: 'form' }),
    plain('/reset/:token', 'newPassword', { layer: 'form' }),
    plain('/reset', 'resetPassword', { layer: 'form' }),
    plain('/activate/:token', 'activateAccount', { layer: 'form' }),
    page('/manage-booking/:bookingId', 'manageBooking', { hideFooter: true, noNavbar: 'app' }),
    page('/overview/:country?/:city?', 'destinationOverview', { showSearchInNavbar: true, showBottomNavigation: true }),
    plain('/join/:bookingId', 'invitee', { modal: false }),
    seasonalCampaign,
    plain('/reschedule/:bookingId/date-time', 'rescheduleDateTime'),
    plain('/reschedule/:bookingId/success', 'rescheduleDone'),
    plain('/reschedule/:bookingId/cancel-success', 'rescheduleCancelled'),
    plain('/reschedule/:bookingId/new-host', 'rescheduleNewHost'),
    page('/error', 'serverError', { showSearchInNavbar: true }, { modal: false }),
    notFound,
  ];
}
