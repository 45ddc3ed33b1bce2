import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';

/** An address that an editor typed, when following it can do nothing but open a page, a mail or a call. */
export const linkTarget = (url: string | undefined) => {
  const target = url?.trim();
  return target && /^(https?:|mailto:|tel:|[^:]*([/?#]|$))/i.test(target) ? target : undefined;
};

/** Where a link with such an address leads: on our own pages the reader's language stays. */
export function linkHref(url: string | undefined) {
  const target = linkTarget(url);
  return target && /^\/(?!\/)/.test(target) ? withCurrentLanguagePrefix(target) : target;
}
