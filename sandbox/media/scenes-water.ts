/*
 * Composes pictures of watery places as strings of SVG markup. A scene reads size and place from
 * stage, takes its variation from r, and joins the results of drawing helpers into one string, so
 * whatever stands later in the sum is painted over what stands before it. Apart from the beach
 * seen from above, the scenes fix a waterline y as a share of the height and place boats, houses
 * and people by offsets from it. Several wrap the far bank in a group and hand that group's id to
 * mirrored. WATER collects the scenes by setting.
 */
import { city, quay, railing, stoneBridge } from './backdrop';
import { house, terrace } from './houses';
import { landmark } from './landmarks';
import { columns } from './masonry';
import { beads, box, dot, draw, line, mix, oval, path, put } from './pen';
import { bicycle, crowd, HOST, tour } from './people';
import { flowers, grove, spray, tree } from './plants';
import type { Scene, Stage } from './stage';
import { vessel } from './vessels';
import { birds, hills, lantern, mirrored, sky, water, waves } from './weather';

/**
 * The id given here has to match the one passed to mirrored in the same scene, so the two strings
 * change together.
 */
const group = (id: string, drawn: string) => `<g id="${id}">${drawn}</g>`;

/** Houses, trees and a bridge along the water, and all of it once more upside down. */
const alongTheQuay: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.66;
  const bridge = width * r.between(0.2, 0.34);
  // The landmark comes first so that the houses overlap its foot. The terrace starts at -30, which
  // lets the row run in from beyond the left edge.
  const shore = landmark(stage, place.landmarks[0], width * 0.72, y, 1.5, 0.34) + terrace(stage, r, -30, width, y, 196);
  // The shore group precedes mirrored, and the quay follows both, covering the seam at the
  // waterline. The last arguments of grove and crowd grow with the width: at 1200 they are 5 (from
  // 4.6) and 5. The bridge and the boat come last because they are nearest.
  return (
    sky(stage, y) +
    group('shore', shore) +
    water(stage, y) +
    mirrored('shore', y) +
    quay(stage, y, 18) +
    grove(stage, r, width * 0.45, width, y - 4, 104, Math.round(width / 260)) +
    crowd(stage, r, width * 0.48, width, y - 3, 50, Math.round(width / 240)) +
    lantern(stage, width * 0.56, y - 4, 88) +
    stoneBridge(stage, r, bridge, y + 34, 420) +
    vessel(stage, r, width * r.between(0.64, 0.76), height * 0.87, 250)
  );
};

/** From the middle of a bridge, with bicycles against its railing. */
const fromTheBridge: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.56;
  // Draws the five houses on one side, -1 for left and 1 for right. Counting i down from 4 paints
  // the farthest house first, so each nearer one overlaps it. On the right, i = 0 stands at width
  // + 14 and y + 88, partly out of the picture, while i = 4 stands at width - 282 and about y +
  // 11, close to the waterline. The step of 74 is fixed, so at widths below 564 the innermost
  // positions of the two wings pass the middle.
  const wing = (side: 1 | -1) =>
    [4, 3, 2, 1, 0]
      .map((i) => {
        // Shrinks from 1 for the nearest house to 0.4 for the farthest, which takes 118 by 330
        // down to about 47 by 132.
        const size = 1 - i * 0.15;
        return house(
          stage,
          r,
          width / 2 + side * (width * 0.5 - i * 74 + 14),
          y + 88 * (1 - i / 4.6),
          118 * size,
          330 * size,
          i * 0.07,
        );
      })
      .join('');
  const floor = height * 0.94;
  // The boat follows both wings so that it passes in front of the houses. The bridge floor then
  // covers the bottom 6% of the height, and the railing, bicycles and flowers are layered on it in
  // that order, from far to near.
  return (
    sky(stage, y) +
    city(stage, r, y, 0.8, 0.44, 0.5) +
    water(stage, y) +
    wing(-1) +
    wing(1) +
    vessel(stage, r, width * r.between(0.42, 0.58), y + 118, 170) +
    box(0, floor, width, height - floor, stage.ink(mix(place.stone, '#8a5a6a', 0.4))) +
    railing(stage, -10, floor + 4, width + 20, 96) +
    put(width * 0.26, floor + 14, 1.4, bicycle(stage, r)) +
    put(width * 0.56, floor + 16, 1.36, bicycle(stage, r), true) +
    [0.06, 0.42, 0.78, 0.93].map((x) => flowers(stage, r, width * x, floor - 62, 64, '#3b2b4f')).join('')
  );
};

