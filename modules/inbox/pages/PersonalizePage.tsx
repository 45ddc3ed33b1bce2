/*
 * Lets somebody write to the travel expert and leads them through login to sending. The editor's
 * text goes into the offer store, and the address then names the next step, with the query carried
 * along because it holds the destination. Signup, login and sending are rendered beside the editor
 * and not in its place. Both login forms go on to the same sending step.
 */
import type { ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { OverPageContext, Switch, useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import { isLoggedIn } from 'core/streams/is-logged-in';
import { ForOneAccount } from 'modules/auth/components/ForOneAccount';
import { LoginForm } from 'modules/auth/components/LoginForm';
import { SignupForm } from 'modules/auth/components/SignupForm';
import { useHost } from 'modules/experience/use-host';
import { offerFlux } from 'modules/offer/offer-flux';
import { Head } from 'modules/page/components/Head';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageBody } from 'modules/page/components/PageBody';
import { PageLoading } from 'modules/page/components/PageLoading';
import { MessageEditor } from '../components/personalize/MessageEditor';
import { PersonalizeSendStep } from '../components/personalize/PersonalizeSendStep';
import { personalizeDestination, personalizeMessageText } from '../personalize-message';

const PATH = '/personalize/';

/** Asks the travel expert for a tour that is made entirely to measure. */
export default function PersonalizePage() {
  const { t } = useTranslation();
  const location = useLocation();
  const { search } = location;
  const expert = useHost(settings.travelExpertId);
  const destination = personalizeDestination(search);
  // Without a step it is the address of the editor itself. With "send/" it is /personalize/send/,
  // followed by the query as it came.
  const addressOf = (step = '') => ({ pathname: PATH + step, search });

  async function send(text: string) {
    // The editor that calls this is rendered with a loaded host, so the data is there by then.
    const { id: expertId } = expert.data!;
    const message = personalizeMessageText(text, search);
    // Has to come before the address changes: the steps get a path and a query, not the text,
    // which waits in the store. With ?country=italy&city=rome the destination is "Rome", and "Hi"
    // becomes "Hi" with a second line "City: Rome".
    offerFlux().actions.offerrequest.setOfferRequestDraft({ expertId, message, destination });
    const isKnown = await isLoggedIn();
    Analytics.track(window.currentPageCategory, 'Click send', isKnown ? 'Logged in' : 'Not logged in');
    // A new entry in the history, so that the way back from the next step leads to the editor.
    browserHistory.push(addressOf(isKnown ? 'send/' : 'signup/'));
  }
  function close() {
    // Where the query names no place, the label is "No destination".
    Analytics.track(window.currentPageCategory, 'Leave flow', destination);
    browserHistory.goBack();
  }
  // Replaces the login step instead of adding to the history, so that going back from sending
  // doesn't end at a form that is done with.
  const goOn = () => browserHistory.replace(addressOf('send/'));
  // The content is made on each render of the page, whichever step is open, but nothing of it is
  // mounted until the switch renders it.
  const step = (name: string, content: ReactNode) => ({ path: PATH + name, render: () => content });
  const steps = [
    step(
      'signup',
      <AuthLayer>
        <SignupForm title={t('Personalize.Page.signupTitle')} afterLogin={goOn} />
      </AuthLayer>,
    ),
    step(
      'login',
      <AuthLayer>
        <LoginForm afterLogin={goOn} />
      </AuthLayer>,
    ),
    step(
      'send',
      <PersonalizeSendStep
        expertId={settings.travelExpertId}
        leadBack={(isKnown) => browserHistory.replace(addressOf(isKnown ? '' : 'signup/'))}
      />,
    ),
  ];
  return (
    <Page title={t('Personalize.Page.title')} column="narrow">
      <Head>
        <meta name="robots" content="noindex, nofollow" />
      </Head>
      <ForOneAccount>
        <Loaded from={expert} skeleton={<PageLoading />} empty={<NotFoundPage />}>
          {(host) => <MessageEditor expert={host} onSend={(text) => void send(text)} onClose={close} />}
        </Loaded>
      </ForOneAccount>
      <Switch routes={steps} location={location} />
    </Page>
  );
}

/** Over the editor, which keeps its words. */
const AuthLayer = ({ children }: { children: ReactNode }) => (
  <OverPageContext value={true}>
    <PageBody layer="form">
      <Page column="narrow">{children}</Page>
    </PageBody>
  </OverPageContext>
);
