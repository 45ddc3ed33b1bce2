interface Envelope {
  event: string;
  payload: object;
}

const push = (envelope: Envelope) => {
  if (!window.isPreRender) (window.dataLayer ??= []).push(envelope);
};

/** Reports what people do. */
export const Analytics = {
  track(category: string, action: string, label = '-') {
    push({ event: 'event', payload: { eventCategory: category, eventAction: action, eventLabel: label, eventValue: 1 } });
  },
  page(path: string, args: object) {
    push({ event: 'page', payload: { path, args } });
  },
  identify(account: { id: string }) {
    push({ event: 'identify', payload: { id: account.id } });
  },
};
