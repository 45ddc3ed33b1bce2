/** An address that an editor typed, when following it can do nothing but open a page, a mail or a call. */
export const linkTarget = (url: string | undefined) => {
  const target = url?.trim();
  return target && /^(https?:|mailto:|tel:|[^:]*([/?#]|$))/i.test(target) ? target : undefined;
};
