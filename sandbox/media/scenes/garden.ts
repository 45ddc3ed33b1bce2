/*
 * Three garden pictures, each a function that takes a stage and a random source and returns one
 * string of SVG markup. A scene first works out a few anchors from the picture's width and height,
 * usually a horizon or ground line y and a middle x, and hangs the rest on them. The pieces are
 * then joined from back to front, because SVG paints later elements over earlier ones, so moving a
 * line in a return changes what hides what. Calls that take r draw from one shared source, so
 * their order matters too.
 */
import { city, meadow, pavement } from '../backdrop';
import { landmark } from '../landmarks';
import { columns, dome } from '../masonry';
import { box, dot, draw, line, mix, oval, path, strewn } from '../pen';
import { passer, tour } from '../people';
import { bush, flowers, grove, hedge, spray, tree } from '../plants';
import type { Scene } from '../stage';
import { hills, sky } from '../weather';

/** Hedges, beds and a fountain on one axis. */
const parterre: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  const c = stage.coat(0);
  const x = width / 2;
  // Rows grow and drift apart towards the viewer, which gives the depth: tops lie at y + 36, y +
  // 103 and y + 184, with hedges 130, 180 and 230 wide.
  const beds = [0, 1, 2].map((i) => {
    const top = y + 36 + i * 60 + i * i * 7;
    const w = 130 + i * 50;
    const gap = 56 + i * 26;
    const colour = ink(['#e0506a', '#f2b84b', '#f58ca0'][i]);
    // Number of beds on each side of the axis: at width 1200 the first row gets ceil(600 / 186) =
    // 4.
    const reach = Math.ceil(width / 2 / (w + gap));
    return Array.from({ length: reach }, (_, n) =>
      [-1, 1]
        .map((side) => {
          // Mirrors a bed about x. On the left its own width is subtracted as well, since left is
          // the near edge on one side and the far edge on the other: the first pair spans x - 186
          // to x - 56 and x + 56 to x + 186.
          const left = x + side * (gap + n * (w + gap * 0.5)) - (side < 0 ? w : 0);
          return (
            hedge(c, left, top + 30, w, 30 + i * 5) + strewn(r, left + 12, top - 6, w - 24, 12, 9 + i * 2, colour, 12 + i * 2)
          );
        })
        .join(''),
    ).join('');
  });
  // Three jets from one nozzle at y + 110. A quadratic curve stays well short of its control
  // point, so the side arcs, aimed at y + 20, turn near y + 61, below the straight jet that ends
  // at y + 26.
  const jets = line(
    draw`M${x} ${y + 110}Q${x - 8} ${y + 20} ${x - 40} ${y + 96}M${x} ${y + 110}Q${x + 8} ${y + 20} ${x + 40} ${y + 96}M${x} ${y + 110}V${y + 26}`,
    '#ffffff',
    5,
    '',
    0.75,
  );
  // The basin comes before the jets and the stone stem after them, so the stem hides where they
  // start. The path widens from 68 to 340 units on its way down. The two trees come last to frame
  // the view.
  return (
    sky(stage, y) +
    city(stage, r, y, 0.9, 0.5, 0.16) +
    landmark(stage, place.palace ?? 'palaceHotel', x, y + 14, 1.5, 0.16) +
    grove(stage, r, 0, width * 0.3, y + 16, 150, 5, 0.12) +
    grove(stage, r, width * 0.7, width, y + 16, 150, 5, 0.12) +
    box(0, y + 12, width, height, meadow(stage, 0.3)) +
    path(draw`M${x - 34} ${y + 12}h68L${x + 170} ${height}H${x - 170}Z`, pavement(stage)) +
    beds.join('') +
    oval(x, y + 120, 90, 20, c.pale) +
    oval(x, y + 117, 78, 15, stage.light.water) +
    jets +
    box(x - 5, y + 82, 10, 34, c.pale) +
    oval(x, y + 84, 24, 6, c.pale) +
    tour(stage, r, x + 60, height * 0.95, 116, 2, true) +
    passer(stage, r, x - 90, height * 0.84, 84) +
    tree(stage, place.trees[0], width * 0.03, height, 290) +
    tree(stage, place.trees[0], width * 0.97, height, 290)
  );
};

