import clsx from 'clsx';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './TopSkeleton.module.css';

/** Holds the room of the top things to do. On a phone they are a row of cards, or one picture that fills the width. */
export const TopSkeleton = ({ isRow }: { isRow?: boolean }) => (
  <PageContainer className={clsx(styles.TopSkeleton, !isRow && styles.OnePicture)} aria-hidden>
    <i className={styles.Title} />
    <div className={styles.Cards}>
      <i />
      <i />
      <i />
    </div>
  </PageContainer>
);
