/*
 * Draws a cloakroom under a lamp: a rail of garments, hats on a shelf, a tall mirror and two
 * people before it. The side on which the mirror stands is chosen first, and the rail and the
 * people are placed by it. The garment helper draws one piece around its own hook, and the scene
 * then moves it onto the rail.
 */
import { box, dot, draw, line, mix, oval, path, type Random } from '../pen';
import { HOST, passer } from '../people';
import { flowers } from '../plants';
import { underLamp, type Scene, type Stage } from '../stage';

/**
 * Shared by garments, their trim, the hats and the hat bands.
 */
const CLOTH = ['#d9785f', '#2f7f86', '#f2b84b', '#7b3a6a', '#3f5f9a', '#e0708a', '#8fb59a', '#fff3e4', '#a82f45', '#4f5468'];

/** A coat, a dress or a shirt on its hanger; 0, 0 is the hook. */
function garment({ ink }: Stage, r: Random): string {
  // Cloth and trim are picked separately and may turn out the same.
  const colour = ink(r.pick(CLOTH));
  const trim = ink(r.pick(CLOTH));
  // One draw decides the cut: below 0.4 a coat, below 0.75 a dress, otherwise a shirt.
  const kind = r();
  const hook = line('M0 -12q9 0 8 8T0 12', ink('#4b3a4f'), 3);
  if (kind < 0.4)
    return (
      hook +
      path('M-12 12H12L44 30L54 150L38 154L32 70V232H-32V70L-38 154L-54 150L-44 30Z', colour) +
      path('M-12 12L0 70L12 12L4 8H-4Z', trim) +
      line('M0 70V228', '#2b1838', 3, '', 0.25) +
      dot(9, 96, 5, trim) +
      dot(9, 126, 5, trim) +
      dot(9, 156, 5, trim)
    );
  if (kind < 0.75)
    return (
      hook +
      path('M-14 12Q0 26 14 12L32 22L22 90L56 218Q0 238 -56 218L-22 90L-32 22Z', colour) +
      line('M-22 92H22', trim, 9) +
      line('M-50 200Q0 220 50 200', trim, 6, '', 0.7)
    );
  return (
    hook +
    path('M-12 12H12L42 26L64 84L40 94L34 70V156H-34V70L-40 94L-64 84L-42 26Z', colour) +
    line('M-34 92H34M-34 122H34', trim, 12, '', 0.8)
  );
}

/** A rail full of other people's coats, hats above it, and a mirror that tells the truth. */
export const clothes: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const wall = r.pick(['#f0d0c0', '#d9e3dc', '#f3dfb8', '#dcd3ea', '#e8c8b0']);
  const floor = height * 0.86;
  // Either near the left side or near the right, which settles the rest of the layout.
  const mirror = width * r.pick([0.16, 0.84]);
  const rail = height * 0.3;
  // The rail is two thirds of the width and starts where it leaves the mirror free: it runs from
  // 30 to 96 percent, or from 4 to 70.
  const from = mirror < width / 2 ? width * 0.3 : width * 0.04;
  // At least four, which also keeps the division by count - 1 below from reaching zero.
  const count = Math.max(4, Math.round((width * 0.66) / 92));
  const hung = Array.from({ length: count }, (_, i) => {
    // Spreads the garments evenly from the first to the last: at 1200 wide there are nine, 93
    // apart.
    const x = from + 40 + (i * width * 0.62) / (count - 1);
    // Every garment gets a fork named after its index, so its cut and colours come from a source
    // of its own.
    return draw`<g transform="translate(${x} ${rail + 12})scale(1.06)">${garment(stage, r.fork(`coat${i}`))}</g>`;
  });
  // Brim and crown share one felt, and only the band gets another pick.
  const hats = Array.from({ length: Math.round(width / 190) }, (_, i) => {
    const x = from + 70 + i * 150;
    const felt = ink(r.pick(CLOTH));
    return (
      oval(x, height * 0.17, 56, 9, felt) +
      path(
        draw`M${x - 32} ${height * 0.168}Q${x - 30} ${height * 0.08} ${x} ${height * 0.09}T${x + 32} ${height * 0.168}Z`,
        felt,
      ) +
      line(draw`M${x - 31} ${height * 0.16}h62`, ink(r.pick(CLOTH)), 8)
    );
  });
  // The rail is painted before the garments so that their hooks lie over it. The corner radii of
  // the mirror are half its width, which rounds its ends. Both people stand on the inner side of
  // it, 70 and 210 from its middle, and so stay in the picture whichever side it is on.
  return (
    box(0, 0, width, height, ink(wall)) +
    box(0, height * 0.62, width, height, ink(mix(wall, place.accent, 0.3))) +
    box(0, floor, width, height, ink('#c98f6f')) +
    line(draw`M0 ${floor + 34}H${width}`, '#2b1838', 3, '70 5', 0.14) +
    box(from + 10, height * 0.18, width * 0.62, 9, ink('#a8684a')) +
    hats.join('') +
    line(
      draw`M${from} ${rail}H${from + width * 0.66}M${from + 14} ${rail}V${floor}M${from + width * 0.66 - 14} ${rail}V${floor}`,
      ink('#4b3a4f'),
      8,
    ) +
    hung.join('') +
    box(mirror - 84, height * 0.12, 168, height * 0.74, ink('#d9a24f'), 84) +
    box(mirror - 72, height * 0.14, 144, height * 0.7, ink('#dfeef0'), 72) +
    line(draw`M${mirror - 40} ${height * 0.34}l50 -60M${mirror - 40} ${height * 0.42}l84 -100`, '#ffffff', 8, '', 0.7) +
    passer(stage, r, mirror + (mirror < width / 2 ? 70 : -70), height * 0.97, 270) +
    passer(stage, r.fork('host'), mirror + (mirror < width / 2 ? 210 : -210), height * 0.98, 270, HOST) +
    flowers(stage, r, width * 0.5, height * 0.98, 70)
  );
};
