/*
 * Confirms a sent message in a layer of its own. Two things have to be there first: the recipient,
 * who is handed in by the component around it, and the reader's account.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ContactLayer } from '../components/contact/ContactLayer';
import { ContactSent } from '../components/contact/ContactSent';
import { Recipient } from '../components/contact/Recipient';
import { useContactPages } from '../components/contact/use-contact-pages';

/** Tells that a message has reached its host. */
export default function ContactSentPage() {
  const { t } = useTranslation();
  const { leave } = useContactPages();
  const { account } = useAccount();
  // The account may be missing for a moment while the recipient is known, so loading is shown
  // until both are there.
  return (
    <ContactLayer title={t('Common.ContactHostModal.messageSent')} portalId="contactModalSuccess" onClose={leave}>
      <Recipient>{(contact) => (account ? <ContactSent contact={contact} account={account} /> : <PageLoading />)}</Recipient>
    </ContactLayer>
  );
}
