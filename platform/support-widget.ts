interface SupportWidget {
  show?: () => void;
  hide?: () => void;
}

/** The support chat that the hosting page may have loaded; what is missing is skipped. */
const widget = () => (window as { zE?: SupportWidget }).zE;

export const supportWidget = {
  show: () => widget()?.show?.(),
  hide: () => widget()?.hide?.(),
};
