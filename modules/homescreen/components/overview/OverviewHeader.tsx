/*
 * Heads the overview with a picture beside the logo, title and description. The breakpoint picks
 * one size, used both for the picture requested and for the element, so the two keep the same
 * proportions.
 */
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { useBreakpoint } from 'modules/ui/responsive';
import styles from './OverviewHeader.module.css';

/**
 * Shared by the two largest breakpoints.
 */
const WIDE = { width: 967, height: 340 };
/**
 * Needs an entry for each breakpoint that the hook can return, as the result is spread without a
 * fallback.
 */
const SIZES = {
  xs: { width: 767, height: 400 },
  sm: { width: 640, height: 280 },
  md: { width: 720, height: 280 },
  lg: WIDE,
  xl: WIDE,
};

interface Props {
  title: string;
  description: string;
  image: string;
  /**
   * Used only in the alternative text; when empty, that text is empty too and screen readers pass
   * over the picture.
   */
  destination: string;
}

/** A place and what to expect of it. */
export function OverviewHeader({ title, description, image, destination }: Props) {
  const size = SIZES[useBreakpoint()];
  return (
    <PageContainer component="header" className={styles.OverviewHeader}>
      <div className={styles.Picture}>
        <Image
          animate
          fetchPriority="high"
          src={image}
          alt={destination && `Picture in ${destination}`}
          options={{ ...size, crop: 'fill' }}
          {...size}
        />
      </div>
      <div className={styles.Words}>
        <LogoWordmark width={150} height={22} className={styles.Logo} />
        <h1 className={styles.Title}>{title}</h1>
        <p>{description}</p>
      </div>
    </PageContainer>
  );
}
