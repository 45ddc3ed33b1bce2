/*
 * Draws the top of the page for future hosts as one large link and reports through `onVisible`
 * whether the button in it is in view. The window's width picks the photo's size, and the observer
 * on the button feeds an effect that passes each change to the parent. On mounting it also scrolls
 * the window to the top.
 */
import { useEffect } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useWindowSize } from 'core/browser/use-window-size';
import { useTranslation } from 'core/i18n/use-translation';
import { hostSettings } from 'core/settings/hosts';
import { buttonClass } from 'modules/ui/components/buttons/button-variants';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import { BecomeHostCtaLink } from './BecomeHostCtaLink';
import styles from './BecomeHostHeader.module.css';

/**
 * The largest size starts above 1920, so a window of exactly 1920 gets 1280 × 320, and one of 991
 * gets the square.
 */
const sizeFor = (width: number) => {
  if (width > 1920) return { width: 1920, height: 480 };
  return width >= 992 ? { width: 1280, height: 320 } : { width: 480, height: 480 };
};

/** The promise, on a photo that leads on as a whole. It tells whether its button can be seen. */
export function BecomeHostHeader({ onVisible }: { onVisible: (isVisible: boolean) => void }) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  // The negative margin cuts 64 pixels off the top, so a button that has scrolled into that strip
  // counts as out of view.
  const [watch, isInView] = useInView({ rootMargin: '-64px 0px 0px', assumed: true });
  const size = sizeFor(width);
  // `onVisible` should keep its identity between renders, or this runs again after each one.
  useEffect(() => onVisible(isInView), [isInView, onVisible]);
  // What opens over this page leaves it where it was, so nobody else scrolls it.
  useEffect(() => void window.scrollTo(0, 0), []);
  return (
    <BecomeHostCtaLink position="header" className={styles.Link}>
      <WordsOnPhoto
        className={styles.Header}
        photo={{
          ...size,
          fetchPriority: 'high',
          src: hostSettings.recruitment.header,
          options: { ...size, crop: 'fill', gravity: 'faces', quality: 80, dpr: '2.0' },
        }}
      >
        <PageContainer className={styles.Words}>
          <h1 className={styles.Title}>{t('BecomeHostPage.Header.Title')}</h1>
          <p className={styles.Subtitle}>{t('BecomeHostPage.Header.Subtitle')}</p>
          <span ref={watch} className={buttonClass({ gradient: true })}>
            {t('BecomeHostPage.Common.letsGetStarted')}
          </span>
        </PageContainer>
      </WordsOnPhoto>
    </BecomeHostCtaLink>
  );
}
