import type { Context } from 'hono';
import { readersLanguage } from './requests';

/** By the sentence in English, then by language. */
export type Texts = Record<string, { [language: string]: string }>;

/** What people are told when something is refused. A sentence that is missing stays English. */
const REFUSALS: Texts = {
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
  'This event doesn’t exist': {
    de: 'Diesen Termin gibt es nicht mehr',
    es: 'Este evento ya no existe',
    fr: 'Cet événement n’existe plus',
    it: 'Questo evento non esiste più',
    nl: 'Deze afspraak bestaat niet meer',
  },
  'There is no such payout account': {
    de: 'Dieses Auszahlungskonto gibt es nicht mehr',
    es: 'Esta cuenta de pago ya no existe',
    fr: 'Ce compte de versement n’existe plus',
    it: 'Questo conto di accredito non esiste più',
    nl: 'Deze uitbetaalrekening bestaat niet meer',
  },
  'This payout method isn’t available in your country': {
    de: 'Diese Auszahlungsart gibt es in deinem Land nicht',
    es: 'Esta forma de pago no está disponible en tu país',
    fr: 'Ce mode de versement n’est pas disponible dans votre pays',
    it: 'Questo metodo di accredito non è disponibile nel tuo Paese',
    nl: 'Deze uitbetaalmethode is er niet in jouw land',
  },
  'Please add a different payout method first': {
    de: 'Füge erst eine andere Auszahlungsart hinzu',
    es: 'Añade primero otra forma de pago',
    fr: 'Ajoutez d’abord un autre mode de versement',
    it: 'Aggiungi prima un altro metodo di accredito',
    nl: 'Voeg eerst een andere uitbetaalmethode toe',
  },
  'This is no email address of a PayPal account': {
    de: 'Das ist keine E-Mail-Adresse eines PayPal-Kontos',
    es: 'Este correo no es de una cuenta de PayPal',
    fr: 'Ce n’est pas l’adresse e-mail d’un compte PayPal',
    it: "Questa non è l'e-mail di un conto PayPal",
    nl: 'Dit is geen e-mailadres van een PayPal-rekening',
  },
  'We can’t send money to this country yet': {
    de: 'In dieses Land können wir noch kein Geld schicken',
    es: 'Todavía no podemos enviar dinero a este país',
    fr: 'Nous ne pouvons pas encore envoyer d’argent dans ce pays',
    it: 'Non possiamo ancora inviare denaro in questo Paese',
    nl: 'Naar dit land kunnen we nog geen geld sturen',
  },
  'This IBAN isn’t right. Please check its digits': {
    de: 'Diese IBAN stimmt nicht. Bitte prüfe ihre Ziffern',
    es: 'Este IBAN no es correcto. Revisa las cifras',
    fr: 'Cet IBAN n’est pas correct. Vérifiez ses chiffres',
    it: 'Questo IBAN non è corretto. Controlla le cifre',
    nl: 'Deze IBAN klopt niet. Controleer de cijfers',
  },
};

/** A refusal, or a sentence that other texts have, as the reader speaks. */
export const inReadersLanguage = (c: Context, text: string, texts = REFUSALS) => texts[text]?.[readersLanguage(c)] ?? text;