/** A greenhouse full of palms. */
const greenhouse: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const c = stage.coat(0);
  const y = height * 0.78;
  const x = width * 0.58;
  // One glazed block standing on y and centred on x: pane first, then columns, then bars at half
  // height and along the top. Both blocks share that ground line, so they differ just in width,
  // height and column count.
  const glass = (w: number, h: number, count: number) =>
    box(x - w / 2, y - h, w, h, ink('#cfe8e4'), 0, 0.72) +
    columns(x, y, w, h, count, c.white, 0.12) +
    line(draw`M${x - w / 2} ${y - h * 0.5}h${w}M${x - w / 2} ${y - h}h${w}`, c.white, 5);
  // Palms and bushes go in before the glass, so they stand behind it. The dome's markup is patched
  // as text: each tag ending in a quote and slash gets opacity .45, then an opacity directly
  // before it is dropped, as a repeated attribute is invalid. That works only while the older
  // opacity is the last attribute. The dome rests on the 300 by 170 block, and its ribs repeat the
  // same width, base and 130 rise, so these numbers have to change together.
  return (
    sky(stage, height * 0.6) +
    grove(stage, r, 0, width, y, 200, Math.round(width / 110), 0.34) +
    [-130, -60, 20, 90, 150].map((at) => tree(stage, 'palm', x + at, y, r.between(150, 240), 0.06)).join('') +
    bush(c, x - 180, y, 110) +
    bush(c, x + 180, y, 120) +
    dome({ ...c, dusk: c.white }, x, y - 170, 300, 130, ink('#cfe8e4', 0.1))
      .replaceAll('"/>', '" opacity=".45"/>')
      .replace(/opacity="[^"]+" opacity/g, 'opacity') +
    line(
      draw`M${x - 150} ${y - 170}Q${x - 150} ${y - 300} ${x} ${y - 300}T${x + 150} ${y - 170}M${x} ${y - 300}V${y - 170}M${x - 70} ${y - 170}Q${x - 70} ${y - 280} ${x} ${y - 300}Q${x + 70} ${y - 280} ${x + 70} ${y - 170}`,
      c.white,
      5,
    ) +
    glass(540, 120, 14) +
    glass(300, 170, 8) +
    box(x - 30, y - 86, 60, 86, c.white) +
    box(x - 24, y - 80, 48, 80, ink('#8fc0b0')) +
    box(0, y, width, height, meadow(stage, 0.3)) +
    path(
      draw`M${x - 30} ${y}h60Q${x + 40} ${y + 60} ${x - 100} ${height}H${x - 330}Q${x - 50} ${y + 60} ${x - 30} ${y}Z`,
      ink('#f3dfc2'),
    ) +
    tour(stage, r, x - 130, height * 0.95, 112, 2, false) +
    [0.05, 0.16, 0.76, 0.88, 0.98].map((at) => flowers(stage, r, width * at, height * 0.95, 70)).join('') +
    strewn(r, 0, y + 16, width * 0.34, 40, 26, ink('#f58ca0'), 9) +
    strewn(r, width * 0.66, y + 16, width * 0.34, 60, 36, ink('#f2b84b'), 9) +
    (place.trees.includes('cherry')
      ? tree(stage, 'cherry', width * 0.1, y + 40, 250)
      : tree(stage, 'round', width * 0.1, y + 40, 260))
  );
};

