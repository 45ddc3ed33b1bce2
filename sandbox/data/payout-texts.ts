import type { Texts } from '../refusal-texts';

/** What is told of the ways to be paid. */
export const PAYOUT_TEXTS: Texts = {
  'Bank Transfer': {
    de: 'Banküberweisung',
    es: 'Transferencia bancaria',
    fr: 'Virement bancaire',
    it: 'Bonifico bancario',
    nl: 'Bankoverschrijving',
  },
  'Cash Payment': {
    de: 'Barzahlung',
    es: 'Pago en efectivo',
    fr: 'Paiement en espèces',
    it: 'Pagamento in contanti',
    nl: 'Contante betaling',
  },
  'Get paid fast!': {
    de: 'Schnell bezahlt!',
    es: '¡Cobra rápido!',
    fr: 'Soyez payé rapidement !',
    it: 'Ricevi subito i soldi!',
    nl: 'Snel uitbetaald!',
  },
  'Secure way for digital payments': {
    de: 'Sicher digital bezahlen',
    es: 'Pagos digitales seguros',
    fr: 'Paiements numériques sécurisés',
    it: 'Pagamenti digitali sicuri',
    nl: 'Veilig digitaal betalen',
  },
  'Easy refunds': {
    de: 'Einfache Erstattungen',
    es: 'Reembolsos sencillos',
    fr: 'Remboursements simples',
    it: 'Rimborsi semplici',
    nl: 'Eenvoudig terugbetalen',
  },
  'Directly money on your bank': {
    de: 'Das Geld kommt direkt auf dein Konto',
    es: 'El dinero llega directamente a tu banco',
    fr: 'L’argent arrive directement à votre banque',
    it: 'I soldi arrivano direttamente in banca',
    nl: 'Het geld komt direct op je rekening',
  },
  'Payment within 3-5 working days': {
    de: 'Zahlung in 3-5 Werktagen',
    es: 'Pago en 3-5 días laborables',
    fr: 'Paiement sous 3 à 5 jours ouvrés',
    it: 'Pagamento in 3-5 giorni lavorativi',
    nl: 'Betaling binnen 3-5 werkdagen',
  },
  'We send your money to your PayPal account on the day after the tour.\nPayPal may charge you a small fee.': {
    de: 'Am Tag nach der Tour schicken wir dein Geld an dein PayPal-Konto.\nPayPal kann eine kleine Gebühr verlangen.',
    es: 'Enviamos el dinero a tu cuenta de PayPal el día después del tour.\nPayPal puede cobrarte una pequeña comisión.',
    fr: 'Nous envoyons l’argent sur votre compte PayPal le lendemain de la visite.\nPayPal peut prélever de petits frais.',
    it: 'Inviamo i soldi al tuo conto PayPal il giorno dopo il tour.\nPayPal può applicare una piccola commissione.',
    nl: 'We sturen je geld de dag na de tour naar je PayPal-rekening.\nPayPal kan een kleine vergoeding vragen.',
  },
  'We send your money to your bank on the day after the tour.\nThe account has to be in your own name.': {
    de: 'Am Tag nach der Tour schicken wir dein Geld an deine Bank.\nDas Konto muss auf deinen Namen laufen.',
    es: 'Enviamos el dinero a tu banco el día después del tour.\nLa cuenta debe estar a tu nombre.',
    fr: 'Nous envoyons l’argent à votre banque le lendemain de la visite.\nLe compte doit être à votre nom.',
    it: 'Inviamo i soldi alla tua banca il giorno dopo il tour.\nIl conto deve essere intestato a te.',
    nl: 'We sturen je geld de dag na de tour naar je bank.\nDe rekening moet op je eigen naam staan.',
  },
  'Your guests pay a part of the price in cash, on the day of the tour.\nThe rest follows as usual.': {
    de: 'Deine Gäste zahlen einen Teil des Preises am Tag der Tour bar.\nDer Rest folgt wie gewohnt.',
    es: 'Tus viajeros pagan una parte en efectivo el día del tour.\nEl resto llega como siempre.',
    fr: 'Vos voyageurs paient une partie en espèces le jour de la visite.\nLe reste suit comme d’habitude.',
    it: 'I tuoi ospiti pagano una parte in contanti il giorno del tour.\nIl resto arriva come al solito.',
    nl: 'Je gasten betalen een deel contant op de dag van de tour.\nDe rest volgt zoals altijd.',
  },
};
