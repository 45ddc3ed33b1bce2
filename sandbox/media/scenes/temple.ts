/*
 * Draws three views of the place's shrine as strings of SVG: from its forecourt, across water, and
 * through an arched gate. Each scene sets a horizon y as a share of the height, then joins its
 * pieces from back to front, because later markup covers earlier markup. The generator r is read
 * while the pieces are built, so adding, dropping or moving a call that takes it can change what
 * later calls draw.
 */
import { city, pavement } from '../backdrop';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, oval, path, strewn } from '../pen';
import { crowd, passer, tour } from '../people';
import { flowers, grove, spray, tree } from '../plants';
import type { Scene } from '../stage';
import { bunting, hills, lantern, onTheShore, sky } from '../weather';

/** Straight up to the door, between trees. */
const forecourt: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.7;
  const x = width / 2;
  // The ground box starts at y + 6 and follows the shrine, which is placed at y + 8, so the grass
  // overlaps its foot. The paving widens from 220 at the top to 540 at the bottom edge. The faint
  // bars stay centred on x as they widen: the first runs 260 from x - 130, the last 464 from x -
  // 232.
  return (
    sky(stage, y) +
    city(stage, r, y, 0.8, 0.5, 0.2) +
    grove(stage, r, 0, width, y + 4, 150, Math.round(width / 130), 0.2) +
    landmark(stage, place.shrine, x, y + 8, 2, 0) +
    box(0, y + 6, width, height, ink(mix(place.leaf, '#d9c86a', 0.36))) +
    path(draw`M${x - 110} ${y + 6}h220L${x + 270} ${height}H${x - 270}Z`, pavement(stage)) +
    line(
      [0, 1, 2, 3].map((i) => draw`M${x - 130 - i * 34} ${y + 26 + i * 36}h${260 + i * 68}`).join(''),
      ink('#7b4a63'),
      3,
      '',
      0.18,
    ) +
    [-1, 1]
      .map(
        (side) =>
          tree(stage, place.trees[0], x + side * 250, y + 34, 250) +
          tree(stage, place.trees[0], x + side * 390, y + 96, 330) +
          flowers(stage, r, x + side * 190, y + 92, 60) +
          lantern(stage, x + side * 136, y + 20, 84),
      )
      .join('') +
    crowd(stage, r, x - 80, x + 90, y + 24, 54, 4) +
    tour(stage, r, x + 50, height * 0.95, 132, 3, true)
  );
};

/** On the other side of a still pond. */
const acrossThePond: Scene = (stage, r) => {
  const { width, height, place, ink, light } = stage;
  const y = height * 0.62;
  // Built before the return, so the lilies take their random values ahead of the hills and groves,
  // though they are painted after them.
  const lilies = Array.from({ length: Math.round(width / 90) }, () => {
    const x = r() * width;
    // The range runs upwards only while 0.38 of the height exceeds 90, that is, for heights above
    // about 237.
    const at = r.between(y + 60, height - 30);
    // Nearer lilies are larger: 18 at the far limit of y + 60, and about 43 at the near limit when
    // the height is 900.
    const size = 12 + (at - y) * 0.1;
    return (
      oval(x, at, size, size * 0.36, ink('#4f947f')) +
      (r.chance(0.45)
        ? dot(x, at - size * 0.3, size * 0.32, ink('#f58ca0')) + dot(x, at - size * 0.34, size * 0.16, ink('#fff0e6'))
        : '')
    );
  });
  // The groves and shrine reach onTheShore as one finished string, so they are built before it
  // runs. The lilies follow the pale bands on the water, and the near bank and the tour follow the
  // lilies, so each layer can overlap the one behind it.
  return (
    sky(stage, y) +
    hills(stage, r, y, 130, ink('#9a86b0', 0.46)) +
    onTheShore(
      stage,
      y + 2,
      grove(stage, r, 0, width, y + 2, 190, Math.round(width / 92), 0.3) +
        landmark(stage, place.shrine, width * 0.56, y, 1.65, 0.02) +
        grove(stage, r, 0, width * 0.32, y + 4, 140, 4, 0.06) +
        grove(stage, r, width * 0.82, width, y + 4, 150, 3, 0.04),
      0.34,
    ) +
    box(0, y, width, 7, ink(mix(place.leaf, '#d9c86a', 0.3))) +
    path(draw`M0 ${y + 30}H${width}v5H0ZM0 ${y + 88}H${width}v4H0Z`, light.sky[2], 0.16) +
    lilies.join('') +
    path(draw`M0 ${height * 0.9}Q${width * 0.24} ${height * 0.86} ${width * 0.46} ${height}H0Z`, ink(place.leaf)) +
    tour(stage, r, width * 0.22, height * 0.95, 116, 2, false) +
    spray(stage, r, width + 4, -4, 300, 148) +
    spray(stage, r, width * 0.86, -14, 240, 120)
  );
};

