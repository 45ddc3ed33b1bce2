/*
 * Lists the four share buttons without an `onClick`, so that a press here shares nothing.
 */
import type { Examples } from 'modules/ui/examples';
import { EmailButton, FacebookButton, MessengerButton, TwitterButton } from './ShareButtons';

const examples: Examples = {
  title: 'Share buttons',
  cases: { Facebook: <FacebookButton />, Messenger: <MessengerButton />, Twitter: <TwitterButton />, 'E-mail': <EmailButton /> },
};
export default examples;