/** Looking out from below a bridge. */
const underTheBridge: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.62;
  const stone = stage.ink('#6a4668');
  // Half the span of the arch, limited by whichever side of the stage is tighter. At 1200 by 600
  // the height decides: 468 rather than 504.
  const half = Math.min(width * 0.42, height * 0.78);
  // One outline of everything but the opening: along the top, down the right side, in to the arch,
  // over it and out again on the left. The arc's ends lie 2 * half apart, so it is exactly half an
  // ellipse centred on the waterline. At height 600, y is 372 and the arc rises 327, leaving about
  // 45 of stone above the crown.
  const arch = draw`M0 0H${width}V${height}H${width / 2 + half}V${y}A${half} ${y * 0.88} 0 0 0 ${width / 2 - half} ${y}V${height}H0Z`;
  // The same curve as in arch but left open, so the stroke follows only the edge of the opening.
  // Any change to the arc has to be made in both.
  const rim = draw`M${width / 2 + half} ${height}V${y}A${half} ${y * 0.88} 0 0 0 ${width / 2 - half} ${y}V${height}`;
  // The stone is painted after the shore, the crowd and the boat, so it hides whatever reaches
  // past the opening. That is why the terrace may begin 60 to the left of it. The sprays come
  // after the stone in order to hang in front of it.
  return (
    sky(stage, y) +
    group(
      'shore',
      landmark(stage, stage.place.landmarks[0], width * 0.62, y, 1.3, 0.3) +
        terrace(stage, r, width / 2 - half - 60, width / 2 + half, y, 150, 0.06),
    ) +
    water(stage, y) +
    mirrored('shore', y) +
    quay(stage, y, 13) +
    crowd(stage, r, width * 0.26, width * 0.74, y - 3, 38, 4) +
    vessel(stage, r, width * 0.47, height * 0.84, 330) +
    path(arch, stone) +
    line(rim, stage.ink('#8a5f7f'), 26, '34 3') +
    spray(stage, r, width * 0.1, height * 0.02, 190, 62) +
    spray(stage, r, width * 0.2, -6, 150, 80)
  );
};

/** Out on the water, the city behind. */
const outOnTheWater: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.58;
  // Distance is shown by size and height: the sail of 96 sits just under the waterline, the boat
  // of 430 near the bottom. The bridge is added after mirrored and outside the shore group. A
  // place without a bridge contributes an empty string, which leaves the sum unchanged.
  return (
    sky(stage, y) +
    group('shore', city(stage, r, y, 1, 0.32, 0.66)) +
    water(stage, y) +
    mirrored('shore', y, 0.16) +
    (place.bridge ? landmark(stage, place.bridge, width * 0.34, y + 14, 0.82, 0.2) : '') +
    vessel(stage, r, width * 0.8, y + 44, 96, 'sail') +
    vessel(stage, r, width * r.between(0.38, 0.46), height * 0.88, 430) +
    birds(stage, r, width * 0.3, height * 0.24, 5)
  );
};

