/*
 * Decides what a host sees at an address of the offer form. OfferForm loads the offer and its
 * request and deals with each state that has no form: loading, missing, failed, sent and closed.
 * LoadedForm then gathers everything the steps share into one context, with the fee, the guest's
 * name and the functions that build addresses. Inside that context Screens reads the address and
 * picks the overview, a step or a start screen, laid out differently for phones and wide windows.
 */
import type { ComponentType, ReactNode } from 'react';
import { peopleApi } from 'core/api/people';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation } from 'core/navigation/router';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Account } from 'core/records/account';
import type { OfferRequest } from 'core/records/offer';
import { isClosed } from 'modules/offer/compose-offer';
import { OfferFormContext, offerFormRoute, type OfferForm as Form, type OfferStepName } from 'modules/offer/offer-form';
import { useOfferFee } from 'modules/offer/use-offer-fee';
import { useOfferLoad } from 'modules/offer/use-offer-load';
import { useOfferSending } from 'modules/offer/use-offer-sending';
import { LoadFailed } from 'modules/page/components/Loaded';
import { MessagePage } from 'modules/page/components/MessagePage';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { PageLoading } from 'modules/page/components/PageLoading';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { FirstVisitHelp } from './frame/FirstVisitHelp';
import { StepDrafts } from './frame/StepDrafts';
import { OfferSent } from './OfferSent';
import { OfferOverview } from './overview/OfferOverview';
import { ExperienceChoice } from './start/ExperienceChoice';
import { OfferRequestScreen } from './start/OfferRequestScreen';
import { DateTimeStep } from './steps/DateTimeStep';
import { DurationStep } from './steps/DurationStep';
import { IncludedStep } from './steps/IncludedStep';
import { MeetingPointStep } from './steps/MeetingPointStep';
import { PeopleStep } from './steps/PeopleStep';
import { PricingStep } from './steps/PricingStep';
import { DescriptionStep, TitleStep } from './steps/TextSteps';

/**
 * The Record type asks for a component for every step name, so a new step doesn't compile until it
 * is listed here.
 */
const STEPS: Record<OfferStepName, ComponentType> = {
  title: TitleStep,
  'date-time': DateTimeStep,
  duration: DurationStep,
  people: PeopleStep,
  description: DescriptionStep,
  'included-excluded': IncludedStep,
  'meeting-point': MeetingPointStep,
  pricing: PricingStep,
};

interface Props {
  /** The first word of the address, which says how the form was opened. */
  base: string;
  /** Of a guest, a request or an offer that was sent. */
  id: string;
  account: Account;
}

/** Composes an offer for one guest, once everything that it may begin with is there. */
export function OfferForm({ base, id, account }: Props) {
  const { t } = useTranslation();
  const { offer, request, experiences, isLoading, isMissing, retry } = useOfferLoad(base, id, account.id);
  const { screen } = offerFormRoute(useLocation().pathname);
  const title = t('PersonalizedOfferForm.Topbar.title');
  if (isLoading) {
    return (
      <NoForm title={title}>
        <PageLoading />
      </NoForm>
    );
  }
  if (isMissing) return <NoOffer />;
  // Neither loading nor missing and still no request means that the load failed, so this offers to
  // try again. Everything below may rely on the request.
  if (!request) {
    return (
      <NoForm>
        <MessagePage title={title}>
          <LoadFailed retry={retry} />
        </MessagePage>
      </NoForm>
    );
  }
  const conversation = `/messages/${encodeURIComponent(request.from)}/chat/`;
  // Comes before the check for closed requests, so a host whose offer has gone out sees the high
  // five even if the request counts as closed by then.
  if (screen === 'success' || offer.isSent) return <OfferSent conversation={conversation} />;
  // Besides closed requests this stops those that belong to a trip and are addressed to another
  // account than the one signed in.
  if (isClosed(request) || (request.trip_id && request.to !== account.id)) {
    return (
      <NoForm>
        <MessagePage title={t('PersonalizedOfferForm.OverviewPage.closed')}>
          <LinkButton to={`/booking-details/${request.trip_id}/`}>{t('Inbox.Booking.seeDetails')}</LinkButton>
        </MessagePage>
      </NoForm>
    );
  }
  return <LoadedForm {...{ base, id, request, experiences, conversation }} offer={offer.data} isEdited={!!offer.before} />;
}

