import { hub } from 'core/hub';
import type { LateArea } from 'core/store/store-set';
import { experienceActions } from './experience-actions';
import { ExperienceStore } from './experience-store';

const EXPERIENCES = {
  createStores: () => ({ ExperienceStore: new ExperienceStore() }),
  createActions: (stores) => ({ experiences: experienceActions(stores) }),
} satisfies LateArea<object, object>;

/** The store set with the experience on its page, and when it can be booked. */
const experienceFlux = () => hub.flux.with(EXPERIENCES);
export const experienceStore = () => experienceFlux().store('ExperienceStore');
export const experienceLoads = () => experienceFlux().actions.experiences;
