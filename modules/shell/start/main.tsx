import '@fontsource-variable/figtree/wght.css';
import 'modules/ui/tokens.css';
import 'modules/ui/base.css';
import { createRoot } from 'react-dom/client';
import { combineLatest, firstValueFrom, race, timer } from 'rxjs';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { composeServices } from './composition';
import { LoginTokenGate } from './LoginTokenGate';
import { pageAt } from './page-at';
import { pageOf } from './pages';
import { RootView } from './RootView';
import { startSideEffects } from './startup';

/** Longer than this nobody waits: the page is drawn without its texts or its code, and again when they come. */
const PATIENCE = 4000;

const renderApp = () =>
  createRoot(document.getElementById('reactContainer')!).render(
    <LoginTokenGate>
      <RootView />
    </LoginTokenGate>,
  );

/** The code of the first page, so that it is drawn in one go with its frame. Should that fail, drawing it tries again. */
async function fetchPage() {
  const found = pageAt(browserHistory.location.pathname);
  if (!found) return;
  try {
    const { ready } = await pageOf(found.page).fetch();
    await ready;
  } catch (failure) {
    console.warn(failure);
  }
}

browserHistory.start();
// Once all steps are taken: a page that is only put behind another one isn't opened yet.
browserHistory.listen(() => queueMicrotask(() => window.askForPage?.(browserHistory.location.pathname)));
composeServices();
startSideEffects();
void firstValueFrom(race(combineLatest([Translator.get(), fetchPage()]), timer(PATIENCE))).then(renderApp);
