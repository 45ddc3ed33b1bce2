import type { Flux } from 'core/store/flux';

/** What exists once in a run of the program. The rest is made, and named here, by modules/shell/start/composition.ts. */
export interface Services {
  flux: Flux;
}

const services: Partial<Services> = {};

/** For the composition root, and for tests that put their own services in. */
export const provideServices = (some: Partial<Services>) => void Object.assign(services, some);

/**
 * The program's single services. Read them when something is called or drawn, never while a module loads: the
 * composition root fills the hub when the program starts.
 */
export const hub = new Proxy({} as Services, {
  get(_target, name: keyof Services) {
    const service = services[name];
    if (!service) throw new Error(`hub.${name} was read before the program started`);
    return service;
  },
});