/** A harbour: boats side by side, houses close behind. */
const inTheHarbour: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.6;
  // One boat for about every 250 of width, but at least three: 1200 gives 5, and 500 would give 2
  // and is raised to 3.
  const count = Math.max(3, Math.round(width / 250));
  // Only the terrace is in the shore group; the landmark stands behind it, outside the group. Each
  // boat gets the centre of an equal slot, moved by up to 20 either way: with a width of 1000 and
  // four boats the centres are 125, 375, 625 and 875. Odd boats lie 42 lower and are sails, while
  // even ones take the place's own vessel.
  return (
    sky(stage, y) +
    landmark(stage, place.landmarks[0], width * 0.24, y, 1.25, 0.3) +
    group('shore', terrace(stage, r, -20, width, y, 150, 0.05)) +
    water(stage, y) +
    mirrored('shore', y) +
    quay(stage, y, 15) +
    crowd(stage, r, 0, width, y - 3, 44, Math.round(width / 130)) +
    Array.from({ length: count }, (_, i) =>
      vessel(
        stage,
        r,
        (width * (i + 0.5)) / count + r.between(-20, 20),
        y + 58 + (i % 2) * 42,
        170,
        i % 2 ? 'sail' : place.vessel,
      ),
    ).join('') +
    vessel(stage, r, width * 0.5, height * 0.94, 300, 'rowing')
  );
};

/** Houses that climb up from the sea. */
const cliffVillage: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.6;
  const rock = ink(mix(place.stone, '#a5647a', 0.5));
  // Where the cliff begins. The land takes 62% of the width but no more than 620, so a width of
  // 1200 gives 580 and one of 800 gives 304.
  const left = width - Math.min(width * 0.62, 620);
  // Row 0 is the lowest. Each further row starts 62 more to the right and 60 higher, following the
  // slope. The rows are built from the bottom up and then reversed, so the upper ones are painted
  // first and the lower roofs overlap them.
  const rows = [0, 1, 2, 3]
    .map((row) => {
      const from = left + 60 + row * 62;
      const up = y + 34 - row * 60;
      let drawn = '';
      // Houses 62 wide every 66 leave a gap of 4. Each stands about 5 higher than its left
      // neighbour, because the base rises by 0.08 for each unit moved right. Running on to width +
      // 30 keeps the row from ending inside the picture.
      for (let x = from; x < width + 30; x += 66)
        drawn += house(stage, r, x, up - (x - from) * 0.08, 62, r.between(92, 122), 0.04 + row * 0.03);
      return drawn;
    })
    .reverse();
  // The shrine goes in before the rows so that houses can stand in front of it. The paler ground
  // follows the rows and carries the people, tree and parasol. The boat keeps to the middle of the
  // open water left of the cliff, but never nearer than 90 to the left edge.
  return (
    sky(stage, y) +
    hills(stage, r, y, 70, ink('#9a7fa8', 0.45)) +
    water(stage, y - 10) +
    waves(stage, y + 20, height, 4) +
    path(
      draw`M${left - 30} ${y + 60}Q${left + 40} ${y - 60} ${left + 190} ${y - 150}T${width} ${y - 250}V${height}H${left + 90}Q${left - 40} ${y + 110} ${left - 30} ${y + 60}Z`,
      rock,
    ) +
    landmark(stage, place.shrine, width * 0.88, y - 200, 0.62, 0.14) +
    rows.join('') +
    path(
      draw`M${left - 40} ${y + 62}Q${left + 160} ${y + 18} ${width} ${y + 36}V${height}H${left + 60}Q${left - 90} ${y + 130} ${left - 40} ${y + 62}Z`,
      ink(mix(place.stone, '#fbe6c4', 0.6)),
    ) +
    tour(stage, r, left + 200, y + 96, 76, 3, true) +
    tree(stage, place.trees[0], width * 0.92, y + 110, 170) +
    parasol(stage, left + 110, y + 110, 66, '#d8492f') +
    vessel(stage, r, Math.max(90, left * 0.5), y + 96, 190, 'sail')
  );
};

