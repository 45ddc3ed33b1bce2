/*
 * Draws a map of any size by working out where its top left corner lies in the Web Mercator plane,
 * then placing each tile that the cut touches and a pin in the middle.
 */
import { mapTile } from './tile';

const SIDE = 256;

interface Cut {
  lat: number;
  lon: number;
  zoom: number;
  width: number;
  height: number;
}

/** The map around a place in one drawing, with a pin on the place. */
export function mapPicture({ lat, lon, zoom, width, height }: Cut) {
  const across = 2 ** zoom * SIDE;
  const angle = (lat * Math.PI) / 180;
  const left = ((lon + 180) / 360) * across - width / 2;
  const top = ((1 - Math.asinh(Math.tan(angle)) / Math.PI) / 2) * across - height / 2;
  // Counts the tiles touched along one side: 300 pixels from 200 end at 500, which touches tiles 0
  // and 1, so 2.
  const count = (from: number, size: number) => Math.floor((from + size) / SIDE) - Math.floor(from / SIDE) + 1;
  const tiles = Array.from({ length: count(left, width) }, (_, i) =>
    Array.from({ length: count(top, height) }, (__, j) => {
      const [column, row] = [Math.floor(left / SIDE) + i, Math.floor(top / SIDE) + j];
      const place = `x="${column * SIDE - left}" y="${row * SIDE - top}"`;
      // Nests each tile as an svg with its own offset; replace changes only the first, outermost
      // tag.
      return mapTile(zoom, column, row).replace('<svg', `<svg ${place}`);
    }),
  );
  const pin = `<path transform="translate(${width / 2} ${height / 2})" d="M0 0c-4-7-9-11-9-17a9 9 0 0 1 18 0c0 6-5 10-9 17z" fill="#e71575" stroke="#fff" stroke-width="1.5"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${tiles.flat().join('')}${pin}</svg>`;
}
