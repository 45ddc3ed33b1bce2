/*
 * Example cases for `PictureGrid`, using each of its layouts: one to four pictures have a layout
 * each, and eight use the one for five or more. Only the first case is given the current address
 * by `Opening`.
 */
import { LocationProvider, useScreen } from 'core/navigation/router';
import type { Examples } from 'modules/ui/examples';
import { PictureGrid } from './PictureGrid';

const CITIES = ['rome', 'paris', 'lisbon', 'kyoto', 'amsterdam', 'athens', 'tokyo', 'barcelona'];
/**
 * The addresses have to differ, because the grid uses them as keys.
 */
const pictures = CITIES.map((city) => ({ src: `/cloudinary/image/upload/${city}/table-1.jpg`, alt: `A long table in ${city}` }));

/** Follows the address, so that its pictures open. */
function Opening() {
  // Read on every render and handed down, so that a press on a picture, which changes the address,
  // reaches the grid.
  const { location } = useScreen();
  return (
    <LocationProvider location={location}>
      <PictureGrid pictures={pictures} />
    </LocationProvider>
  );
}

/**
 * Holds the grid to 560 pixels, or less where the page is narrower.
 */
const wide = { width: 560, maxWidth: '100%' };

export default {
  title: 'PictureGrid',
  cases: {
    'Eight pictures, all in the carousel': (
      <div style={wide}>
        <Opening />
      </div>
    ),
    ...Object.fromEntries(
      [1, 2, 3, 4].map((count) => [
        `${count} of them`,
        <div key={count} style={wide}>
          <PictureGrid pictures={pictures.slice(0, count)} />
        </div>,
      ]),
    ),
    'Off screen': (
      <div style={wide}>
        <PictureGrid pictures={pictures.slice(0, 2)} notVisible />
      </div>
    ),
  },
} satisfies Examples;
