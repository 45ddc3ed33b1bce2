import { Translator } from 'core/i18n/translator';

/** Asks whether somebody leaves although typed changes get lost. */
export const confirmLeaving = () => window.confirm(Translator.i18n('UserEnvironment.Common.confirmLeave'));