/** In place of the form, with the way back. */
const NoForm = ({ title, children }: { title?: string; children: ReactNode }) => (
  <>
    <TopBar title={title} onBack={() => browserHistory.goBack('/messages/')} />
    {children}
  </>
);

const NoOffer = () => (
  <NoForm>
    <NotFoundPage />
  </NoForm>
);

type LoadedProps = Pick<Form, 'offer' | 'experiences' | 'conversation'> & {
  base: string;
  id: string;
  request: OfferRequest;
  isEdited: boolean;
};

const person = question(peopleApi.getAccountById);

/**
 * A component of its own because its hooks need a loaded request, and hooks can't be called after
 * the early returns of OfferForm.
 */
function LoadedForm({ base, id, request, offer, experiences, conversation, isEdited }: LoadedProps) {
  const isMobile = useIsMobile();
  const fee = useOfferFee(offer, request);
  // The form doesn't wait for the guest: guestName is empty until the account is there. Only an
  // account that doesn't exist ends the form.
  const guest = useLoad(person(request.from), { staleTime: Infinity });

  if (guest.status === LOADING_STATUS.NOT_FOUND) return <NoOffer />; // it would reach nobody

  const root = `/${base}/${encodeURIComponent(id)}`;
  // The offer's own experience wins over the one that was asked for. If the offer has none and the
  // request names 12, experience is number 12 while isPersonalized is still true, since that looks
  // at the offer alone.
  const baseId = offer.experience_id ?? request.experience_id;
  const form: Form = {
    to: (path) => `${root}/${path}/`,
    // In wide windows a step is opened on top of the overview, and its address says so. With the
    // root /a/7, pricing becomes /a/7/pricing/ on a phone and /a/7/overview/pricing/ elsewhere.
    toEdit: (path) => `${root}/${isMobile ? '' : 'overview/'}${path}/`,
    conversation,
    isMobile,
    request,
    hasAsked: !!(request.id ?? request.trip_id),
    offer,
    experiences,
    experience: experiences?.find((experience) => experience.id === baseId),
    isPersonalized: !offer.experience_id,
    isOnline: !!offer.trip_details.attributes?.isOnline,
    ...fee,
    guestName: guest.data?.firstName ?? '',
  };
  return (
    <OfferFormContext value={form}>
      <StepDrafts>
        <Screens isMobile={isMobile} isEdited={isEdited} overview={form.to('overview')} />
      </StepDrafts>
      <FirstVisitHelp />
    </OfferFormContext>
  );
}

/** On a phone each address is a page of its own. In wide windows everything but the end lies over the overview. */
function Screens({ isMobile, isEdited, overview }: { isMobile: boolean; isEdited: boolean; overview: string }) {
  const { pathname } = useLocation();
  const { screen, step, isChoosingExperience } = offerFormRoute(pathname);
  const Step = step && STEPS[step];
  // In wide windows the overview is there at every address. On a phone it needs the address to
  // itself, without a step or the choice of an experience.
  const isOverview = !isMobile || (screen === 'overview' && !step && !isChoosingExperience);
  // Because of isOverview this can only ask on a phone, and only once something was changed.
  useUnloadQuestion(isEdited && !isOverview); // the overview asks by itself
  // Called up here because hooks must run before the returns below, and because the overview,
  // which gets the result, is unmounted on a phone while a step is open.
  const sending = useOfferSending();
  // An address that names neither a screen nor a step has nothing to show on either layout.
  if (!screen && !step) return <Redirect to={overview} />;
  if (isMobile) {
    if (Step) return <Step key={step} />;
    if (isOverview) return <OfferOverview sending={sending} />;
    return isChoosingExperience ? <ExperienceChoice /> : <OfferRequestScreen />;
  }
  // These two are pages only on a phone. Wide windows send them on to the overview, and the key
  // makes a fresh redirect for each such address.
  const isStart = screen === 'request' || screen === 'experience';
  return (
    <>
      <OfferOverview sending={sending} />
      {isStart && <Redirect key={pathname} to={overview} />}
      {Step && <Step key={step} />}
      {isChoosingExperience && !isStart && <ExperienceChoice />}
    </>
  );
}