/** A lighthouse, a path along the cliffs, and wind. */
const cliffPath: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.52;
  const c = stage.coat(0);
  const x = width * 0.76;
  // Ground level at the lighthouse, a little above the waterline at 0.52 of the height. The cliff,
  // the tower and the house are all measured from it, so they move together.
  const top = height * 0.5;
  // Rock, grass and footpath are stacked first, then the tower on top of them. The tower narrows
  // from 44 to 30 over a height of 150; gallery, lamp and roof add 8, 22 and 20, ending at top -
  // 200. The stripes are a single thick dashed line: 138 long with dashes and gaps of 24, it shows
  // three red bands. The translucent strip along the right side must come after them to shade the
  // white and the red alike.
  return (
    sky(stage, y) +
    path(draw`M0 ${y}Q${width * 0.12} ${y - 90} ${width * 0.3} ${y - 40}T${width * 0.5} ${y}Z`, ink('#9a7fa8', 0.4)) +
    water(stage, y) +
    waves(stage, y + 16, height, 5) +
    vessel(stage, r, width * 0.3, y + 54, 110, 'sail') +
    path(
      draw`M${width} ${top - 14}Q${width * 0.72} ${top - 26} ${width * 0.58} ${top + 20}L${width * 0.54} ${top + 100}L${width * 0.44} ${top + 150}L${width * 0.4} ${height}H${width}Z`,
      ink('#b9768a'),
    ) +
    path(
      draw`M${width} ${top - 14}Q${width * 0.72} ${top - 26} ${width * 0.58} ${top + 20}Q${width * 0.7} ${top + 30} ${width * 0.66} ${top + 90}T${width * 0.3} ${height}H${width}Z`,
      c.leaf,
    ) +
    path(
      draw`M${width} ${top + 40}Q${width * 0.8} ${top + 60} ${width * 0.84} ${top + 120}T${width * 0.56} ${height}H${width * 0.72}Q${width * 0.98} ${top + 170} ${width} ${top + 80}Z`,
      ink('#f3ddb8'),
    ) +
    path(draw`M${x - 22} ${top}L${x - 15} ${top - 150}H${x + 15}L${x + 22} ${top}Z`, c.white) +
    line(draw`M${x} ${top - 8}V${top - 146}`, c.red, 31, '24 24') +
    path(draw`M${x + 5} ${top}V${top - 150}H${x + 15}L${x + 22} ${top}Z`, c.dusk, 0.16) +
    box(x - 20, top - 158, 40, 8, c.dusk) +
    box(x - 11, top - 180, 22, 22, c.gold) +
    path(draw`M${x - 15} ${top - 180}L${x} ${top - 200}L${x + 15} ${top - 180}Z`, c.red) +
    house(stage, r, x + 76, top - 2, 84, 84, 0.04) +
    tour(stage, r, width * 0.72, height * 0.88, 104, 2, true) +
    beads(draw`M${width * 0.5} ${height * 0.95}q60 -30 130 -24M${width * 0.84} ${height * 0.72}h90`, ink('#f58ca0'), 7, 17) +
    birds(stage, r, width * 0.36, height * 0.22, 6)
  );
};

/**
 * Draws a parasol seen from the side, with x and y at the foot of the pole. For size 100 the pole
 * ends at 100, the brim lies at 72 and the crown at 120, so the canopy, painted second, hides the
 * pole's tip. cliffVillage refers to this constant from above its declaration, which works because
 * a scene's body runs only when it is called; calling it before this line has run would throw.
 */
const parasol = (stage: Stage, x: number, y: number, size: number, colour: string) => {
  const c = stage.coat(0);
  return (
    line(draw`M${x} ${y}V${y - size}`, c.white, 3) +
    path(
      draw`M${x - size * 0.6} ${y - size * 0.72}Q${x - size * 0.4} ${y - size * 1.2} ${x} ${y - size * 1.2}T${x + size * 0.6} ${y - size * 0.72}Z`,
      stage.ink(colour),
    ) +
    path(
      draw`M${x - size * 0.2} ${y - size * 0.72}Q${x - size * 0.18} ${y - size * 1.1} ${x} ${y - size * 1.2}Q${x + size * 0.18} ${y - size * 1.1} ${x + size * 0.2} ${y - size * 0.72}Z`,
      c.white,
    )
  );
};

