import { Logger } from 'core/http/logger';

/** Starts one of the phone's services. Should that fail, the others go on without it. */
export function startService<Service>(name: string, start: () => Service): Service | null {
  console.log(`Service.${name} starting`);
  try {
    return start();
  } catch (failure) {
    Logger.error(`Service.${name}`, String(failure));
    return null;
  }
}
