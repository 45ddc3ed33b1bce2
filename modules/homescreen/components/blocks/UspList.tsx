/*
 * Presents three numbered selling points, each with a picture, a title and a text. The size class
 * decides the dimensions of the pictures, which of two crops is requested and whether the short
 * phone heading is used. The first picture is mounted straight away, the others once the list
 * comes near the window, and each box reserves its room through an aspect ratio.
 */
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { TextKey } from 'core/i18n/translator';
import { settings } from 'core/settings';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { useBreakpoint } from 'modules/ui/responsive';
import type { SizeClass } from 'modules/ui/size-class';
import styles from './UspList.module.css';

const point = (title: TextKey, text: TextKey, square: string, landscape: string) => ({ title, text, square, landscape });

/**
 * The order gives the numbers on the page, as each point is numbered by its index plus one. Titles
 * double as React keys and must differ.
 */
const POINTS = [
  point('USP.USPBlock.Title1', 'USP.USPBlock.Usp1', 'usp-1-square-2-optimized', 'usp-1-landscape-2'),
  point('USP.USPBlock.Title2', 'USP.USPBlock.Usp2', 'usp-2-square-2-optimized', 'usp-2-landscape-2'),
  point('USP.USPBlock.Title3', 'USP.USPBlock.Usp3', 'usp-3-square', 'usp-3-landscape'),
];

const SQUARE = { width: 380, height: 380 };
/**
 * Compared by identity when the picture is chosen, so sm and md must refer to this very object. A
 * copy with the same numbers would get the square file, cropped to 380 by 280.
 */
const LANDSCAPE = { width: 380, height: 280 };
/**
 * Covers every size class, so the lookup by breakpoint needs no fallback. The xs entry is smaller
 * but still square, and so takes the square file.
 */
const SIZES: Record<SizeClass, { width: number; height: number }> = {
  xs: { width: 180, height: 180 },
  sm: LANDSCAPE,
  md: LANDSCAPE,
  lg: SQUARE,
  xl: SQUARE,
};

/** The three promises of every experience. */
export function UspList() {
  const { t, rich } = useTranslation();
  const sizeClass = useBreakpoint();
  // One observer on the list serves all points: the second and third pictures are mounted
  // together, not one by one.
  const [watch, isNear] = useInView({ rootMargin: '200px', triggerOnce: true });
  const isPhone = sizeClass === 'xs';
  const size = SIZES[sizeClass];
  return (
    <PageContainer component="section">
      {!isPhone && <p className={styles.Intro}>{t('USP.USPBlock.SubTitle')}</p>}
      <SectionHeader>
        {isPhone
          ? t('HomePage.UspList.mobileTitle')
          : rich('HomePage.UspList.desktopTitle', {
              always: <span className={styles.Highlighted}>{t('HomePage.UspList.titleAlways')}</span>,
            })}
      </SectionHeader>
      <ol ref={watch} className={styles.List}>
        {POINTS.map(({ title, text, square, landscape }, i) => (
          <li key={title} className={styles.Point}>
            <div className={styles.Picture} style={{ aspectRatio: `${size.width} / ${size.height}` }}>
              {(i === 0 || isNear) && (
                <Image
                  animate
                  src={`${settings.pictures}website/usp/${size === LANDSCAPE ? landscape : square}`}
                  options={{ ...size, crop: 'fill' }}
                  alt={t(title)}
                  {...size}
                />
              )}
            </div>
            <div>
              <h3 className={styles.Title}>
                <span className={styles.Highlighted}>{i + 1} |</span> {t(title)}
              </h3>
              <p>{t(text)}</p>
            </div>
          </li>
        ))}
      </ol>
    </PageContainer>
  );
}
