import { useAccount } from 'modules/auth/use-account';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ContactLayer } from '../components/contact/ContactLayer';
import { ContactSent } from '../components/contact/ContactSent';
import { Recipient } from '../components/contact/Recipient';
import { useContactPages } from '../components/contact/use-contact-pages';

/** Tells that a message has reached its host. */
export default function ContactSentPage() {
  const { leave } = useContactPages();
  const { account } = useAccount();
  return (
    <ContactLayer portalId="contactModalSuccess" onClose={leave}>
      <Recipient>{(contact) => (account ? <ContactSent contact={contact} account={account} /> : <PageLoading />)}</Recipient>
    </ContactLayer>
  );
}
