/** How far something that is loaded has come. Above zero it is on its way or there. */
export const LOADING_STATUS = {
  INITIAL: 0,
  LOADING: 1,
  LOADED: 2,
  FAILED: -1,
  /** The backend has no such record. */
  NOT_FOUND: -2,
} as const;

export type LoadingStatus = (typeof LOADING_STATUS)[keyof typeof LOADING_STATUS];

/** Also what nobody has asked for yet: somebody will. */
export const isPending = (status: LoadingStatus) => status === LOADING_STATUS.INITIAL || status === LOADING_STATUS.LOADING;
