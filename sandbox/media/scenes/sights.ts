/*
 * Gives nine tour subjects a picture each, looked up by name in `SIGHTS`. Four are one
 * composition, `inTheOpen`, with another landmark and size; the obelisk goes to `upClose` with a
 * changed place; the remaining four are drawn whole here. Each scene returns SVG text joined from
 * back to front, so the order of the pieces is also what hides what. Numbers come from the shared
 * `r` in the order the code runs, and some parts are built before the `return`, so moving a call
 * can change the choices that follow it.
 */
import { meadow, pavement } from '../backdrop';
import { landmark, type Landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, oval, path, put, strewn } from '../pen';
import { crowd, HOST, passer, sitter, tour } from '../people';
import { flowers, grove, tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { vessel } from '../vessels';
import { hills, sky, water, waves } from '../weather';
import { upClose } from './landmark';

/** Something old in open country, and a path that leads up to it. */
const inTheOpen =
  (name: Landmark, size: number): Scene =>
  (stage, r) => {
    const { width, height, place, ink } = stage;
    // The horizon. Hills, landmark, ground, path and walkers all hang on it by small offsets, so
    // moving it moves them together.
    const y = height * 0.68;
    const x = width * 0.5;
    // The landmark's foot is at y + 12, while the ground painted after it passes the middle at
    // roughly y + 3, so the lowest part is buried and doesn't seem to float. Its size grows only
    // beyond a width of 900: at 1200 a size of 2 becomes 2.67, and narrower pictures keep 2. A
    // place without a mount simply has none here, but `trees` must not be empty, since its last
    // entry is used unchecked.
    return (
      sky(stage, y) +
      hills(stage, r, y, 110, ink('#a98aa8', 0.46)) +
      (place.mount ? landmark(stage, place.mount, width * 0.76, y + 4, 1.1, 0.5, '#8a72a0') : '') +
      hills(stage, r, y + 6, 50, meadow(stage, 0.5, 0.26)) +
      landmark(stage, name, x, y + 12, size * Math.max(1, width / 900), 0.02) +
      path(draw`M0 ${y + 8}Q${width * 0.4} ${y - 4} ${width} ${y + 10}V${height}H0Z`, meadow(stage, 0.56)) +
      path(
        draw`M${x - 26} ${y + 6}h52Q${x + 70} ${y + 90} ${x + 230} ${height}H${x - 90}Q${x - 20} ${y + 80} ${x - 26} ${y + 6}Z`,
        pavement(stage),
      ) +
      crowd(stage, r, x - 60, x + 80, y + 26, 44, 3) +
      grove(stage, r, 0, width * 0.2, y + 40, 120, 3, 0.06) +
      tree(stage, place.trees.at(-1)!, width * 0.95, height * 0.93, 290) +
      tour(stage, r, width * 0.42, height * 0.95, 140, 3, false) +
      strewn(r, 0, height * 0.92, width, height * 0.08, Math.round(width / 30), ink('#f2b84b'), 7)
    );
  };

/** In the middle of a square. */
const onASquare =
  (name: Landmark): Scene =>
  (stage, r) =>
    upClose({ ...stage, place: { ...stage.place, landmarks: [name, ...stage.place.landmarks] } }, r);

/** A rock that rises from the water, green on top; `x`, `y` is the middle of its foot. */
const rock = (stage: Stage, x: number, y: number, w: number, h: number, distance: number) => {
  // One coat supplies the wall, shade and leaf colours, so the three shapes fade together with
  // `distance`. Shade and green cap reuse points of the outline, such as -0.24 w, -0.9 h and 0.22
  // w, -0.82 h; change one and the cap no longer fits the rock.
  const c = stage.coat(distance, '#b9a0a0');
  return put(
    x,
    y,
    1,
    path(
      draw`M${-w / 2} 0Q${-w * 0.56} ${-h * 0.6} ${-w * 0.24} ${-h * 0.9}Q0 ${-h * 1.1} ${w * 0.22} ${-h * 0.82}Q${w * 0.54} ${-h * 0.5} ${w / 2} 0Z`,
      c.wall,
    ) +
      path(
        draw`M${w * 0.06} 0Q${w * 0.3} ${-h * 0.4} ${w * 0.1} ${-h * 0.9}L${w * 0.22} ${-h * 0.82}Q${w * 0.54} ${-h * 0.5} ${w / 2} 0Z`,
        c.shade,
      ) +
      path(
        draw`M${-w * 0.45} ${-h * 0.52}Q${-w * 0.42} ${-h * 0.76} ${-w * 0.24} ${-h * 0.9}Q0 ${-h * 1.1} ${w * 0.22} ${-h * 0.82}Q${w * 0.42} ${-h * 0.66} ${w * 0.46} ${-h * 0.4}Q${w * 0.3} ${-h * 0.62} ${w * 0.16} ${-h * 0.56}T${-w * 0.14} ${-h * 0.6}T${-w * 0.45} ${-h * 0.52}Z`,
        c.leaf,
      ),
  );
};

/** A bay full of rocks, and a boat that finds its way between them. */
const rocks: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.56;
  // Cuts the width into `count` equal slots and sets one rock in the middle three fifths of each,
  // so they look scattered yet leave no large hole. With a width of 1100 and 10 rocks, rock 3
  // lands between 352 and 418. Size varies separately for width and height.
  const row = (count: number, foot: number, size: number, distance: number) =>
    Array.from({ length: count }, (_, i) =>
      rock(
        stage,
        ((i + r.between(0.2, 0.8)) * width) / count,
        foot,
        size * r.between(0.8, 1.3),
        size * r.between(0.9, 1.6),
        distance,
      ),
    ).join('');
  // Both far rows come before the water, with their feet a little below the horizon, so that the
  // water covers them. The two near rocks and the boats come after the waves and stand in front. A
  // place whose food is 'spice' gets a junk, others a sailing boat.
  return (
    sky(stage, y) +
    row(Math.round(width / 110), y + 2, 120, 0.56) +
    row(Math.round(width / 190), y + 6, 150, 0.32) +
    water(stage, y) +
    waves(stage, y + 16, height, 5) +
    rock(stage, width * 0.1, y + 70, 250, 330, 0.06) +
    rock(stage, width * 0.93, y + 100, 290, 380, 0.02) +
    vessel(stage, r, width * 0.66, y + 62, 120, 'rowing') +
    vessel(stage, r, width * 0.46, height * 0.9, 380, stage.place.food === 'spice' ? 'junk' : 'sail')
  );
};

