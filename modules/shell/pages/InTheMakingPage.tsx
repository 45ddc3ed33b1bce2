/*
 * Shows a picture, a notice with the address that was asked for, and a button to the home page.
 */
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { Button } from 'modules/ui/components/buttons/Button';
import { MessagePage } from 'modules/page/components/MessagePage';
import styles from './InTheMakingPage.module.css';

/** Stands at every address whose screen is still to come. */
export default function InTheMakingPage() {
  // Taken from the router rather than from `window`, so the address shown changes if the same page
  // stays for another one.
  const { pathname } = useLocation();
  return (
    <>
      <div className={styles.Picture}>
        <img src="/cloudinary/image/upload/w_1600,h_500,c_fill/lisbon/header.jpg" alt="" />
      </div>
      <MessagePage title="In the making" actions={<Button onClick={() => browserHistory.push('/')}>Home</Button>}>
        <p>
          This page is on its way: <code>{pathname}</code>
        </p>
      </MessagePage>
    </>
  );
}
