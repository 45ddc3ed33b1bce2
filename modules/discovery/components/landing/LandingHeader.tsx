/*
 * Shows the page's heading and picture in one of two layouts, chosen by screen width. The narrow
 * layout puts the picture above the heading, adds a banner and reports a view. The wide one sets
 * the heading, subtitle and any children beside the picture. Both share the same photo and heading
 * pieces.
 */
import { useEffect, type ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { HeaderTitle } from 'modules/discovery/landing-title';
import type { SearchResult } from 'modules/search/search-store';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { SmallUSPBanner } from '../banners/SmallUSPBanner';
import styles from './LandingHeader.module.css';

interface Props {
  title: HeaderTitle;
  content: SearchResult['seapage'];
  /** Beside the picture: the way to know more about the product. */
  children?: ReactNode;
}

/** What a page is about, with a picture of it. */
export function LandingHeader(props: Props) {
  // The two layouts are separate components, so crossing the width of 992 unmounts one and mounts
  // the other. Children and the subtitle are rendered by the wide layout only.
  return useIsMobile(992) ? <LandingHeaderMobile {...props} /> : <LandingHeaderDesktop {...props} />;
}

/**
 * Without an image nothing is rendered. The size is used twice, for the element and for the crop,
 * so that the picture fits its box exactly.
 */
const Photo = ({ content, title, width, height }: Props & { width: number; height: number }) =>
  content.image ? (
    <Image
      className={styles.Media}
      width={width}
      height={height}
      fetchPriority="high"
      src={content.image}
      options={{ width, height, crop: 'fill' }}
      alt={title.text}
      data-translatekey={content.imageKeys[0]}
    />
  ) : null;

const Heading = ({ title }: Pick<Props, 'title'>) => (
  <h1 className={styles.MainHeader} data-translatekey={title.translateKey}>
    {title.text}
  </h1>
);

function LandingHeaderMobile({ content, title }: Props) {
  // Without an argument the hook uses its own default width, which tells small screens from larger
  // ones within this layout. Both sizes are about 16:9: 992 × 9 / 16 = 558.
  const size = useIsMobile() ? { width: 360, height: 203 } : { width: 992, height: 558 };
  // The empty list of dependencies makes it report when the layout mounts, not on each render.
  useEffect(() => Analytics.track(window.currentPageCategory, 'View', 'Header Block'), []);
  return (
    <>
      <header className={styles.MobileLandingPageHeader}>
        <Photo content={content} title={title} {...size} />
        <Heading title={title} />
      </header>
      <SmallUSPBanner />
    </>
  );
}

const LandingHeaderDesktop = ({ content, title, children }: Props) => (
  <PageContainer component="header" className={styles.Block}>
    <div>
      <Heading title={title} />
      <p className={styles.Text} data-translatekey={content.subtitleKeys?.[0]}>
        {content.subtitle}
      </p>
      {children}
    </div>
    <Photo content={content} title={title} width={600} height={336} />
  </PageContainer>
);
