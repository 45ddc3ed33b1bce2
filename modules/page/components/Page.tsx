import clsx from 'clsx';
import type { ReactNode } from 'react';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { withProductName } from '../product-title';
import { Head } from './Head';
import styles from './Page.module.css';
import { useHeadingId } from './PageBody';

interface Props {
  /** The document's title, where the one that its address gives isn't enough. It is signed with the product's name. */
  title?: string;
  /** The page's one main heading. A page that draws it within something else gives it `useHeadingId` itself. */
  heading?: ReactNode;
  /** Of the usual width, narrow enough to read or fill in, or from edge to edge for pages that are made of bands. */
  column?: 'wide' | 'narrow' | 'none';
  /** Of texts that are told in one language only. */
  lang?: string;
  className?: string;
  children: ReactNode;
}

/** What every page begins with: its title, its column and its heading. The frame around it comes from the route. */
export function Page({ title, heading, column = 'wide', lang, className, children }: Props) {
  const headingId = useHeadingId();
  const content = (
    <>
      {heading && (
        <h1 id={headingId} className={styles.Heading}>
          {heading}
        </h1>
      )}
      {children}
    </>
  );
  return (
    <>
      {title && (
        <Head>
          <title>{withProductName(title)}</title>
        </Head>
      )}
      {column === 'none' ? (
        <div lang={lang} className={className}>
          {content}
        </div>
      ) : (
        <PageContainer lang={lang} className={clsx(styles.Page, column === 'narrow' && styles.Narrow, className)}>
          {content}
        </PageContainer>
      )}
    </>
  );
}
