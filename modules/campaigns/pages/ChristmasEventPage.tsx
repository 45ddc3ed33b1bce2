/*
 * Stacks the header, the schedule, the music and the form for a card on one page in English. Title
 * and form heading are written out here and not translated, which is why `lang` is fixed.
 */
import { Page } from 'modules/page/components/Page';
import { ChristmasEventHeader } from '../components/christmas/ChristmasEventHeader';
import { ChristmasMusicBlock } from '../components/christmas/ChristmasMusicBlock';
import { ChristmasSchedule } from '../components/christmas/ChristmasSchedule';
import { WriteCardForm } from '../components/christmas/WriteCardForm';
import styles from './Christmas.module.css';

/** What the people at the office do in the last week of the year. */
export default function ChristmasEventPage() {
  return (
    <Page column="none" lang="en" title="5 Days of Christmas" className={styles.Page}>
      <ChristmasEventHeader />
      <ChristmasSchedule />
      <ChristmasMusicBlock />
      <WriteCardForm title="Write a card" />
    </Page>
  );
}