/** A pond, a bridge that takes the long way up, and fish below it. */
const overThePond: Scene = (stage, r) => {
  const { width, height, place, ink, light } = stage;
  const y = height * 0.56;
  const x = width * 0.54;
  // Half the span of the bridge, which stops growing at 260, reached at a width of about 867.
  const half = Math.min(width * 0.3, 260);
  const deck = y + 92;
  const rise = 96;
  // The control point sits at twice the rise because a quadratic curve climbs half as far as its
  // control: the middle ends up 96 above the deck. The lift shifts the whole curve, 0 for the
  // walkway and 44 for the rail.
  const arch = (lift: number) => draw`M${x - half} ${deck - lift}Q${x} ${deck - rise * 2 - lift} ${x + half} ${deck - lift}`;
  const wood = ink(place.food === 'east' || place.food === 'spice' ? '#d8492f' : place.accent);
  // Height of the walkway at a share of the span from 0 to 1, the same curve as arch(0) less 2. At
  // 0.5 it gives 2 * 0.25 * 96 * 2 = 96, so deck - 98. Posts and people stand by it, so a new
  // curve in arch needs the same change here.
  const on = (share: number) => deck - 2 * share * (1 - share) * rise * 2 - 2;
  // Pads lower in the picture are nearer and so larger: 25 at y + 110, 35 at y + 210. About half
  // of them carry a flower.
  const lilies = Array.from({ length: Math.round(width / 80) }, () => {
    const at = r.between(y + 110, height - 60);
    const left = r() * width;
    const size = 14 + (at - y) * 0.1;
    return (
      oval(left, at, size, size * 0.36, ink('#5fa085')) +
      (r.chance(0.5) ? dot(left, at - size * 0.26, size * 0.34, ink('#f58ca0')) : '')
    );
  });
  // The tour is painted before the walkway, rail and posts, so the railing passes in front of the
  // people. Their x, half * 0.1 past the middle, is the share 0.55 given to on(); move one and the
  // other has to follow, or they leave the bridge.
  return (
    sky(stage, y) +
    hills(stage, r, y, 110, ink('#9a86b0', 0.44)) +
    landmark(stage, place.shrine, width * 0.2, y + 20, 1, 0.26) +
    grove(stage, r, 0, width, y + 18, 170, Math.round(width / 84), 0.2) +
    box(0, y + 14, width, height, ink(mix(place.leaf, '#d9c86a', 0.3))) +
    path(
      draw`M0 ${y + 84}Q${width * 0.2} ${y + 44} ${width * 0.5} ${y + 52}T${width} ${y + 70}V${height * 0.93}Q${width * 0.7} ${height * 0.99} ${width * 0.4} ${height * 0.93}T0 ${height * 0.96}Z`,
      light.water,
    ) +
    path(
      draw`M0 ${y + 98}Q${width * 0.3} ${y + 64} ${width} ${y + 84}v16Q${width * 0.3} ${y + 84} 0 ${y + 116}Z`,
      light.sky[2],
      0.3,
    ) +
    line(draw`M${x - half * 0.7} ${deck + 56}Q${x} ${deck + rise * 1.3} ${x + half * 0.7} ${deck + 56}`, wood, 12, '', 0.24) +
    lilies.join('') +
    [0.3, 0.66, 0.78]
      .map((at) => path(draw`M${width * at} ${height * 0.84}q20 -12 40 0l12 -8v16l-12 -8q-20 12 -40 0Z`, ink('#f28a3a')))
      .join('') +
    tour(stage, r, x + half * 0.1, on(0.55), 112, 2, r.chance(0.5)) +
    line(arch(0), wood, 17) +
    line(arch(44), wood, 7) +
    line([0.06, 0.2, 0.34, 0.5, 0.66, 0.8, 0.94].map((t) => draw`M${x - half + half * 2 * t} ${on(t)}v-52`).join(''), wood, 8) +
    path(
      draw`M0 ${height * 0.9}Q${width * 0.16} ${height * 0.86} ${width * 0.34} ${height}H0ZM${width} ${height * 0.9}Q${width * 0.86} ${height * 0.88} ${width * 0.72} ${height}H${width}Z`,
      ink(place.leaf),
    ) +
    flowers(stage, r, width * 0.1, height * 0.99, 70, place.leaf) +
    flowers(stage, r, width * 0.93, height * 0.99, 76, place.leaf) +
    tree(stage, place.trees[0], width * 0.95, height * 0.93, 320) +
    spray(stage, r, -6, -6, 280, 40)
  );
};

export const garden: readonly Scene[] = [parterre, overThePond, greenhouse];
