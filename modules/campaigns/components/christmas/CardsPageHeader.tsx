/*
 * Sets the first name of the account in use as the page's main heading, with a picture that is
 * mere decoration and so has an empty alt text; without an account the heading stays empty.
 */
import { settings } from 'core/settings';
import { useAccount } from 'modules/auth/use-account';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './CardsPageHeader.module.css';

const SIZE = { width: 1600, height: 500 };

/** An envelope with the reader's name on it. */
export function CardsPageHeader() {
  const { account } = useAccount();
  return (
    <header className={styles.PageHeader}>
      <Image
        alt=""
        src={`${settings.pictures}website/christmas/prague-night`}
        options={{ ...SIZE, crop: 'fill' }}
        className={styles.Background}
      />
      <div className={styles.MailContainer}>
        <h1 className={styles.Name}>{account?.firstName}</h1>
      </div>
    </header>
  );
}
