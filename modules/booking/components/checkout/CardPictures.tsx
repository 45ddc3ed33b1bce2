/*
 * Draws card pictures from SVG shapes inside `Icon`: a strip of four brands, the mark of a single
 * card, and a card with the place of its security code. Coordinates are fixed and count within the
 * `box` given to `Icon`, so a shape and its box have to change together. No state is kept; what is
 * drawn follows from the props alone, and the style classes are shared between the three pictures.
 */
import clsx from 'clsx';
import { Icon, type IconProps } from 'modules/icons/Icon';
import styles from './CardPictures.module.css';

/** The kinds of card that are taken, in small. */
export const CardBrands = (props: IconProps) => (
  <Icon box={[128, 20]} {...props} className={clsx(styles.CardBrands, props.className)}>
    <rect x=".5" y=".5" width="28" height="19" rx="3" className={styles.Visa} />
    <rect x="33.5" y=".5" width="28" height="19" rx="3" className={styles.Plain} />
    <rect x="66.5" y=".5" width="28" height="19" rx="3" className={styles.Amex} />
    <rect x="99.5" y=".5" width="28" height="19" rx="3" className={styles.Plain} />
    <path d="M6 12.5h12M71 7.5h19M71 12.5h13" className={styles.Light} />
    <circle cx="44.5" cy="10" r="5" className={styles.Red} />
    <circle cx="50.5" cy="10" r="5" className={styles.Amber} />
    <path d="M104 7.5h12" className={styles.Dark} />
    <circle cx="121" cy="12.5" r="4" className={styles.Amber} />
  </Icon>
);

/**
 * Looked up by the exact text of `type`: 'american-express' finds AMEX, while 'amex' would find
 * nothing. A kind that isn't listed is no error, it just has no word.
 */
const WORDS: Record<string, string> = { visa: 'VISA', 'american-express': 'AMEX' };

/** The mark of a card of this kind; without one, a card of no kind. */
export function CardMark({ type = '' }: { type?: string }) {
  // A mark carries a word, the shapes of its kind, or the faint lines, never two of them. The last
  // condition keeps the faint lines away from the others, so a new kind with shapes of its own has
  // to be excluded there too. The label for screen readers is the kind with its first hyphen
  // turned into a space: 'american-express' is read as 'american express'.
  const word = WORDS[type];
  return (
    <Icon box={[36, 24]} className={styles.CardMark} data-card={type} aria-label={type ? type.replace('-', ' ') : undefined}>
      <rect
        x=".5"
        y=".5"
        width="35"
        height="23"
        rx="4"
        className={type === 'visa' ? styles.Visa : type === 'american-express' ? styles.Amex : styles.Plain}
      />
      {word && (
        <text x="18" y="16" className={styles.Word}>
          {word}
        </text>
      )}
      {type === 'mastercard' && (
        <>
          <circle cx="14" cy="12" r="6.5" className={styles.Red} />
          <circle cx="22" cy="12" r="6.5" className={styles.Amber} />
        </>
      )}
      {type === 'discover' && (
        <>
          <path d="M6 9h14" className={styles.Dark} />
          <circle cx="26" cy="15" r="5" className={styles.Amber} />
        </>
      )}
      {!word && type !== 'mastercard' && type !== 'discover' && <path d="M1 8h34M5 16h9" className={styles.Faint} />}
    </Icon>
  );
}

/** Where on a card its security code stands. */
export const SecurityCodePicture = ({ side }: { side: 'front' | 'back' }) => (
  <Icon box={[120, 76]} className={styles.SecurityCode}>
    <rect x=".5" y=".5" width="119" height="75" rx="8" className={side === 'front' ? styles.Amex : styles.Plain} />
    {side === 'front' ? (
      <path d="M12 46h64M12 60h36" className={styles.Light} />
    ) : (
      <path d="M1 20h118M12 44h60" className={styles.Strip} />
    )}
    <rect x="82" y={side === 'front' ? 22 : 36} width="30" height="16" rx="3" className={styles.CodePlace} />
    <text x="97" y={side === 'front' ? 34 : 48} className={styles.Code}>
      {side === 'front' ? '1234' : '123'}
    </text>
  </Icon>
);