/**
 * The bird is drawn 100 units tall with its feet at the origin, then scaled: a size of 150 gives a
 * factor of 1.5. It faces right unless mirrored. The shadow lies outside `put`, so its measures
 * are multiplied by `size` directly.
 */
const penguin = (stage: Stage, x: number, y: number, size: number, mirrored: boolean) => {
  const { ink } = stage;
  return (
    oval(x, y, size * 0.3, size * 0.05, '#2b1838', 0.2) +
    put(
      x,
      y,
      size / 100,
      path('M-24 -2Q-34 -60 -12 -78Q-12 -100 6 -100Q22 -98 20 -78Q34 -50 22 -2Z', ink('#2f2a45')) +
        path('M-6 -4Q-14 -50 4 -72Q26 -50 18 -4Z', ink('#fffaf2')) +
        line('M-4 -62Q6 -70 18 -58', ink('#2f2a45'), 4) +
        path('M17 -90L34 -85L18 -81Z', ink('#3b2b3f')) +
        dot(11, -89, 2.6, ink('#fffaf2')) +
        line('M-16 -62Q-30 -44 -26 -26', ink('#2f2a45'), 8) +
        line('M-10 -1h12M10 -1h12', ink('#e8909a'), 5),
      mirrored,
    )
  );
};

/** A beach that belongs to them, and people who keep their distance. */
const penguins: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.46;
  // `foot` is the ground line and `w` sets the height as well, about half the width. The dark
  // shape on the right side ends at the same foot point as the outline.
  const boulder = (x: number, foot: number, w: number) =>
    path(
      draw`M${x - w / 2} ${foot}Q${x - w * 0.5} ${foot - w * 0.5} ${x} ${foot - w * 0.52}T${x + w / 2} ${foot}Z`,
      ink(mix(place.stone, '#8a6a80', 0.5)),
    ) +
    path(
      draw`M${x + w * 0.1} ${foot}Q${x + w * 0.3} ${foot - w * 0.3} ${x + w * 0.1} ${foot - w * 0.5}Q${x + w * 0.5} ${foot - w * 0.44} ${x + w / 2} ${foot}Z`,
      '#2b1838',
      0.14,
    );
  const count = Math.max(5, Math.round(width / 110));
  // Built before the `return`, so the birds take their numbers from `r` ahead of the tour,
  // although they are painted after it.
  const colony = Array.from({ length: count }, (_, i) => {
    // Slots fill the picture from 6 to 94 percent of its width. With 10 birds on 1100, bird 2
    // stands between 279 and 337. Odd birds stand lower and larger, which brings them nearer.
    const x = width * (0.06 + (0.88 * (i + r.between(0.2, 0.8))) / count);
    return penguin(stage, x, height * (i % 2 ? 0.94 : 0.84), i % 2 ? 150 : 112, r.chance(0.5));
  });
  // Here a place without a mount gets 'range', so the far shore is not left empty. The sand comes
  // after the waves and cuts them off in a curve.
  return (
    sky(stage, y) +
    landmark(stage, place.mount ?? 'range', width * 0.66, y + 2, 1.1, 0.5, '#8a72a0') +
    water(stage, y) +
    waves(stage, y + 16, height * 0.66, 3) +
    path(
      draw`M0 ${height * 0.68}Q${width * 0.3} ${height * 0.6} ${width * 0.56} ${height * 0.68}T${width} ${height * 0.64}V${height}H0Z`,
      ink('#f6e0bc'),
    ) +
    boulder(width * 0.1, height * 0.72, 230) +
    boulder(width * 0.26, height * 0.7, 130) +
    boulder(width * 0.95, height * 0.74, 260) +
    tour(stage, r, width * 0.62, height * 0.72, 92, 3, true) +
    colony.join('')
  );
};

