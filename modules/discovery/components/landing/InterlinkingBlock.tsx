import clsx from 'clsx';
import type { LinkBlock } from 'core/content/location-page';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LinkList } from '../text/LinkList';
import beside from './Beside.module.css';
import styles from './InterlinkingBlock.module.css';

/** Links to other pages, block by block. */
export const InterlinkingBlock = ({ interlinking }: { interlinking: readonly LinkBlock[] }) =>
  interlinking.length > 0 && (
    <PageContainer className={styles.Interlinking}>
      {interlinking.map(({ title, linkColumns }, index) => (
        <section key={index} className={clsx(styles.Block, beside.Beside)}>
          <LinkList title={title} links={linkColumns.flat()} />
        </section>
      ))}
    </PageContainer>
  );
