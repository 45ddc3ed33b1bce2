import type { Context } from 'hono';

type Texts = { [language: string]: string };

/** What people are told when their account refuses something, by the sentence in English. A sentence that is missing stays English. */
const TEXTS: Record<string, Texts> = {
  'A password needs at least 8 characters': {
    de: 'Das Passwort braucht mindestens 8 Zeichen',
    es: 'La contraseña necesita al menos 8 caracteres',
    fr: 'Le mot de passe doit contenir au moins 8 caractères',
    it: 'La password deve avere almeno 8 caratteri',
    nl: 'Het wachtwoord heeft minstens 8 tekens nodig',
  },
  'This link has been used before, or is no longer valid': {
    de: 'Dieser Link wurde schon benutzt oder gilt nicht mehr',
    es: 'Este enlace ya se ha usado o ha caducado',
    fr: 'Ce lien a déjà servi ou n’est plus valable',
    it: 'Questo link è già stato usato o non è più valido',
    nl: 'Deze link is al gebruikt of niet meer geldig',
  },
  'We know no account with this email address': {
    de: 'Zu dieser E-Mail-Adresse kennen wir kein Konto',
    es: 'No conocemos ninguna cuenta con este correo',
    fr: 'Aucun compte ne correspond à cette adresse e-mail',
    it: 'Non conosciamo nessun account con questa e-mail',
    nl: 'We kennen geen account met dit e-mailadres',
  },
  'This is not your current password': {
    de: 'Das ist nicht dein aktuelles Passwort',
    es: 'Esta no es tu contraseña actual',
    fr: 'Ce n’est pas votre mot de passe actuel',
    it: 'Questa non è la tua password attuale',
    nl: 'Dit is niet je huidige wachtwoord',
  },
};

/** A refusal in the language that the browser asks for. */
export function inReadersLanguage(c: Context, text: string) {
  const language = c.req.header('Accept-Language')?.slice(0, 2).toLowerCase() ?? 'en';
  return TEXTS[text]?.[language] ?? text;
}
