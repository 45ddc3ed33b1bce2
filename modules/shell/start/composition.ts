import { provideServices } from 'core/hub';
import { AuthService } from 'modules/auth/auth-service';
import { createSessionStreams } from 'modules/auth/session-streams';
import { withoutDevice } from 'modules/device/app-services';
import { createFlux } from './flux';

/** Creates everything that exists once, in the order in which one thing needs another. */
export function composeServices() {
  const authService = new AuthService();
  provideServices({ authService });
  provideServices({ flux: createFlux() });
  const session = createSessionStreams(authService.queries.authInfo$);
  provideServices(session);
  session.authState$.subscribe(); // the session is read from now on, whoever listens

  console.log('deviceready');
  const appServices = withoutDevice();
  provideServices({ appServices });
  appServices.location$.subscribe((point) => console.debug('appServices.location$', point));
}
