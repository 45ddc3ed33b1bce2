/*
 * Three cooking pictures: a class behind a counter, dough on a worktop and vegetables on a board,
 * the last two seen from above. Each first swaps the given stage for the one underLamp returns and
 * uses that one from then on. Utensils and food are drawn around their own origin or by small
 * local functions, then moved or turned into place. Hands and fronts come late in the joined
 * string, because later markup covers earlier.
 */
import { view } from '../backdrop';
import { CUISINES, dish } from '../food';
import { apron, shelf, tabletop } from '../furniture';
import { columns } from '../masonry';
import { beads, box, dot, draw, line, mix, oval, path, put, strewn, type Random } from '../pen';
import { hand, HOST, sitter } from '../people';
import { flowers } from '../plants';
import { underLamp, type Scene, type Stage } from '../stage';

/** Steam, copper pans, and flour on everybody's sleeves. */
const cookingClass: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const y = height * 0.8;
  // Takes 0, 1 or 2 cooks off what the width would hold, but leaves one: width 1200 gives 2 to 4,
  // width 600 gives 1 or 2. The cooks then share the full width through step.
  const cooks = Math.max(1, Math.round(width / 290) - Math.floor(r() * 3));
  const wall = r.pick([place.accent, '#e8a05a', '#d9785f', '#8fb59a', '#7f8fc0', '#e0708a']);
  const step = width / cooks;
  const rail = height * 0.06;
  // The centre of a pan lies its own radius below the hook's end, so large and small pans hang
  // from the same height: at size 30 the centre is rail + 74 and the rim rail + 44.
  const pans = Array.from({ length: Math.round(width / 170) }, (_, i) => {
    const x = 50 + i * 170 + r.between(-20, 20);
    const size = r.between(24, 38);
    return (
      line(draw`M${x} ${rail}v44`, ink('#5b3a4f'), 6) +
      dot(x, rail + 44 + size, size, ink(i % 2 ? '#d98a4f' : '#5b5a6a')) +
      dot(x - size * 0.2, rail + 40 + size, size * 0.6, '#ffffff', 0.18)
    );
  });
  // Pot, board and dough have their base at about 0, so that placing them at y stands them on the
  // counter.
  const pot =
    path('M-58 -62h116v52q0 12 -14 12h-88q-14 0 -14 -12Z', ink('#d8492f')) +
    box(-68, -72, 136, 13, ink('#a83a35'), 6) +
    line('M-20 -84q-14 -18 0 -34t0 -34M18 -84q-14 -18 0 -34t0 -30', '#ffffff', 7, '', 0.5);
  const board =
    box(-76, -13, 152, 15, ink('#d9a872'), 5) +
    beads('M-56 -24h70', ink('#d8392f'), 26, 23) +
    beads('M22 -20h46', ink('#7fae5a'), 17, 13);
  const dough = path('M-66 0q0 -46 62 -46t66 46Z', ink('#fbe8c4')) + path('M-50 -14q8 -24 44 -24q-30 6 -36 26Z', '#ffffff', 0.5);
  const host = Math.floor(r() * cooks);
  // A random start for the round of three things, so neighbours never have the same one: a start
  // of 2 gives dough, board, pot.
  const first = Math.floor(r() * 3);
  const row = Array.from({ length: cooks }, (_, i) => {
    const x = step * (i + 0.42);
    // The last cook faces the other way, unless alone, and the work goes to the left to stay in
    // the picture. With 4 cooks at width 1200 the last stands at 1026 and the work at 924 instead
    // of 1128.
    const turned = i > 0 && i === cooks - 1;
    // Figure and apron get the same x, foot and size so that they fit; change them together.
    return (
      sitter(stage, r, x, y + 14, 330, i === host ? HOST : undefined, turned) +
      apron(x, y + 14, 330, ink(i === host ? '#fff3e4' : place.accent)) +
      put(x + (turned ? -0.34 : 0.34) * step, y, 1, [board, pot, dough][(i + first) % 3])
    );
  });
  // The tiles are thick dashed strokes: dashes of 49 and gaps of 3 repeat every 52, and odd rows
  // start 26 further in, which gives a half-tile bond. The counter is painted after the cooks and
  // hides what is below y, including their lower ends at y + 14.
  return (
    box(0, 0, width, height, ink(mix(wall, '#fff3e4', 0.5))) +
    line(
      Array.from({ length: 9 }, (_, i) => draw`M${(i % 2) * 26} ${height * 0.4 + i * 28}H${width}`).join(''),
      ink('#fffaf2'),
      25,
      '49 3',
      0.6,
    ) +
    view(stage, r, width * 0.5, height * 0.12, Math.min(280, width * 0.4), height * 0.3) +
    shelf(stage, r, width * 0.04, height * 0.38, width * 0.38, 'jars') +
    line(draw`M0 ${rail}H${width}`, ink('#5b3a4f'), 7) +
    pans.join('') +
    row.join('') +
    box(0, y, width, 22, ink('#fff0dc')) +
    box(0, y + 22, width, height, ink(mix(place.roof, '#5b2f45', 0.4))) +
    columns(width / 2, height, width, height - y - 30, Math.round(width / 200), '#2b1838', 0.012) +
    flowers(stage, r, width * 0.97, y, 66)
  );
};

