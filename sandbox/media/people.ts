/*
 * Draws people, a dog, a bicycle and a reaching hand as SVG text, mostly around an origin of their
 * own that is then moved and scaled. A figure starts with looks, which picks its colours and
 * passes them through the stage's ink; its parts are then strung together from back to front,
 * since later text covers earlier. Choices use up numbers from the Random handed in, so adding,
 * dropping or reordering one changes whatever is drawn from that stream afterwards.
 */
import { beads, box, dot, draw, line, mix, oval, path, put, type Random } from './pen';
import type { Stage } from './stage';

const SKINS = ['#f3c9a8', '#e0a47c', '#b87a56', '#8a5741', '#f0b890'];
/**
 * The repeated entry is a weight: #8a5741 fills two of six places and is picked a third of the
 * time.
 */
const DARK_SKINS = ['#6b4335', '#8a5741', '#7a4a38', '#8a5741', '#b87a56', '#e0a47c'];
const HAIRS = ['#3b2430', '#6b3f32', '#c98a4b', '#1f1a2b', '#b9b0b5', '#8f4a35'];
/**
 * HOST isn't among these, so a coat picked by chance can't be mistaken for the host's.
 */
const COATS = ['#f2b84b', '#2f7f86', '#fff3e4', '#5b4a8e', '#d9785f', '#3f6f9a', '#8fb59a', '#f0a6a0'];
const TROUSERS = ['#3c2b4f', '#4f5f7f', '#7b4a63', '#e8d5c0', '#2f4858'];
/** The host of a tour wears the colour of the house, in every picture one of them. */
export const HOST = '#e71575';

/**
 * These colours have already been through ink, so head and face use them as they stand; inking
 * them again would apply the light twice.
 */
interface Looks {
  readonly skin: string;
  readonly hair: string;
  readonly coat: string;
  readonly legs: string;
  readonly dark: string;
  readonly straw: string;
}
/**
 * The default coat is picked only when none is given, and before the skin. A caller that passes a
 * coat therefore uses one number fewer, and skin, hair and legs come out differently for the same
 * seed.
 */
export const looks = ({ ink, place }: Stage, r: Random, coat = r.pick(COATS)): Looks => ({
  skin: ink(r.pick(place.people === 'dark' ? DARK_SKINS : SKINS)),
  hair: ink(place.people === 'dark' ? r.pick(['#3b2430', '#1f1a2b']) : r.pick(HAIRS)),
  coat: ink(coat),
  legs: ink(r.pick(TROUSERS)),
  dark: ink('#3b2b3f'),
  straw: ink('#f3d9a0'),
});

const head = (of: Looks, r: Random, x = 1, y = -91) => {
  // One number settles the whole head: below 0.4 long hair, between 0.4 and 0.52 a bun, above 0.84
  // a straw hat, otherwise just the cap of hair. At 0.45 it is the bun. The ranges don't overlap,
  // so these extras never meet on one head.
  const style = r();
  return (
    (style < 0.4
      ? path(draw`M${x - 9} ${y - 2}Q${x - 13} ${y + 16} ${x - 6} ${y + 18}L${x + 4} ${y + 8}V${y - 4}Z`, of.hair)
      : '') +
    dot(x, y, 8.5, of.skin) +
    path(
      draw`M${x - 8.6} ${y + 3}C${x - 13} ${y - 13} ${x + 9} ${y - 15} ${x + 9} ${y - 2}Q${x + 3} ${y - 5} ${x - 2} ${y - 4}Q${x - 4} ${y + 3} ${x - 8.6} ${y + 3}Z`,
      of.hair,
    ) +
    (style > 0.84
      ? oval(x, y - 5, 15, 3, of.straw) +
        path(draw`M${x - 8} ${y - 5}Q${x - 7} ${y - 15} ${x} ${y - 15}T${x + 8} ${y - 5}Z`, of.straw)
      : '') +
    (style > 0.4 && style < 0.52 ? dot(x - 6, y - 9, 4.5, of.hair) : '')
  );
};

/** What one sees of a face from close by. */
const face = (of: Looks, y: number) =>
  beads(draw`M3 ${y - 0.5}h3.6`, of.dark, 1.3, 3.5) +
  line(draw`M3 ${y + 3.4}q2 1.8 4 -.2`, of.dark, 0.8) +
  dot(0.6, y + 3, 1.7, '#e8506a', 0.3);

const trunk = 'M-11 -76Q-11 -83 -4 -83H5Q12 -83 12 -76L14 -42Q0 -38 -14 -42Z';

