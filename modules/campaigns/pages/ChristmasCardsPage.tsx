import { Page } from 'modules/page/components/Page';
import { CardsPageHeader } from '../components/christmas/CardsPageHeader';
import { CardWall } from '../components/christmas/CardWall';
import { WriteCardForm } from '../components/christmas/WriteCardForm';
import styles from './Christmas.module.css';

/** The cards that somebody at the office has got, and a form for more. */
export default function ChristmasCardsPage() {
  return (
    <Page column="none" lang="en" title="Your messages" className={styles.Page}>
      <CardsPageHeader />
      <CardWall />
      <WriteCardForm title="Write extra cards" />
    </Page>
  );
}
