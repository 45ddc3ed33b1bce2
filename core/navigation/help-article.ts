import { settings } from 'core/settings';

/** An article of the help centre, by its name there. */
export const helpArticle = (name: string) => `${settings.helpCenter}/hc/en-us/articles/${name}`;

/** What holds in places that we write nothing about. */
export const PANDEMIC_POLICY = helpArticle('extenuating-circumstances-policy-for-guests');