/** The home side is winning, or will be soon. */
const stadium: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.56;
  const colours = ['#3f6f9a', '#fffaf2', '#3f6f9a', '#f2b84b'];
  // Tiers are 60 high but start closer together: 34 apart at a height of 800, so each covers the
  // lower part of the one before. The last reaches past y, where the blue barrier, painted later,
  // hides its end. Odd tiers shift by 13, about half the spacing of 27, so that heads fall between
  // heads.
  const stands = Array.from({ length: 8 }, (_, i) => {
    const up = height * 0.2 + i * ((y - height * 0.22) / 8);
    return (
      box(0, up, width, 60, ink(i % 2 ? '#5f6f96' : '#6f7fa6')) +
      beads(draw`M${(i % 2) * 13} ${up + 12}H${width}`, ink(['#e0a47c', '#8a5741', '#f3c9a8'][i % 3]!), 13, 27) +
      beads(draw`M${(i % 2) * 13} ${up + 27}H${width}`, ink(colours[i % 4]!), 21, 27)
    );
  });
  // The scarf is the same curve twice, first plain and then dashed 26 on and 26 off, which makes
  // the stripes. In the other order the plain one would hide them. The fan sits below the lower
  // edge, so the picture cuts the body off.
  const fan = (x: number, coat?: string) =>
    sitter(stage, r, x, height + 20, 300, coat) +
    line(draw`M${x - 110} ${height - 108}Q${x} ${height - 76} ${x + 110} ${height - 112}`, ink('#fffaf2'), 30) +
    line(draw`M${x - 110} ${height - 108}Q${x} ${height - 76} ${x + 110} ${height - 112}`, ink('#3f6f9a'), 30, '26 26');
  // The mown bands are one dashed line as thick as the pitch is deep, laid along its middle. At a
  // height of 800 the grass runs from 474 to 800, so the line lies at 637 and is 326 thick, with
  // 120 of shade and 120 without.
  return (
    sky(stage, height * 0.3) +
    path(draw`M0 ${height * 0.08}Q${width / 2} ${height * 0.17} ${width} ${height * 0.08}V${height * 0.2}H0Z`, ink('#fffaf2')) +
    stands.join('') +
    box(0, y, width, 26, ink('#3f6f9a')) +
    line(draw`M20 ${y + 13}H${width}`, ink('#f2b84b'), 9, '90 50') +
    box(0, y + 26, width, height, ink('#6fa65a')) +
    line(draw`M0 ${(y + 26 + height) / 2}H${width}`, ink('#639b50'), height - y - 26, '120 120') +
    line(draw`M0 ${y + 44}H${width}M${width * 0.5} ${y + 44}V${height}`, ink('#fffaf2'), 5) +
    passer(stage, r, width * 0.24, y + 110, 78) +
    passer(stage, r, width * 0.4, y + 128, 78) +
    passer(stage, r, width * 0.72, y + 104, 78) +
    dot(width * 0.47, y + 124, 9, ink('#fffaf2')) +
    fan(width * 0.2) +
    fan(width * 0.5, HOST) +
    fan(width * 0.8)
  );
};