const bowls = (stage: Stage, r: Random) => {
  // The rows are fixed as constants so that each stays a tuple of two numbers and two strings; as
  // plain arrays the shares could not be multiplied by type.
  const { width, height, ink } = stage;
  return (
    [
      [0.1, 0.2, '#fff6e0', '#3f7f8f'],
      [0.88, 0.18, '#d8392f', '#fff0dc'],
      [0.76, 0.88, '#7fae5a', '#d9785f'],
      [0.12, 0.84, '#f2b84b', '#7b4a63'],
      [0.56, 0.08, '#8a5138', '#f2b84b'],
    ] as const
  )
    .map(([bx, by, filling, glaze], i) => {
      const size = i % 2 ? 62 : 82;
      // Half the side of the square the crumbs fall in, small enough that its corners stay on the
      // filling: for size 82 a corner is about 49 from the middle and the filling reaches 65.6.
      const half = size * 0.42;
      return (
        dot(width * bx + 5, height * by + 9, size, '#2b1838', 0.15) +
        dot(width * bx, height * by, size, ink(glaze)) +
        dot(width * bx, height * by, size * 0.8, ink(filling)) +
        strewn(r, width * bx - half, height * by - half, half * 2, half * 2, 12, ink(mix(filling, '#fff6e6', 0.5)), 9, 0.8)
      );
    })
    .join('');
};

/** Dough, a rolling pin and two pairs of hands. */
const onTheWorktop: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const x = width * 0.46;
  const y = height * 0.52;
  // The rolling pin is drawn level inside a group that turns it by -28 degrees, shadow included.
  // Its handles then end near x + 192, y - 76 and x - 132, y + 96, which is where the two hands
  // are set. Turn or move the pin and the hands need new places.
  return (
    box(0, 0, width, height, ink(r.pick(['#c98f6f', '#8fb0b4', '#d9b894', '#7f9a8f']))) +
    strewn(r, 0, 0, width, height, Math.round(width / 12), ink('#fff9ee'), 5, 0.6) +
    oval(x, y, 230, 180, ink('#fff9ee'), 0.4) +
    oval(x + 6, y + 10, 180, 132, '#2b1838', 0.12) +
    oval(x, y, 180, 132, ink('#f6dcae')) +
    oval(x - 14, y - 12, 150, 104, ink('#fbe9c8')) +
    draw`<g transform="translate(${x + 30} ${y + 10})rotate(-28)">${box(-124, -16, 248, 44, '#2b1838', 20, 0.14)}${line('M-184 0H184', ink('#a8684a'), 19)}${box(-126, -25, 252, 50, ink('#d9a26c'), 18)}${box(-110, -17, 220, 9, '#ffffff', 4, 0.25)}</g>` +
    bowls(stage, r) +
    hand(stage, x + 186, y - 78, -22, HOST, '#d9a07c') +
    hand(stage, x - 126, y + 92, 152, '#f2b84b', '#8a5741')
  );
};