/** Somebody on foot, 100 high, on their way to the right. */
function walker(stage: Stage, r: Random, size: number, coat?: string, points = false): string {
  const of = looks(stage, r, coat);
  const step = r.between(5, 11);
  const dress = r.chance(0.3);
  // Below 0.25 there is a pack on the back, painted before the coat so that the coat covers its
  // edge; above 0.8 a bag hangs at the hand. A pointing figure gets no bag, because its hand is
  // raised.
  const carries = r();
  return (
    line(draw`M-3 -42L${-step} -3h4M3 -42L${step} -3h4`, dress ? of.skin : of.legs, dress ? 5 : 7.5) +
    (carries < 0.25 ? box(-19, -80, 12, 26, stage.ink('#c2643f'), 5) : '') +
    path(dress ? 'M-10 -76Q-10 -83 -4 -83H5Q11 -83 11 -76L18 -26Q0 -21 -18 -26Z' : trunk, of.coat) +
    path('M3 -83H5Q12 -83 12 -76L14 -42Q8 -40 5 -40Z', of.dark, 0.14) +
    line(points ? 'M7 -76L22 -84L34 -100' : 'M6 -75Q13 -62 11 -49', of.coat, 6.5) +
    (points ? dot(35, -102, 3.6, of.skin) : dot(11, -46, 3.4, of.skin)) +
    (carries > 0.8 && !points ? box(4, -44, 15, 17, of.straw, 2) : '') +
    head(of, r) +
    (size > 150 ? face(of, -91) : '')
  );
}

/**
 * Lies outside the group that put makes, so it falls to the right even under a mirrored figure.
 */
const shadow = (stage: Stage, x: number, y: number, size: number) =>
  oval(x + size * 0.06, y, size * 0.24, size * 0.035, stage.ink('#2b2145'), 0.2);

/** One passer-by. */
export const passer = (stage: Stage, r: Random, x: number, y: number, size: number, coat?: string) =>
  shadow(stage, x, y, size) + put(x, y, size / 100, walker(stage, r, size, coat), r.chance(0.5));

/** The tour: a host who shows something, and the guests who look at it. */
export function tour(
  stage: Stage,
  r: Random,
  x: number,
  y: number,
  size: number,
  guests = 2 + Math.floor(r() * 2),
  mirrored = r.chance(0.5),
): string {
  const side = mirrored ? -1 : 1;
  // Guests line up behind the host's back, looking the same way. With size 100, x 300 and no
  // mirroring they stand at 248, 212 and 176. In a party of three or more the second is drawn at
  // 0.66 of the size, without using up a number for its height.
  const party = Array.from({ length: guests }, (_, i) => {
    const tall = size * (i === 1 && guests > 2 ? 0.66 : r.between(0.92, 1.02));
    const place = x - side * size * (0.52 + i * 0.36);
    return (
      shadow(stage, place, y + (i % 2) * size * 0.05, tall) +
      put(place, y + (i % 2) * size * 0.05, tall / 100, walker(stage, r, tall), mirrored)
    );
  });
  // The guests have taken their random numbers by now, although the host is painted first and they
  // may overlap him.
  return shadow(stage, x, y, size) + put(x, y, size / 100, walker(stage, r, size, HOST, true), mirrored) + party.join('');
}

/** Passers-by along a stretch of ground. */
export const crowd = (stage: Stage, r: Random, from: number, to: number, y: number, size: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    passer(
      stage,
      r,
      from + ((i + r.between(0.2, 0.8)) * (to - from)) / count,
      y + r.between(-0.06, 0.06) * size,
      size * r.between(0.9, 1.05),
    ),
  ).join('');

/** From the waist up, for boats, tables and counters; 0, 0 is the middle of the waist. */
export function sitter(
  stage: Stage,
  r: Random,
  x: number,
  y: number,
  size: number,
  coat?: string,
  mirrored = r.chance(0.5),
): string {
  const of = looks(stage, r, coat);
  // The neck is mixed from skin and dark, and mix reads only #rrggbb, so ink has to return colours
  // in that form. Above size 150 the neck and face are added.
  return put(
    x,
    y,
    size / 100,
    path('M-14 2L-12 -32Q-11 -42 -4 -42H5Q12 -42 13 -32L15 2Z', of.coat) +
      path('M4 -42H5Q12 -42 13 -32L15 2H6Z', of.dark, 0.14) +
      line('M8 -32Q18 -20 24 -14', of.coat, 7) +
      dot(25, -14, 3.6, of.skin) +
      (size > 150 ? path('M-3 -48h7v8q-3 3 -7 0Z', mix(of.skin, of.dark, 0.16)) : '') +
      head(of, r, 1, -51) +
      (size > 150 ? face(of, -51) : ''),
    mirrored,
  );
}

/**
 * The lower edge comes to -25 + 23.5 + 1.75 = 0.25, so the tyre rests on the ground at y 0.
 */
const wheel = (x: number, colour: string) =>
  draw`<circle cx="${x}" cy="-25" r="23.5" fill="none" stroke="${colour}" stroke-width="3.5"/>`;

