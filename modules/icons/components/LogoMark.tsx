import { Icon, type IconProps } from '../Icon';
import styles from './LogoMark.module.css';

const SHAPE =
  'M22.17 4.58a15.5 15.5 0 0 0 0 15.84 12.5 12.5 0 1 1 0-15.84zM35.5 0a12.5 12.5 0 1 1-8.84 21.34 12.5 12.5 0 0 1 8.84-21.34zM35.5 7a5.5 5.5 0 0 0 0 11 5.5 5.5 0 0 0 0-11z';

/**
 * In the brand's gradient or in one colour. Both lie on top of each other, so that a change between them can fade.
 * The plain pink stands in for the gradient where the page's first mark, which then lends its own, isn't displayed.
 */
export function LogoMark({ color, ...props }: IconProps) {
  return (
    <Icon box={[48, 25]} {...props}>
      <defs>
        <linearGradient id="linearGradientLogo-1">
          <stop offset="0%" stopColor="#E71575" />
          <stop offset="100%" stopColor="#A21880" />
        </linearGradient>
      </defs>
      <path className={styles.FillTransition} d={SHAPE} fill="url(#linearGradientLogo-1) #E71575" opacity={color ? 0 : 1} />
      <path className={styles.FillTransition} d={SHAPE} fill={color ?? '#E71575'} opacity={color ? 1 : 0} />
    </Icon>
  );
}
