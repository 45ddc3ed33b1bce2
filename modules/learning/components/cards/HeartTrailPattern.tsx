import { useId, type ReactNode } from 'react';

interface Props {
  /** In pixels; otherwise as wide as there is room. */
  width?: number;
  className?: string;
}

const TILE = 634;
const HEART =
  'M8 1.72a4.48 4.48 0 0 1 7.99 3.13c-.23 4.23-4.27 7.37-7.77 9.1a.5 .5 0 0 1-.44 0c-3.65-1.8-7.73-5.02-7.78-9.48a4.48 4.48 0 0 1 8-2.75z';

const Heart = ({ x, y, turn, size }: Record<'x' | 'y' | 'turn' | 'size', number>) => (
  <path d={HEART} transform={`translate(${x} ${y}) rotate(${turn} 8 7) scale(${size})`} />
);

/** Dots that begin and end alike, so that the next tile goes on with them. */
const Trail = ({ path }: { path: string }) => (
  <path d={path} pathLength={720} fill="none" stroke="currentColor" strokeWidth={2} strokeLinecap="round" strokeDasharray="0 8" />
);

const Sparks = ({ at }: { at: readonly (readonly [x: number, y: number, r: number])[] }) =>
  at.map(([x, y, r]) => <circle key={x} cx={x} cy={y} r={r} />);

/** A strip that repeats its tile from left to right, cut off at the end. */
function Strip({ height, width, className, children }: Props & { height: number; children: ReactNode }) {
  const id = useId();
  return (
    <svg aria-hidden width={width ?? '100%'} height={height} className={className} style={{ display: 'block' }}>
      <pattern id={id} width={TILE} height={height} patternUnits="userSpaceOnUse">
        <g fill="currentColor" style={{ color: 'var(--brand)' }}>
          {children}
        </g>
      </pattern>
      <rect width="100%" height={height} fill={`url(#${id})`} />
    </svg>
  );
}

/** Hearts along a dotted trail, above whatever is about learning. */
export const HeartTrailPatternTop = (props: Props) => (
  <Strip {...props} height={66}>
    <Trail path="M0 42c40-30 74 20 112-2s52-30 92-10 70 26 113 4 62-32 104-12 66 32 110 8 63 42 103 12" />
    <Heart x={86} y={12} turn={-12} size={1.2} />
    <Heart x={232} y={6} turn={14} size={0.8} />
    <Heart x={398} y={2} turn={10} size={1} />
    <Heart x={548} y={8} turn={-16} size={1.3} />
    <Sparks at={[...DOTS, [338, 12, 2.5], [470, 14, 3], [612, 18, 2.5]]} />
  </Strip>
);

/** The same below it. */
export const HeartTrailPatternBottom = (props: Props) => (
  <Strip {...props} height={69}>
    <Trail path="M0 26c40 30 70-22 110-4s62 34 104 14 66-34 108-12 60 30 100 12 70-28 110-8 62-32 102-2" />
    <Heart x={40} y={44} turn={12} size={1} />
    <Heart x={262} y={46} turn={-10} size={1.2} />
    <Heart x={420} y={50} turn={16} size={0.8} />
    <Heart x={566} y={46} turn={-14} size={1.1} />
    <Sparks
      at={[
        [132, 52, 3],
        [196, 58, 2.5],
        [344, 54, 2.5],
        [500, 56, 3],
      ]}
    />
  </Strip>
);
const DOTS = [
  [36, 12, 2.5],
  [150, 16, 3],
  [292, 22, 2.5],
] as const;
