/*
 * Offers two views of a beach, one from the shore and one from straight above. The shore view is
 * really two scenes, and the trees of the place decide between them: palms and a parasol where
 * palms are listed, painted huts and dune grass elsewhere. The scenes share no state; each reads
 * the stage, draws from the random source and returns its shapes from back to front.
 */
import { parasol } from '../furniture';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, oval, path } from '../pen';
import { dog, HOST, tour } from '../people';
import { tree } from '../plants';
import type { Scene } from '../stage';
import { vessel } from '../vessels';
import { hills, sky, water, waves } from '../weather';

/** The beach from above: parasols, towels, and the edge of the foam. */
const beachFromAbove: Scene = (stage, r) => {
  // There is no sky, horizon or hour in this view, only sizes and ink.
  const { width, height, ink } = stage;
  const colours = ['#e71575', '#f2b84b', '#2f7f86', '#d8492f', '#7fb8c8', '#f0a6a0'];
  // The outline of the sea from the left edge of the picture to the shore, with the shore moved
  // right by shift. It is painted from the widest to the narrowest, as wet sand, foam and three
  // depths of water, and each one would hide the next if that order were turned round. The pale
  // wave line reuses the string without its start and its closing H0Z, so the first Q and that
  // ending have to stay.
  const edge = (shift: number) =>
    draw`M0 0H${width * 0.46 + shift}Q${width * 0.36 + shift} ${height * 0.2} ${width * 0.44 + shift} ${height * 0.4}T${width * 0.38 + shift} ${height * 0.74}T${width * 0.42 + shift} ${height}H0Z`;
  const spots: string[] = [];
  // The loop runs past the bottom, and the inner one past the right side, so that parasols are cut
  // off by the picture instead of stopping short of it.
  for (let y = 60; y < height + 40; y += 132) {
    // Shifts every other row: y is 60, 192, 324, so the remainder alternates between about 0.45
    // and 1.45 and the shift between 18 and 58 pixels.
    for (let x = width * 0.58 + ((y / 132) % 2) * 40; x < width + 40; x += 138) {
      // At most 16 either way against a step of 138, so the middles of two parasols in a row stay
      // at least 106 apart.
      const px = x + r.between(-16, 16);
      const py = y + r.between(-14, 14);
      const colour = ink(r.pick(colours));
      const skin = ink(r.pick(['#e0a47c', '#b87a56', '#f3c9a8']));
      // The stripes are one dashed line as wide as the towel itself, with 5 drawn and 9 left open.
      const towel =
        box(px + 26, py - 22, 30, 66, ink(r.pick(colours)), 3) +
        line(draw`M${px + 41} ${py - 18}v58`, ink('#fffaf2'), 30, '5 9', 0.5);
      // An empty towel leaves out the pick of a swimsuit colour as well, so it changes what chance
      // brings to the later spots.
      const sleeper = r.chance(0.6)
        ? line(draw`M${px + 41} ${py - 2}v20`, ink(r.pick(colours)), 15) +
          line(draw`M${px + 37} ${py + 22}v17M${px + 45} ${py + 22}v17M${px + 32} ${py}l-4 15M${px + 50} ${py}l4 15`, skin, 5) +
          dot(px + 41, py - 14, 7.5, ink('#5b3a35'))
        : '';
      // Four pale wedges a quarter turn apart, each covering a bit more than half of its quarter.
      // Their arc has the radius of 36 that the coloured disc has, so the two must be resized
      // together.
      const shade = Array.from(
        { length: 4 },
        (_, i) => `<path transform="rotate(${i * 90 + 20})" d="M0 0L13 -33A36 36 0 0 1 33 -13Z" fill="${ink('#fffaf2')}"/>`,
      ).join('');
      // The shadow lies over towel and sleeper and the parasol over the shadow. Only then does the
      // parasol seem to stand above them.
      spots.push(
        towel +
          sleeper +
          dot(px + 8, py + 12, 36, '#2b1838', 0.15) +
          draw`<g transform="translate(${px} ${py})">${dot(0, 0, 36, colour)}${shade}${dot(0, 0, 4, ink('#fffaf2'))}</g>`,
      );
    }
  }
  // Swimmers keep to the left part of the picture, and the white oval under each is the water they
  // stir up.
  const swimmers = Array.from({ length: 4 }, () => {
    const x = width * r.between(0.06, 0.32);
    const y = height * r.between(0.1, 0.9);
    return `${oval(x, y + 2, 20, 9, '#ffffff', 0.4)}${line(draw`M${x - 12} ${y + 6}L${x} ${y}L${x + 13} ${y - 6}`, ink('#e0a47c'), 5)}${dot(x, y - 2, 7, ink(r.pick(['#5b3a35', '#e71575', '#f2b84b'])))}`;
  });
  // Parasols come last because they reach over the sand and its footprints.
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
  // Uses the place for the mountain on the horizon and for the kind of boat.
  const { width, height, ink, place } = stage;
  const y = height * 0.5;
  const sand = ink('#f8e2bd');
  // Without a mountain of its own the place gets plain hills, and any boat other than a longtail
  // becomes a sail. The white shape before the sand has the same curve two percent higher, so just
  // a rim of it shows as foam.
  return (
    sky(stage, y) +
    (place.mount
      ? landmark(stage, place.mount, width * 0.7, y + 2, 0.72, 0.5, '#8a72a0')
      : hills(stage, r, y, 56, ink('#9a7fa8', 0.5))) +
    water(stage, y) +
    waves(stage, y + 14, height * 0.8, 5) +
    vessel(stage, r, width * 0.6, y + 56, 140, place.vessel === 'longtail' ? 'longtail' : 'sail') +
    path(
      draw`M0 ${height * 0.78}Q${width * 0.3} ${height * 0.68} ${width * 0.62} ${height * 0.8}T${width} ${height * 0.76}V${height}H0Z`,
      '#ffffff',
      0.6,
    ) +
    path(
      draw`M0 ${height * 0.8}Q${width * 0.3} ${height * 0.7} ${width * 0.62} ${height * 0.82}T${width} ${height * 0.78}V${height}H0Z`,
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
    beads(draw`M${width * 0.3} ${height * 0.95}h200M${width * 0.6} ${height * 0.97}h240`, ink('#e3c394'), 5, 43)
  );
};

/** Painted huts, grass that bends, and a kite. */
const behindTheDunes: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.52;
  const c = stage.coat(0);
  const colours = ['#d8492f', '#2f7f86', '#f2b84b', '#e0708a', '#3f6f9a', '#fff3e4'];
  // Where the colours of the huts start, from 0 to 5. They run on in order from there, so two
  // neighbours never share one.
  const first = Math.floor(r() * 6);
  // A hut standing with its middle at x and its base at foot; all but the step's thickness scales
  // with w. The boards are a single upright line as wide as the wall, dashed at nine percent of
  // the width. The white gable is larger than the coloured one on top of it, and so leaves an
  // edge.
  const hut = (x: number, foot: number, w: number, colour: string) =>
    box(x - w / 2, foot - w * 0.92, w, w * 0.92, ink(colour)) +
    line(draw`M${x} ${foot}v${-w * 0.92}`, c.white, w, draw`${w * 0.09} ${w * 0.09}`, 0.34) +
    path(draw`M${x - w * 0.62} ${foot - w * 0.88}L${x} ${foot - w * 1.4}L${x + w * 0.62} ${foot - w * 0.88}Z`, c.white) +
    path(draw`M${x - w * 0.44} ${foot - w * 0.92}L${x} ${foot - w * 1.28}L${x + w * 0.44} ${foot - w * 0.92}Z`, ink(colour)) +
    box(x - w * 0.2, foot - w * 0.64, w * 0.4, w * 0.64, c.white) +
    box(x - w * 0.14, foot - w * 0.58, w * 0.28, w * 0.58, ink('#5b4468')) +
    box(x - w * 0.6, foot - 3, w * 1.2, 9, ink('#b98a63'));
  // The row starts at 44 percent of the width and runs off the right side: at 1200 wide there are
  // eight huts, the last with its middle at 1256. Each stands 7 lower than the one before.
  const huts = Array.from({ length: Math.ceil((width * 0.62) / 104) }, (_, i) =>
    hut(width * 0.44 + i * 104, height * 0.72 + i * 7, 84, colours[(first + i) % 6]),
  );
  // Six blades fan out from nearly one point: a blade leaning 28 starts only about 8 from the
  // middle. The size is the height of the tuft.
  const grass = (x: number, foot: number, size: number) =>
    line(
      [-26, -14, -4, 6, 16, 28]
        .map((lean) => draw`M${x + lean * 0.3} ${foot}q${lean * 0.1} ${-size * 0.6} ${lean} ${-size}`)
        .join(''),
      ink('#8f9a5a'),
      4,
    );
  // Shared by the string, the body and the tail, which begins 44 below this point, just where the
  // body ends.
  const kite = { x: width * 0.24, y: height * 0.2 };
  // The grass is painted last, in front of people and dog, and its tufts are spread by up to 60
  // within steps of 90.
  return (
    sky(stage, y) +
    water(stage, y) +
    waves(stage, y + 10, height * 0.72, 4) +
    vessel(stage, r, width * 0.3, y + 26, 84, 'sail') +
    path(
      draw`M0 ${height * 0.7}Q${width * 0.3} ${height * 0.62} ${width * 0.5} ${height * 0.68}T${width} ${height * 0.66}V${height}H0Z`,
      ink('#f8e2bd'),
    ) +
    huts.join('') +
    path(
      draw`M0 ${height * 0.82}Q${width * 0.3} ${height * 0.72} ${width * 0.6} ${height * 0.84}T${width} ${height * 0.86}V${height}H0Z`,
      ink('#f0d3a4'),
    ) +
    tour(stage, r, width * 0.3, height * 0.9, 130, 3, false) +
    dog(stage, r, width * 0.54, height * 0.93, 44) +
    line(draw`M${width * 0.3 - 40} ${height * 0.78}Q${kite.x} ${height * 0.5} ${kite.x} ${kite.y}`, c.white, 1.6) +
    path(draw`M${kite.x} ${kite.y - 44}l32 34l-32 54l-32 -54Z`, ink(HOST)) +
    path(draw`M${kite.x} ${kite.y - 44}l32 34h-64Z`, ink('#f2b84b')) +
    line(draw`M${kite.x} ${kite.y + 44}q-16 18 0 34t0 34`, ink('#f2b84b'), 4) +
    Array.from({ length: Math.round(width / 90) }, (_, i) =>
      grass(i * 90 + r() * 60, height * (0.93 + r() * 0.07), r.between(44, 84)),
    ).join('')
  );
};

/** Where palms don't grow, the shore has dunes. */
const onTheSand: Scene = (stage, r) => (stage.place.trees.includes('palm') ? underThePalms : behindTheDunes)(stage, r);

/**
 * The number of a picture picks by position here, so the order is part of what a subject shows.
 */
export const beach: readonly Scene[] = [onTheSand, beachFromAbove];