/** Boats as full as counters, and lunch handed over from one to the next. */
const floating: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.5;
  const heaps = ['#e0506a', '#f2b84b', '#7fae5a', '#f0784f', '#8f5a8a', '#d8d06a'];
  // `first` settles several things at once: which heap comes first, coat and hull colour by odd or
  // even, and mirroring for multiples of 3. For 4 the heaps are 4, 5, 0 and 1. The seller is
  // painted before the hull, which hides the lower body.
  const stall = (x: number, foot: number, size: number, first: number) =>
    put(
      x,
      foot,
      size / 100,
      sitter(stage, r, -62, -14, 92, first % 2 ? HOST : undefined, false) +
        path('M-82 -62L-62 -86L-42 -62Z', ink('#f3d9a0')) +
        [0, 1, 2, 3]
          .map((i) => beads(draw`M${-30 + i * 30} -22h16M${-24 + i * 30} -31h6`, ink(heaps[(first + i) % 6]!), 12, 9))
          .join('') +
        path(
          'M-116 -34Q-90 -16 -60 -15H70Q100 -16 124 -36Q112 6 76 8H-72Q-104 6 -116 -34Z',
          ink(first % 2 ? '#a8684a' : '#8a5a4f'),
        ) +
        line('M-112 -28Q-88 -12 -60 -11H70Q98 -12 120 -30', ink('#e3b184'), 4) +
        line('M-130 12h-30M90 14h56M-60 18H40', '#ffffff', 3, '', 0.5),
      first % 3 === 0,
    );
  // One house more than the rounded count, so the row still reaches the right edge: a width of
  // 1200 gives 7, the last starting from 1260.
  const bank = Array.from({ length: Math.round(width / 210) + 1 }, (_, i) => {
    const x = i * 210 + r.between(0, 40);
    const roof = ink(r.pick(['#b4563f', '#c97a4f', '#8a5a5f']));
    return (
      line(draw`M${x - 66} ${y + 30}V${y - 60}M${x + 66} ${y + 30}V${y - 60}M${x} ${y + 30}V${y}`, ink('#7b4a45'), 7) +
      box(x - 74, y - 62, 148, 62, ink(r.pick(['#e8c48a', '#d9a878', '#8fb8a8']))) +
      box(x - 40, y - 46, 32, 46, ink('#7b4a5a')) +
      box(x + 14, y - 44, 36, 24, ink('#fff3dc')) +
      path(draw`M${x - 92} ${y - 60}L${x - 50} ${y - 104}H${x + 50}L${x + 92} ${y - 60}Z`, roof) +
      box(x - 84, y - 2, 168, 9, ink('#a8684a'))
    );
  });
  // The two stalls further off come before the two nearer ones, so that an overlap falls the right
  // way.
  return (
    sky(stage, y) +
    grove(stage, r, 0, width, y, 190, Math.round(width / 120), 0.16) +
    water(stage, y + 8) +
    waves(stage, y + 30, height, 4) +
    bank.join('') +
    stall(width * 0.24, height * 0.68, 130, 2) +
    stall(width * 0.72, height * 0.7, 140, 3) +
    stall(width * 0.36, height * 0.92, 210, 1) +
    stall(width * 0.86, height * 0.96, 220, 4) +
    flowers(stage, r, width * 0.02, height * 0.99, 70)
  );
};

/** What a few tours are about, and no other picture shows. */
export const SIGHTS: Readonly<Record<string, Scene>> = {
  aqueduct: inTheOpen('aqueduct', 2.1),
  pyramids: inTheOpen('pyramid', 2),
  ruins: inTheOpen('greek', 1.7),
  torii: inTheOpen('torii', 2.2),
  obelisk: onASquare('obelisk'),
  rocks,
  penguins,
  stadium,
  floating,
};