/** A bicycle, 130 long, with flowers in its basket. */
export function bicycle(stage: Stage, r: Random, frame = r.pick(['#e71575', '#2f7f86', '#f2b84b', '#3f5f9a'])): string {
  const { ink } = stage;
  const dark = ink('#3b2b3f');
  const colour = ink(frame);
  const flowers = ['#f2b84b', '#f58ca0', '#fff3e4', '#e05a5a'].map((petal, i) =>
    dot(41 + i * 6, -73 - (i % 2) * 4, 4.4, ink(petal)),
  );
  return (
    wheel(-38, dark) +
    wheel(38, dark) +
    line('M-38 -25L-61 -48M38 -25L61 -25M38 -25L28 -46M-38 -25L-34 -48', dark, 0.8, '', 0.5) +
    line('M-38 -25L-16 -56H26L0 -26H-38M0 -26L-19 -64M38 -25L24 -72', colour, 4) +
    line('M-27 -66H-12M24 -72Q16 -80 12 -74', dark, 5) +
    dot(0, -26, 5, dark) +
    box(38, -70, 24, 17, ink('#d9a066'), 3) +
    line('M39 -64H61', ink('#b87a4a'), 2) +
    flowers.join('')
  );
}

/** Somebody riding one. */
export function cyclist(stage: Stage, r: Random, x: number, y: number, size: number, coat?: string, mirrored = false): string {
  const of = looks(stage, r, coat);
  const scarf = r.chance(0.5) ? line('M-2 -114Q-16 -112 -28 -118', stage.ink('#f2b84b'), 5) : '';
  // The size is the length of the bicycle, hence the division by 130. A host in HOST's colour gets
  // a teal frame to stand out from; for others undefined lets bicycle pick one.
  return (
    oval(x, y, size * 0.6, size * 0.03, stage.ink('#2b2145'), 0.2) +
    put(
      x,
      y,
      size / 130,
      bicycle(stage, r, coat === HOST ? '#2f7f86' : undefined) +
        line('M-18 -70L6 -52L2 -20H9', of.legs, 9) +
        path('M-28 -68Q-22 -98 -8 -110Q2 -114 6 -106L-4 -68Q-16 -62 -28 -68Z', of.coat) +
        line('M0 -104L12 -86L24 -76', of.coat, 7) +
        scarf +
        head(of, r, 5, -121),
      mirrored,
    )
  );
}

export function dog(stage: Stage, r: Random, x: number, y: number, size: number): string {
  const fur = stage.ink(r.pick(['#c98a4b', '#fff3e4', '#5b4a4f']));
  return put(
    x,
    y,
    size / 40,
    line('M-12 -14V-1M-7 -14V-1M8 -14V-1M13 -14V-1', fur, 4) +
      box(-16, -22, 32, 12, fur, 6) +
      line('M-15 -19L-22 -28', fur, 3.5) +
      path('M10 -20L14 -33L22 -32L29 -27L22 -23L17 -15Z', fur),
    r.chance(0.5),
  );
}

export function hand(stage: Stage, x: number, y: number, turn: number, sleeve: string, skin = '#c98a66'): string {
  const { ink } = stage;
  const arm =
    line('M70 0H700', ink(sleeve), 74) +
    line('M72 -28V28', ink('#3b2b3f'), 4, '', 0.2) +
    line('M20 0H60', ink(skin), 46) +
    line('M14 -14L-24 -22M10 -3L-34 -6M12 9L-27 12M32 18L4 38', ink(skin), 15);
  // The shadow's shift of 9, 13 is applied before the turn, so it falls the same way at any angle.
  // Opacity sits on the group, which keeps crossing strokes from darkening each other.
  return draw`<g transform="translate(${x + 9} ${y + 13})rotate(${turn})" opacity=".16">${line('M20 0H700', '#2b1838', 66)}${line('M14 -14L-24 -22M10 -3L-34 -6M12 9L-27 12', '#2b1838', 15)}</g><g transform="translate(${x} ${y})rotate(${turn})">${arm}</g>`;
}

/**
 * Comes back around its own origin, neither placed nor scaled and without a shadow; the caller has
 * to set it down.
 */
export function sitterOnGround(stage: Stage, r: Random, coat = r.pick(['#f2b84b', '#3f6f9a', '#8fb59a', '#fff3e4'])): string {
  const skin = stage.ink(r.pick(['#f3c9a8', '#d99a72', '#8a5741']));
  const hair = stage.ink(r.pick(['#3b2430', '#6b3f32', '#c98a4b']));
  return (
    line('M-6 -4L24 -16L34 2h8', stage.ink('#4b3f6a'), 11) +
    path('M-18 2L-14 -38Q-12 -48 -2 -48Q8 -47 9 -38L10 2Z', stage.ink(coat)) +
    line('M4 -38L18 -22L28 -24', stage.ink(coat), 7) +
    dot(-1, -58, 9, skin) +
    path('M-10 -54C-15 -72 8 -74 8 -60Q0 -64 -5 -60Q-5 -46 -12 -44Z', hair)
  );
}
