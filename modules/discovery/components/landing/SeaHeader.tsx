import { lazy, Suspense, useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { trackEvent } from 'core/analytics/track-event';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { settings } from 'core/settings';
import type { HeaderTitle } from 'modules/discovery/landing-title';
import type { SearchResult } from 'modules/search/search-store';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { SmallUSPBanner } from '../banners/SmallUSPBanner';
import { PlayTriangleIcon } from '../text/PlayTriangleIcon';
import styles from './SeaHeader.module.css';

const VideoModal = lazy(() => import('modules/ui/components/video/VideoModal').then((file) => ({ default: file.VideoModal })));

interface Props {
  content: SearchResult['seapage'];
  title: HeaderTitle;
  isOnExperiencesUrl: boolean;
}

/** Greets guests who come from a campaign with the words and the picture that brought them. */
export function SeaHeader({ content, title, isOnExperiencesUrl }: Props) {
  const isNarrow = useIsMobile(992);
  if (!content.title || !content.image || !content.subtitle) return null;
  return isNarrow ? (
    <MobileLandingPageHeader content={content} title={title} />
  ) : (
    <LandingHeaderBlock content={content} title={title} isOnExperiencesUrl={isOnExperiencesUrl} />
  );
}

const Photo = ({ content, title, width, height }: Omit<Props, 'isOnExperiencesUrl'> & { width: number; height: number }) => (
  <Image
    className={styles.Media}
    width={width}
    height={height}
    src={content.image}
    options={{ width, height, crop: 'fill' }}
    alt={title.text}
    data-translatekey={content.imageKeys?.[0]}
  />
);

function MobileLandingPageHeader({ content, title }: Omit<Props, 'isOnExperiencesUrl'>) {
  const size = useIsMobile() ? { width: 360, height: 203 } : { width: 992, height: 558 };
  useEffect(() => Analytics.track(window.currentPageCategory, 'View', 'Header Block'), []);
  return (
    <>
      <header className={styles.MobileLandingPageHeader}>
        <Photo content={content} title={title} {...size} />
        <h1 className={styles.MainHeader} data-translatekey={title.translateKey}>
          {title.text}
        </h1>
      </header>
      <SmallUSPBanner />
    </>
  );
}

function LandingHeaderBlock({ content, title, isOnExperiencesUrl }: Props) {
  const label = `${isOnExperiencesUrl ? 'Landing' : 'SEA'} header`;
  useEffect(() => Analytics.track('Search page', 'View', label), [label]);
  return (
    <PageContainer component="header" className={styles.Block}>
      <div>
        <h1 className={styles.MainHeader} data-translatekey={title.translateKey}>
          {title.text}
        </h1>
        <p className={styles.Text} data-translatekey={content.subtitleKeys?.[0]}>
          {content.subtitle}
        </p>
        <AboutVideoLauncher />
      </div>
      <Photo content={content} title={title} width={600} height={336} />
    </PageContainer>
  );
}

function AboutVideoLauncher() {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    const modalName = 'about tavendi video';
    trackEvent(
      { type: 'click', subject: 'open modal', value: { modalName }, valueString: modalName },
      { category: 'Search page', action: 'Click', label: 'About Tavendi button' },
    );
    setIsOpen(true);
  };
  return (
    <>
      <Button invertedBorder className={styles.AboutButton} onClick={open}>
        <PlayTriangleIcon width={18} height={16} /> About Tavendi
      </Button>
      <Suspense fallback={null}>
        {isOpen && <VideoModal videoUrl={settings.brandVideo} onClose={() => setIsOpen(false)} />}
      </Suspense>
    </>
  );
}
