import '@fontsource-variable/figtree/wght.css';
import 'modules/ui/tokens.css';
import 'modules/ui/base.css';
import { createRoot } from 'react-dom/client';
import { firstValueFrom, race, timer } from 'rxjs';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { HeadTags } from 'modules/page/components/Head';
import { composeServices } from './composition';
import { LoginTokenGate } from './LoginTokenGate';
import { pageAt } from './page-at';
import { pageOf } from './pages';
import { RootView } from './RootView';
import { startSideEffects } from './startup';

/** Longer than this nobody waits for texts: the page is drawn without them and again when they come. */
const PATIENCE = 4000;

const renderApp = () =>
  createRoot(document.getElementById('reactContainer')!).render(
    <LoginTokenGate>
      <HeadTags />
      <RootView />
    </LoginTokenGate>,
  );

/** Has the page's code ready by the time the texts are there. Should that fail, drawing the page tries again. */
function preparePage() {
  const page = pageAt(browserHistory.location.pathname);
  if (page)
    pageOf(page)
      .fetch()
      .catch(() => {});
}

browserHistory.start();
preparePage();
composeServices();
startSideEffects();
void firstValueFrom(race(Translator.get(), timer(PATIENCE))).then(renderApp);
