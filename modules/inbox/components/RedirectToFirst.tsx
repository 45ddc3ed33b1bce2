import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Redirect } from 'core/navigation/redirect';

/** Opens the first item of a list beside it, as soon as there is one. */
export const RedirectToFirst = ({ path, ids }: { path: string; ids: readonly string[] }) =>
  ids[0] ? <Redirect to={withCurrentLanguagePrefix(`${path}/${ids[0]}/`)} /> : null;
