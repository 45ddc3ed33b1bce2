/*
 * Heads a partner's landing page with a background photo, the partner's logo as the main heading
 * and our wordmark below it. The breakpoint decides both the crop of the photo and the size of the
 * logo. The photo is fetched with high priority.
 */
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { Image } from 'modules/ui/components/pictures/Image';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import { useBreakpoint } from 'modules/ui/responsive';
import type { SizeClass } from 'modules/ui/size-class';
import styles from './B2BLandingHeader.module.css';

/**
 * The logo is the only content of the h1, so the name, as its alternative text, is what the
 * heading says to a screen reader.
 */
interface Props {
  background: string;
  logo: string;
  /** The partner, as its logo reads. */
  name: string;
}

/**
 * From sm upwards the height stays at 548 and only the width grows. The Record type demands an
 * entry for each size class.
 */
const SIZES: Record<SizeClass, { width: number; height: number }> = {
  xs: { width: 480, height: 220 },
  sm: { width: 1024, height: 548 },
  md: { width: 1200, height: 548 },
  lg: { width: 1550, height: 548 },
  xl: { width: 1920, height: 548 },
};

/** The partner's picture and logo, with our name beside them. */
export function B2BLandingHeader({ background, logo, name }: Props) {
  const sizeClass = useBreakpoint();
  // The logo's box is square: 96 on xs, 224 on the others. The same number goes into the requested
  // picture.
  const side = sizeClass === 'xs' ? 96 : 224;
  return (
    <WordsOnPhoto
      className={styles.Header}
      photo={{
        src: background,
        options: { ...SIZES[sizeClass], crop: 'fill', gravity: 'center' },
        fetchPriority: 'high',
      }}
    >
      <h1>
        <Image src={logo} alt={name} width={side} height={side} options={{ width: side, height: side }} className={styles.Logo} />
      </h1>
      <p className={styles.PoweredBy}>
        Powered by <LogoWordmark width={108} height={16} aria-label="Tavendi" className={styles.Tavendi} />
      </p>
    </WordsOnPhoto>
  );
}
