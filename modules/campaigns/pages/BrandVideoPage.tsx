import { browserHistory } from 'core/navigation/history';
import { useIsOverPage } from 'core/navigation/router';
import { settings } from 'core/settings';
import { VideoModal } from 'modules/ui/components/video/VideoModal';
import { BrandVideoHead } from '../components/BrandVideoHead';

/** The film about the product: over the page that it was opened from, or a page of its own. */
export default function BrandVideoPage() {
  if (useIsOverPage()) return <VideoModal videoUrl={settings.brandVideo} onClose={() => browserHistory.goBack()} />;
  return (
    <>
      <BrandVideoHead />
      <VideoModal showAsPage videoUrl={settings.brandVideo} onClose={() => browserHistory.push('/')} />
    </>
  );
}
