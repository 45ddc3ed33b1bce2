import { useIsMobile } from 'core/browser/use-is-mobile';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './PickerSkeleton.module.css';

const block = (name: string | undefined) => <div className={`${styles.Block} ${name}`} />;

/** Keeps the places of the hosts and of what is below them. */
export const WideSkeleton = () => (
  <div role="status" aria-busy>
    <div className={styles.Slides}>
      {[1, 2, 3, 4, 5, 6].map((slide) => (
        <div key={slide} className={`${styles.Block} ${styles.Slide}`} />
      ))}
    </div>
    <PageContainer className={styles.Columns}>
      {block(styles.Title)}
      {block(styles.Film)}
      {block(styles.Box)}
    </PageContainer>
  </div>
);

export const NarrowSkeleton = () => (
  <div role="status" aria-busy className={styles.Deck}>
    {block(styles.Card)}
    {block(styles.Card)}
  </div>
);

/** The picker before anything is known. */
export const PickerSkeleton = () => (
  <div className={styles.Picker}>
    <div className={styles.Bar} />
    {useIsMobile(992) ? <NarrowSkeleton /> : <WideSkeleton />}
  </div>
);
