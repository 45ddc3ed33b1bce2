import { useTranslation } from 'core/i18n/use-translation';
import { useParams } from 'core/navigation/router';
import { ForOneAccount } from 'modules/auth/components/ForOneAccount';
import { ContactForm } from '../components/contact/ContactForm';
import { ContactLayer } from '../components/contact/ContactLayer';
import { Recipient } from '../components/contact/Recipient';
import { reportContact } from '../components/contact/report-contact';
import { useContactPages } from '../components/contact/use-contact-pages';

// What sends the form comes with it: a new version may have taken its place by the time somebody has written.
void import('./ContactSendingPage').catch(() => {});

/** Writes to a host, from an experience or from the host's own page. */
export default function ContactFormPage() {
  const { t } = useTranslation();
  const { close } = useContactPages();
  const isOffer = useParams().form === 'personalize-offer';
  const title = t(isOffer ? 'ExperiencePage.PersonalizedOfferForm.personalizeTitle' : 'Common.ContactHostModal.askQuestion');
  const leave = () => {
    reportContact('Click', 'Close modal');
    close();
  };
  return (
    <ContactLayer title={title} onClose={leave}>
      <ForOneAccount>
        <Recipient>{(contact) => <ContactForm key={contact.host.id} contact={contact} />}</Recipient>
      </ForOneAccount>
    </ContactLayer>
  );
}
