/*
 * Builds the two store links from one factory, which fixes address, label, texts and sign, and
 * returns a component that takes only size, class and press handler. The drawing is hidden from
 * assistive technology, so the label alone names the link.
 */
import type { ReactNode } from 'react';
import { APP_STORE_URL, PLAY_STORE_URL } from 'core/constants/build-values';
import { ExternalAnchor } from '../buttons/ExternalAnchor';
import styles from './StoreBadges.module.css';

interface Props {
  className?: string;
  /**
   * The drawing scales from 135 by 40: a width of 270 needs a height of 80 to fill its box.
   */
  width?: number;
  height?: number;
  onClick?: () => void;
}

/** A link to the app in one of the stores, opened beside the page. */
const storeBadge = (href: string, label: string, [above, name]: [string, string], sign: ReactNode) =>
  function StoreBadge({ className, width = 135, height = 40, onClick }: Props) {
    return (
      <ExternalAnchor href={href} target="_blank" aria-label={label} className={className} onClick={onClick}>
        <svg width={width} height={height} viewBox="0 0 135 40" aria-hidden="true" className={styles.Badge}>
          <rect x="0.5" y="0.5" width="134" height="39" rx="6.5" className={styles.Ground} />
          {sign}
          <text x="37" y="14" fontSize="8.5">
            {above}
          </text>
          <text x="36.5" y="30" fontSize="17" fontWeight="600">
            {name}
          </text>
        </svg>
      </ExternalAnchor>
    );
  };

/**
 * Made once at module level. A call during rendering would yield a new component type each time,
 * and React would mount the badge afresh.
 */
export const AppStoreBadge = storeBadge(
  APP_STORE_URL,
  'Download iPhone app',
  ['Download on the', 'App Store'],
  <path
    transform="translate(10 7.5)"
    d="M9.5 5.3c-.1-2.73 1.75-4.9 4.5-5.1 .1 2.73-1.75 4.9-4.5 5.1zM9.7 7.3c1.7-.52 3.07-1.3 4.95-1.06a4.72 4.72 0 0 1 3.47 2.34 4 4 0 0 0 .79 7.21c-.5 2.48-1.89 5.78-4.07 7.26-2.37 1.62-3.39-.29-5.6-.02-.82 .1-1.56 .54-2.38 .64-3.21 .4-5.43-4.33-6.11-6.8-.83-2.99-1-7.38 1.64-9.6 1.77-1.49 3.84-1.2 5.83-.49a28.07 28.07 0 0 0 1.48 .52z"
  />,
);

/**
 * The four pieces meet at (11.5, 11); moved by (11, 9) that is (22.5, 20), half the badge's
 * height.
 */
export const PlayStoreBadge = storeBadge(
  PLAY_STORE_URL,
  'Download Android app',
  ['GET IT ON', 'Google Play'],
  <g transform="translate(11 9)">
    <path className={styles.Left} d="M1 .6v20.8l10.5-10.4z" />
    <path className={styles.Top} d="M1 .6l10.5 10.4 4-4z" />
    <path className={styles.Right} d="M15.5 7l4.5 2.7a1.5 1.5 0 0 1 0 2.6l-4.5 2.7-4-4z" />
    <path className={styles.Bottom} d="M1 21.4l10.5-10.4 4 4z" />
  </g>,
);