/** Through the last gate, lanterns overhead. */
const throughTheGate: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.72;
  const x = width / 2;
  // Half the opening's width. It grows with the picture up to a width of about 1444, then stays at
  // 520.
  const half = Math.min(width * 0.36, 520);
  const frame = ink(mix(place.accent, '#4b2040', 0.55));
  // One closed outline of the opening, used three times below: as the hole in the frame, as its
  // trim and as the track for the beads. A change here moves all three together.
  const inner = draw`M${x - half} ${height}V${height * 0.34}Q${x - half} ${height * 0.06} ${x} ${height * 0.06}Q${x + half} ${height * 0.06} ${x + half} ${height * 0.34}V${height}Z`;
  const festive = place.food === 'east' || place.food === 'spice';
  // Without a festive food the list is empty and joins to nothing, so no lanterns hang. Positions
  // are shares of half, which keeps them inside the opening.
  const hung = (festive ? [-0.7, -0.36, 0.36, 0.7] : []).map((at, i) => {
    const px = x + at * half;
    // The remainder is 0 for the first and last lantern, so the outer pair hangs at 0.4 of the
    // height and the inner pair at 0.3.
    const py = height * (i % 3 ? 0.3 : 0.4);
    return (
      line(draw`M${px} ${height * 0.1}V${py}`, ink('#3b2b3f'), 2.4) +
      (stage.light.lit ? dot(px, py + 18, 44, '#ffd98a', 0.22) : '') +
      oval(px, py + 18, 20, 23, ink(i % 2 ? '#f2b84b' : '#d8492f')) +
      line(draw`M${px} ${py - 3}v42M${px - 10} ${py}v36M${px + 10} ${py}v36`, '#fff3c8', 1.6, '', 0.4) +
      line(draw`M${px} ${py + 42}v16`, ink('#f2b84b'), 3)
    );
  });
  // The frame is a full rectangle plus the inner outline under the even-odd rule, which leaves the
  // arch unfilled. It comes after the crowd and the tour, so it hides whatever reaches past the
  // opening, while the passer comes later and stands in front of it. Bunting or spray is chosen
  // last, so that choice cannot disturb the random values used before it.
  return (
    sky(stage, y) +
    hills(stage, r, y, 120, ink('#9a86b0', 0.4)) +
    grove(stage, r, x - half, x + half, y, 150, 6, 0.24) +
    landmark(stage, place.shrine, x, y, 1.5, 0.04) +
    box(0, y, width, height, pavement(stage)) +
    strewn(r, x - half, y + 10, half * 2, height * 0.24, 30, ink('#f6b3bd'), 6, 0.8) +
    crowd(stage, r, x - 100, x + 120, y + 14, 62, 3) +
    tour(stage, r, x + 40, height * 0.93, 126, 2, true) +
    `<path fill-rule="evenodd" d="${draw`M0 0H${width}V${height}H0Z`}${inner}" fill="${frame}"/>` +
    line(inner, ink(mix(place.accent, '#f2b84b', 0.3)), 14) +
    beads(inner, ink('#f2b84b'), 6, 30) +
    [0.5, 1, 1.5, 2]
      .flatMap((i) => [x - half - i * 70, x + half + i * 70])
      .map((at) => line(draw`M${at} ${height * 0.18}V${height * 0.9}`, ink(mix(place.accent, '#4b2040', 0.3)), 12))
      .join('') +
    hung.join('') +
    passer(stage, r, x - half * 0.7, height * 0.98, 150) +
    (festive
      ? bunting(stage, r, x - half, height * 0.2, half * 2, 16, true)
      : spray(stage, r, x - half - 30, height * 0.02, 260, 50))
  );
};

/**
 * A scene defined above can be reached from other modules only through this list.
 */
export const temple: readonly Scene[] = [forecourt, acrossThePond, throughTheGate];
