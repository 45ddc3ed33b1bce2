import clsx from 'clsx';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './PickerSkeleton.module.css';

const Block = ({ className }: { className?: string }) => <div className={clsx(styles.Block, className)} />;

/** Keeps the places of the hosts and of what is below them. */
export const WideSkeleton = () => (
  <div role="status" aria-busy>
    <div className={styles.Slides}>
      {[1, 2, 3, 4, 5, 6].map((slide) => (
        <Block key={slide} className={styles.Slide} />
      ))}
    </div>
    <PageContainer className={styles.Columns}>
      <Block className={styles.Title} />
      <Block className={styles.Film} />
      <Block className={styles.Box} />
    </PageContainer>
  </div>
);

/**
 * NarrowPicker shows this for both of its waits, for days and then for times, so the layout stays
 * the same between them.
 */
export const NarrowSkeleton = () => (
  <div role="status" aria-busy className={styles.Narrow}>
    <div className={styles.Faces}>
      {[1, 2, 3, 4, 5, 6].map((face) => (
        <Block key={face} className={styles.Face} />
      ))}
    </div>
    <div className={styles.Deck}>
      <Block className={styles.Card} />
      <Block className={styles.Card} />
    </div>
  </div>
);

/** The picker before anything is known. */
export const PickerSkeleton = () => (
  <div className={styles.Picker}>
    <div className={styles.Bar} />
    {useIsMobile(992) ? <NarrowSkeleton /> : <WideSkeleton />}
  </div>
);
