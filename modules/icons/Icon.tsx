import type { ReactNode, SVGProps } from 'react';

type Size = readonly [width: number, height: number];

/**
 * What every icon takes: a size in pixels, and whatever else an svg element knows (a fill, a style class, handlers, test ids),
 * which goes onto the root of the drawing.
 */
export interface IconProps extends Omit<SVGProps<SVGSVGElement>, 'width' | 'height' | 'viewBox' | 'children'> {
  width?: number;
  height?: number;
}

interface DrawingProps extends IconProps {
  /** Width and height of the grid that the icon is drawn on. */
  box: Size;
  /** The size without a width or height, where it isn't that of the box. */
  size?: Size;
  /** Names the drawing for the reader and shows while the pointer rests on it. */
  title?: string;
  /** The outline of a drawing that is one path. It is filled, never stroked, so that a fill colours all of it. */
  shape?: string;
  children?: ReactNode;
}

/** The root of every icon. Icons decorate a text beside them, so assistive technology skips those without a title or label. */
export function Icon({ box, size = box, width = size[0], height = size[1], title, shape, children, ...rest }: DrawingProps) {
  const named = title ?? rest['aria-label'] ?? rest['aria-labelledby'];
  return (
    <svg
      aria-hidden={named ? undefined : true}
      role={named ? 'img' : undefined}
      focusable="false"
      {...rest}
      width={width}
      height={height}
      viewBox={`0 0 ${box[0]} ${box[1]}`}
    >
      {title && <title>{title}</title>}
      {children ?? <path d={shape} />}
    </svg>
  );
}

/** An icon that is one path. Whoever draws it may change all but the path. */
export const icon = (drawing: Pick<DrawingProps, 'box' | 'size' | 'title' | 'shape'>) => (props: IconProps) => (
  <Icon {...drawing} {...props} />
);
