/** Experiences that were merged into another one: links in old mails still name them. */
export const MOVED: Readonly<Record<string, { readonly place: string; readonly title: string }>> = {
  '0badc0de': { place: 'Rome', title: 'After the museums close' },
  '0ddba11e': { place: 'Barcelona', title: "Tapas for people who can't decide" },
};
