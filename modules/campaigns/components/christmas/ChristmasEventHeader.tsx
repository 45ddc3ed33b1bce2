/*
 * Greets the reader by first name and offers two ways on: to the cards they have received, through
 * the browser history, or down the same page to write one.
 */
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { browserHistory } from 'core/navigation/history';
import { settings } from 'core/settings';
import { useAccount } from 'modules/auth/use-account';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ChristmasEventHeader.module.css';

/**
 * Counts on the form being the last thing on the page. The full height lies beyond the furthest
 * scroll position, so the browser stops at the very end; tall content added below the form would
 * be shown instead of it.
 */
const toForm = () => window.scrollTo({ top: document.documentElement.scrollHeight, behavior: smoothly() });

/**
 * The picture's size stands here twice, as attributes and as crop options. Change both together,
 * or the crop no longer has the proportions of its box.
 */
export function ChristmasEventHeader() {
  const { account } = useAccount();
  return (
    <PageContainer component="header" className={styles.Container}>
      <div>
        <h1 className={styles.Title}>5 Days of Christmas</h1>
        <p className={styles.Paragraph}>
          Hi <span className={styles.Highlighted}>{account?.firstName}</span>,
        </p>
        <p className={styles.Paragraph}>
          Another year of guests, hosts and missed trams is almost over. Here you find what we do with its last week, day by day.
        </p>
        <p className={styles.Paragraph}>Has somebody made your year easier? Write them a card. They will be glad to know.</p>
        <div className={styles.Buttons}>
          <Button onClick={() => browserHistory.push('/5-days-of-christmas/cards/')}>View Received Cards</Button>
          <Button invertedBorder onClick={toForm}>
            Write Cards
          </Button>
        </div>
      </div>
      <Image
        alt=""
        width={600}
        height={420}
        src={`${settings.pictures}website/christmas/prague-night`}
        options={{ width: 600, height: 420, crop: 'fill' }}
        className={styles.Image}
      />
    </PageContainer>
  );
}
