import type { StoreSet } from './store-set';

/** The stores by name. They are made, and these two interfaces filled, in modules/shell/start/flux.ts. */
export interface Stores {}
/** The action groups by name. */
export interface Actions {}

export type Flux = StoreSet<Stores, Actions>;
export type StoreName = keyof Stores;
