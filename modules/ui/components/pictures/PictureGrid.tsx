/*
 * Lays out up to five pictures as links and, depending on the address, opens a carousel with all
 * of them. The number of pictures picks a layout, the breakpoint picks the size to fetch, and the
 * pathname decides whether the carousel is drawn. A press only changes the address: the open state
 * is kept nowhere else, so a link straight to the carousel works as well.
 */
import clsx from 'clsx';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { useLocation } from 'core/navigation/router';
import { useBreakpoint } from 'modules/ui/responsive';
import { AspectRatio } from './AspectRatio';
import { Image } from './Image';
import { Link } from '../buttons/Link';
import { NoScriptImage } from './NoScriptImage';
import { PictureCarousel } from './PictureCarousel';
import styles from './PictureGrid.module.css';

export interface GridPicture {
  /**
   * Also the key of its cell, so it must be unique within a grid.
   */
  src: string;
  alt?: string;
}

interface Props {
  pictures: readonly GridPicture[];
  className?: string;
  /** While the grid is off screen its pictures aren't fetched. */
  notVisible?: boolean;
}

interface Layout {
  /** Groups side by side with their pictures stacked, or the other way round. */
  direction: 'ROWS' | 'COLUMNS';
  /**
   * `pictures` holds places in the list that the grid is given, each below the number of pictures
   * that the layout is for. `share` is the group's part of the room: 67 and 33 split it about two
   * to one, and without it groups are equal.
   */
  groups: { pictures: readonly number[]; share?: number }[];
}

/** By the number of pictures; the last one also for all larger numbers. */
const LAYOUTS: Layout[] = [
  { direction: 'ROWS', groups: [{ pictures: [0] }] },
  { direction: 'COLUMNS', groups: [{ pictures: [0, 1] }] },
  {
    direction: 'ROWS',
    groups: [
      { pictures: [0], share: 67 },
      { pictures: [1, 2], share: 33 },
    ],
  },
  { direction: 'ROWS', groups: [{ pictures: [0, 1] }, { pictures: [2, 3] }] },
  { direction: 'COLUMNS', groups: [{ pictures: [0, 1] }, { pictures: [2, 3, 4] }] },
];

/**
 * In pixels, used both for the `img` and for the crop asked of the media server. They go by
 * breakpoint alone, not by how many cells there are.
 */
const CELL_SIZES = {
  xs: { width: 360, height: 197 },
  sm: { width: 580, height: 326 },
  md: { width: 672, height: 378 },
  lg: { width: 750, height: 424 },
  xl: { width: 750, height: 424 },
};

/**
 * Matches the end of both the page's address and the carousel's, so that '/host/noor',
 * '/host/noor/' and '/host/noor/pictures/' all lead to the page '/host/noor/'.
 */
const SUB_PAGE = /\/(pictures\/?)?$/;

/** Up to five photos. A press on one opens all of them, under an address of their own below that of the page. */
export function PictureGrid({ pictures, className, notVisible }: Props) {
  const { pathname, search } = useLocation();
  const size = CELL_SIZES[useBreakpoint()];
  const page = `${pathname.replace(SUB_PAGE, '')}/`;
  // Three pictures take the layout at index 2; eight take min(8, 5) - 1 = 4, the last. There must
  // be at least one picture, since index -1 has no layout.
  const { direction, groups } = LAYOUTS[Math.min(pictures.length, LAYOUTS.length) - 1]!;
  const isInRows = direction === 'ROWS';

  // `index` counts in the full list, so the carousel starts at the picture that was pressed.
  const cell = (index: number) => {
    const { src, alt } = pictures[index]!;
    return (
      <Link
        key={src}
        to={`${page}pictures/?startFrom=${index}`}
        state={OVER_ITS_PAGE}
        className={styles.GridCell}
        aria-label={alt || `${index + 1} / ${pictures.length}`}
      >
        <AspectRatio aspectRatio="16:9" className={styles.Shape}>
          {(child) => {
            // On `md` this asks for `w_672,h_378,c_fill`.
            const picture = { src, alt, ...size, options: { ...size, crop: 'fill' as const } };
            return notVisible ? <NoScriptImage {...picture} /> : <Image animate {...picture} className={child} />;
          }}
        </AspectRatio>
      </Link>
    );
  };

  // Groups run across the direction of the grid: in a grid of rows each group is a column, and the
  // reverse. The carousel is drawn beside the grid, which stays in place behind it.
  return (
    <>
      <div className={clsx(styles.PictureGrid, isInRows ? styles.Rows : styles.Columns, className)}>
        {groups.map(({ pictures: places, share = 1 }) => (
          <div key={places[0]} className={isInRows ? styles.Columns : styles.Rows} style={{ flexGrow: share }}>
            {places.map(cell)}
          </div>
        ))}
      </div>
      {/\/pictures\/?$/.test(pathname) && (
        <PictureCarousel pictures={pictures} startFrom={new URLSearchParams(search).get('startFrom')} page={page} />
      )}
    </>
  );
}
