/*
 * Draws a landing header from the title and content it is given, and puts a button in it that
 * opens a video in a modal. The header reports its own view from an effect, while the launcher
 * reports the click, so neither report waits for the other. Whether the modal is open is state of
 * the launcher alone.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { trackEvent } from 'core/analytics/track-event';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { settings } from 'core/settings';
import type { HeaderTitle } from 'modules/discovery/landing-title';
import type { SearchResult } from 'modules/search/search-store';
import { Button } from 'modules/ui/components/buttons/Button';
import { AboutTavendi } from './AboutTavendi';
import { LandingHeader } from './LandingHeader';

/**
 * `lazy` needs a module with a default export, so the named VideoModal is handed over as
 * `default`.
 */
const VideoModal = lazy(() =>
  importWithRetry(() => import('modules/ui/components/video/VideoModal')).then((file) => ({ default: file.VideoModal })),
);

interface Props {
  content: SearchResult['seapage'];
  title: HeaderTitle;
  isOnExperiencesUrl: boolean;
}

/** The greeting of `isGreeted`. */
export function SeaHeader({ content, title, isOnExperiencesUrl }: Props) {
  const label = `${isOnExperiencesUrl ? 'Landing' : 'SEA'} header`;
  const isReported = !useIsMobile(992);
  // Reports again when the label changes or the screen stops counting as mobile at 992, not on
  // other renders.
  useEffect(() => {
    if (isReported) Analytics.track('Search page', 'View', label);
  }, [isReported, label]);
  return (
    <LandingHeader content={content} title={title}>
      <AboutVideoLauncher />
    </LandingHeader>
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
  // The button stands outside Suspense, so it stays in place while the modal's code loads. Closing
  // unmounts the modal.
  return (
    <>
      <Button invertedBorder onClick={open}>
        <AboutTavendi />
      </Button>
      <Suspense fallback={null}>
        {isOpen && <VideoModal videoUrl={settings.brandVideo} onClose={() => setIsOpen(false)} />}
      </Suspense>
    </>
  );
}