/** The beach from above: parasols, towels, and the edge of the foam. */
const beachFromAbove: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const colours = ['#e71575', '#f2b84b', '#2f7f86', '#d8492f', '#7fb8c8', '#f0a6a0'];
  // The sea as a closed area from the left edge to a wavy shoreline. shift is added to every x but
  // the zeros, so the line slides sideways without changing shape. Painting from the largest shift
  // to the smallest leaves strips uncovered: 18 of wet sand between 34 and 16, then 16 of foam
  // down to 0. Each T mirrors the control point before it, so altering the Q bends the later
  // curves too.
  const edge = (shift: number) =>
    draw`M0 0H${width * 0.46 + shift}Q${width * 0.36 + shift} ${height * 0.2} ${width * 0.44 + shift} ${height * 0.4}T${width * 0.38 + shift} ${height * 0.74}T${width * 0.42 + shift} ${height}H0Z`;
  const spots: string[] = [];
  // Here y is the row of a parasol, not a waterline. The loop goes 40 past the bottom so that the
  // last row can be cut off by the edge.
  for (let y = 60; y < height + 40; y += 132) {
    // Staggers alternate rows by 40. At y = 60 the remainder is about 0.45 and adds 18; at y = 192
    // it is about 1.45 and adds 58; at 324 it is back to 18.
    for (let x = width * 0.58 + ((y / 132) % 2) * 40; x < width + 40; x += 138) {
      const px = x + r.between(-16, 16);
      const py = y + r.between(-14, 14);
      const colour = ink(r.pick(colours));
      const skin = ink(r.pick(['#e0a47c', '#b87a56', '#f3c9a8']));
      // The towel is 30 wide from px + 26, so its middle is px + 41. The dashed line runs down
      // that middle at the full width of 30, which turns its dashes into cross stripes. The
      // sleeper is centred on the same x.
      const towel =
        box(px + 26, py - 22, 30, 66, ink(r.pick(colours)), 3) +
        line(draw`M${px + 41} ${py - 18}v58`, ink('#fffaf2'), 30, '5 9', 0.5);
      const sleeper = r.chance(0.6)
        ? line(draw`M${px + 41} ${py - 2}v20`, ink(r.pick(colours)), 15) +
          line(draw`M${px + 37} ${py + 22}v17M${px + 45} ${py + 22}v17M${px + 32} ${py}l-4 15M${px + 50} ${py}l4 15`, skin, 5) +
          dot(px + 41, py - 14, 7.5, ink('#5b3a35'))
        : '';
      // Four pale wedges around the origin, turned by 20, 110, 200 and 290 degrees. Each spans
      // about 47 degrees, so roughly half of the coloured disc still shows between them. They fit
      // only inside the group below that moves the origin to px, py.
      const shade = Array.from(
        { length: 4 },
        (_, i) => `<path transform="rotate(${i * 90 + 20})" d="M0 0L13 -33A36 36 0 0 1 33 -13Z" fill="${ink('#fffaf2')}"/>`,
      ).join('');
      // Towel and sleeper lie lowest, then the shadow, shifted 8 right and 12 down, then the
      // parasol, which may cover part of the towel.
      spots.push(
        towel +
          sleeper +
          dot(px + 8, py + 12, 36, '#2b1838', 0.15) +
          draw`<g transform="translate(${px} ${py})">${dot(0, 0, 36, colour)}${shade}${dot(0, 0, 4, ink('#fffaf2'))}</g>`,
      );
    }
  }
  const swimmers = Array.from({ length: 4 }, () => {
    const x = width * r.between(0.06, 0.32);
    const y = height * r.between(0.1, 0.9);
    return `${oval(x, y + 2, 20, 9, '#ffffff', 0.4)}${line(draw`M${x - 12} ${y + 6}L${x} ${y}L${x + 13} ${y - 6}`, ink('#e0a47c'), 5)}${dot(x, y - 2, 7, ink(r.pick(['#5b3a35', '#e71575', '#f2b84b'])))}`;
  });
  return (
    box(0, 0, width, height, ink('#f6dfba')) +
    beads(
      draw`M${width * 0.52} 30L${width} ${height * 0.3}M${width * 0.5} ${height * 0.4}L${width} ${height * 0.8}M${width * 0.5} ${height * 0.86}H${width}`,
      ink('#e3c394'),
      5,
      47,
    ) +
    path(edge(34), ink('#ecd0a2')) +
    path(edge(16), '#ffffff', 0.85) +
    path(edge(0), ink('#7fcac8')) +
    path(edge(-50), ink('#55b0bb')) +
    path(edge(-130), ink('#3f96ad')) +
    line(
      edge(-84)
        .slice(edge(-84).indexOf('Q') - 10)
        .replace(/^[^Q]*/, draw`M${width * 0.46 - 84} 0`)
        .replace(/H0Z$/, ''),
      '#ffffff',
      5,
      '',
      0.35,
    ) +
    swimmers.join('') +
    draw`<g transform="translate(${width * 0.14} ${height * 0.46})rotate(-24)">${path('M-52 0Q-40 -19 0 -19Q44 -17 62 0Q44 17 0 19Q-40 19 -52 0Z', ink('#fffaf2'))}${path('M-42 0Q-32 -12 0 -12Q34 -11 46 0Q34 11 0 12Q-32 12 -42 0Z', ink('#d9a066'))}${dot(-14, 0, 8, ink(HOST))}${dot(14, 0, 8, ink('#5b3a35'))}</g>` +
    spots.join('')
  );
};

