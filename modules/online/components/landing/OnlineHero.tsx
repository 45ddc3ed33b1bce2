/*
 * Shows the headline, a short text and a picture for the chosen category or tag, and a button that
 * scrolls down to the results. The choice is looked up twice, once for the words and once for the
 * picture, and each falls back to ANY by itself. The picture's size follows the width of the
 * window.
 */
import { Analytics } from 'core/analytics/analytics';
import { useWindowSize } from 'core/browser/use-window-size';
import { settings } from 'core/settings';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { findCategory, findOnlineList } from 'modules/online/online-categories';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { scrollToAnchor, TOP_EXPERIENCES } from './anchors';
import styles from './OnlineHero.module.css';

const ANY = {
  headline: 'Experience the world from your home',
  shortText:
    'Book a private online experience to enjoy with your friends and family. From cooking classes to yoga sessions, meet locals around the world.',
  ipad: 'website/ipad-general-optimized',
};

/**
 * The limits belong to the wider step: 767 still gives 320 by 261, 768 gives 498 by 406, and 1200
 * gives 708 by 577.
 */
function getHeroImageSize(width: number) {
  if (width < 768) return { width: 320, height: 261 };
  return width < 1200 ? { width: 498, height: 406 } : { width: 708, height: 577 };
}

/** What an online experience is, by the example of the chosen kind. */
export function OnlineHero({ categoryOrTag }: { categoryOrTag?: string }) {
  const size = getHeroImageSize(useWindowSize().width);
  const { headline, shortText } = findOnlineList(categoryOrTag) ?? ANY;
  // Found apart from the words, so a choice that only findOnlineList knows keeps its own headline
  // beside the general picture. The picture's name is also the key of the image, so another
  // picture gets a new element instead of changing the old one.
  const { ipad } = findCategory(categoryOrTag) ?? ANY;
  const seeAll = () => {
    Analytics.track('Tavendi live', 'Click', 'See all experiences');
    // The anchor is drawn by OnlineResults, which has to be on the same page for the button to
    // lead anywhere.
    scrollToAnchor(TOP_EXPERIENCES);
  };
  return (
    <section lang="en" className={styles.Hero}>
      <PageContainer className={styles.Columns}>
        <div>
          <p className={styles.Brand}>
            <LogoWordmark width={173} height={26} aria-label="Tavendi" /> <b>LIVE</b>
          </p>
          <p className={styles.Headline}>{headline}</p>
          <p className={styles.Text}>{shortText}</p>
          <Button gradient size="L" onClick={seeAll}>
            See all experiences
          </Button>
        </div>
        <Image
          key={ipad}
          draggable={false}
          className={styles.Picture}
          src={settings.pictures + ipad}
          {...size}
          options={{ ...size, crop: 'fill' }}
        />
      </PageContainer>
    </section>
  );
}
