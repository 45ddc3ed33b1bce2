import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './AspectRatio.module.css';

const RATIOS = {
  '21:9': styles.TwentyOneNine,
  '16:9': styles.SixteenNine,
  '9:16': styles.NineSixteen,
  '3:4': styles.ThreeFour,
  '4:3': styles.FourThree,
  '3:2': styles.ThreeTwo,
  '2:1': styles.TwoOne,
  '4:1': styles.FourOne,
  '5:1': styles.FiveOne,
  '5:2': styles.FiveTwo,
  '2:3': styles.TwoThree,
  '1:1': undefined,
};

interface Props {
  /** Width to height. */
  aspectRatio?: keyof typeof RATIOS;
  className?: string;
  /** Gets the style class that makes a picture, video or map fill the box. */
  children: (childClass: string) => ReactNode;
}

/** A box as wide as there is room, with a fixed shape. */
export const AspectRatio = ({ aspectRatio = '1:1', className, children }: Props) => (
  <div className={clsx(styles.Container, RATIOS[aspectRatio], className)}>{children(styles.Child!)}</div>
);