/** Palms, a parasol and the sea. */
const underThePalms: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.5;
  const sand = ink('#f8e2bd');
  // The white shape and the sand have the same curve, with the sand 2% of the height lower.
  // Painted second, it leaves a rim of foam, 12 wide at height 600. The chair beside the parasol
  // repeats its x of width * 0.46, so both must move together. A place without a mount gets hills
  // instead, and any vessel other than a longtail becomes a sail.
  return (
    sky(stage, y) +
    (place.mount
      ? landmark(stage, place.mount, width * 0.7, y + 2, 0.72, 0.5, '#8a72a0')
      : hills(stage, r, y, 56, ink('#9a7fa8', 0.5))) +
    water(stage, y) +
    waves(stage, y + 14, height * 0.8, 5) +
    vessel(stage, r, width * 0.6, y + 56, 140, place.vessel === 'longtail' ? 'longtail' : 'sail') +
    path(
      draw`M0 ${height * 0.78}Q${width * 0.3} ${height * 0.68} ${width * 0.62} ${height * 0.8}T${width} ${height * 0.82}V${height}H0Z`,
      '#ffffff',
      0.6,
    ) +
    path(
      draw`M0 ${height * 0.8}Q${width * 0.3} ${height * 0.7} ${width * 0.62} ${height * 0.82}T${width} ${height * 0.84}V${height}H0Z`,
      sand,
    ) +
    tree(stage, 'palm', width * 0.12, height * 0.86, 360) +
    tree(stage, 'palm', width * 0.22, height * 0.9, 270, 0, true) +
    parasol(stage, width * 0.46, height * 0.92, 118, '#e71575') +
    line(
      draw`M${width * 0.46 + 22} ${height * 0.91}l30 -5l26 -30M${width * 0.46 + 30} ${height * 0.93}v-8M${width * 0.46 + 56} ${height * 0.93}v-8`,
      ink('#2f7f86'),
      5,
    ) +
    tour(stage, r, width * 0.76, height * 0.92, 104, 2, true) +
    columns(width * 0.94, height * 0.96, 70, 60, 4, ink('#7fb8c8'), 0.6) +
    beads(draw`M${width * 0.3} ${height * 0.95}h200M${width * 0.6} ${height * 0.97}h240`, ink('#e3c394'), 5, 43)
  );
};

/**
 * Has to stay below the scenes, since the lists read those constants while the module loads.
 * satisfies checks that each entry is a list of scenes yet keeps the four exact keys in the type,
 * so a misspelt key is a compile error.
 */
export const WATER = {
  canal: [alongTheQuay, fromTheBridge, underTheBridge],
  boat: [outOnTheWater, inTheHarbour],
  coast: [cliffVillage, cliffPath],
  beach: [beachFromAbove, underThePalms],
} satisfies Record<string, readonly Scene[]>;