/** Vegetables in thirty seconds, and what becomes of them. */
const choppingBoard: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const { dishes } = CUISINES[place.food];
  const x = width * 0.42;
  const y = height * 0.54;
  // The leaves scale mostly with size, while the shadow keeps a fixed offset of 3 and 6.
  const tomato = (at: number, up: number, size: number) =>
    dot(at + 3, up + 6, size, '#2b1838', 0.14) +
    dot(at, up, size, ink('#d8392f')) +
    dot(at - size * 0.3, up - size * 0.3, size * 0.24, '#ffffff', 0.5) +
    path(
      draw`M${at} ${up - 4}l${-size * 0.5} -6l${size * 0.34} 12l-6 ${size * 0.5}l12 ${-size * 0.34}l${size * 0.5} 8l${-size * 0.36} -14l6 ${-size * 0.4}Z`,
      ink('#5f8a45'),
    );
  // The rings use a plain template instead of draw, so the centre is rounded here by hand.
  const onion = (at: number, up: number) =>
    dot(at, up, 40, ink('#f3e3ee')) +
    [31, 22, 13]
      .map(
        (radius) =>
          `<circle cx="${Math.round(at)}" cy="${Math.round(up)}" r="${radius}" fill="none" stroke="${ink('#b8629a')}" stroke-width="3" opacity=".6"/>`,
      )
      .join('');
  // Lies level with the tip to the right and the handle to the left. The later turn by 158 degrees
  // points the tip down to the left and brings the handle under the hand at x + 250.
  const knife =
    path('M-130 -14H60Q96 -12 104 14H-130Z', ink('#dfe6ec')) +
    path('M-130 6H102L104 14H-130Z', '#ffffff', 0.7) +
    box(-232, -16, 106, 30, ink('#4b3a4f'), 12);
  // Nine leaves fan out from one point in steps of 24 degrees, from -100 to 92.
  const herbs = Array.from(
    { length: 9 },
    (_, i) =>
      `<path transform="rotate(${i * 24 - 100})" d="M0 0Q30 -20 74 0Q30 20 0 0Z" fill="${ink(i % 2 ? '#5f9a4f' : '#4a8447')}"/>`,
  ).join('');
  // The carrots are the same path strung twice with the same spacing of 24, so each small pale
  // bead falls in the middle of a large one. The two dishes are picked separately and may be the
  // same.
  return (
    tabletop(stage, r) +
    draw`<g transform="translate(${x} ${y})rotate(-6)">${box(-262, -158, 540, 332, '#2b1838', 26, 0.15)}${box(-270, -170, 540, 330, ink('#cf9a66'), 26)}${line('M-240 -110H240M-250 -40H250M-250 40H250M-240 110H240', ink('#b87f4f'), 3, '', 0.6)}${dot(232, -132, 14, ink('#8a5a45'))}</g>` +
    beads(draw`M${x - 190} ${y + 84}h190M${x - 170} ${y + 108}h170`, ink('#f28a3a'), 30, 24) +
    beads(draw`M${x - 190} ${y + 84}h190M${x - 170} ${y + 108}h170`, ink('#ffc08a'), 12, 24) +
    tomato(x - 190, y - 86, 46) +
    tomato(x - 112, y - 112, 38) +
    onion(x + 10, y - 92) +
    onion(x + 88, y - 62) +
    put(x + 190, y + 96, 1, herbs) +
    draw`<g transform="translate(${x + 80} ${y + 30})rotate(158)">${knife}</g>` +
    dish(stage, r, r.pick(dishes), width * 0.9, height * 0.22, 130) +
    dish(stage, r, r.pick(dishes), width * 0.05, height * 0.1, 100) +
    hand(stage, x + 250, y - 26, -20, HOST, '#c98a66') +
    hand(stage, x - 60, y + 170, 112, '#3f7f8f', '#f0c0a0')
  );
};

export const kitchen: readonly Scene[] = [cookingClass, onTheWorktop, choppingBoard];
