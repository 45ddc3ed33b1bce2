import clsx from 'clsx';
import type { ReactNode } from 'react';
import styles from './LineDrawing.module.css';

const GROUND = 'M40 238h318';

/** The last three lines of each are details. */
const DRAWINGS = {
  /** A letter that has been read, and the quiet around it. */
  letter: (
    <>
      <path d={`${GROUND}M112 238V126l86-58 86 58v112M112 126l86 62 86-62M112 238l62-66M284 238l-62-66`} />
      <path d="M142 146V96h112v50" className={styles.Paper} />
      <path d="M162 116h72M162 134h46" />
      <path d="M306 62l52-22-20 50-12-18zM326 72l32-32M300 88c-12 8-22 8-30 2" />
      <path d="M84 74c6-14 28-12 28 5 0 14-17 23-28 30-11-7-28-16-28-30 0-17 22-19 28-5z" className={styles.Blush} />
      <path d="M58 238c-2-22-14-34-30-38 0 20 10 34 30 38zM58 238c0-26 8-44 26-54 6 24-4 44-26 54zM322 238c2-16 12-26 26-30 0 16-8 28-26 30z" />
    </>
  ),
  /** A picture with a heart: what people want to find again. */
  heart: (
    <>
      <path d={`${GROUND}M118 238V100c0-8 4-12 12-12h138c8 0 12 4 12 12v138`} className={styles.Paper} />
      <path d="M199 206c-20-14-46-31-46-55 0-28 34-34 46-11 12-23 46-17 46 11 0 24-26 41-46 55z" className={styles.Blush} />
      <path d="M312 66c2-14 20-20 31-11 14-4 25 8 21 20h-56c-5-3-2-9 4-9z" />
      <path d="M56 92c4-10 12-10 16 0 4-10 12-10 16 0M84 64c3-7 9-7 12 0 3-7 9-7 12 0" />
      <path d="M80 238c-2-18-12-28-26-32 0 18 8 28 26 32zM80 238c0-22 8-36 22-44 6 20-2 36-22 44zM310 238c2-16 12-26 26-30 0 16-8 28-26 30z" />
    </>
  ),
  /** A signpost at a crossing: this wasn't the way. */
  signpost: (
    <>
      <path d={`${GROUND}M192 238V58c0-9 14-9 14 0v180`} />
      <path d="M172 78h108l24 24-24 24H172z" className={styles.Paper} />
      <path d="M226 142H118l-24 24 24 24h108z" className={styles.Blush} />
      <path d="M194 102h62M142 166h62" />
      <path d="M312 56c2-14 20-20 31-11 14-4 25 8 21 20h-56c-5-3-2-9 4-9z" />
      <path d="M72 92c4-10 12-10 16 0 4-10 12-10 16 0M104 64c3-7 9-7 12 0 3-7 9-7 12 0" />
      <path d="M148 238c-2-18-12-28-26-32 0 18 8 28 26 32zM148 238c0-22 8-36 22-44 6 20-2 36-22 44zM252 238c2-16 12-26 26-30 0 16-8 28-26 30z" />
    </>
  ),
  /** A plug that has come out: the line is lost for a moment. */
  plug: (
    <>
      <path d={`${GROUND}M60 238c4-62 22-92 70-92M338 238c-4-62-22-92-70-92`} />
      <path d="M130 122h24c12 0 20 10 20 24s-8 24-20 24h-24z" className={styles.Blush} />
      <path d="M268 118h-26c-12 0-20 12-20 28s8 28 20 28h26z" className={styles.Paper} />
      <path d="M174 136h16M174 156h16" />
      <path d="M198 112V88M214 106l12-20M182 106l-12-20" />
      <path d="M300 62c2-14 20-20 31-11 14-4 25 8 21 20h-56c-5-3-2-9 4-9z" />
      <path d="M196 238c-2-18-12-28-26-32 0 18 8 28 26 32zM196 238c0-22 8-36 22-44 6 20-2 36-22 44z" />
    </>
  ),
} satisfies Record<string, ReactNode>;

export type Drawing = keyof typeof DRAWINGS;

interface Props {
  of: Drawing;
  className?: string;
}

/** Says without a word why there is nothing else to see. */
export const LineDrawing = ({ of, className }: Props) => (
  <svg aria-hidden className={clsx(styles.LineDrawing, className)} width={320} height={216} viewBox="0 0 397.68 268.72">
    {DRAWINGS[of]}
  </svg>
);
