import clsx from 'clsx';
import type { ReactNode } from 'react';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './Page.module.css';
import { useHeadingId } from './PageBody';
import { Title } from './Title';

interface Props {
  /** The document's title, where it isn't the heading, and the one that its address gives isn't enough. */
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
export function Page({
  heading,
  title = typeof heading === 'string' ? heading : undefined,
  column = 'wide',
  lang,
  className,
  children,
}: Props) {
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
      {title && <Title>{title}</Title>}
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
