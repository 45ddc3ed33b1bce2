/*
 * Builds three coffee scenes as SVG strings: a table seen from above, a window seat and an
 * espresso bar. Small things are drawn around their own origin at a fixed size and then placed and
 * scaled, while the large shapes are measured straight from the stage. Two of the scenes draw
 * their interior with the stage that underLamp returns; the bar also keeps the one it was given
 * for the view through its window. Whatever is joined later lies on top.
 */
import { pavement, view } from '../backdrop';
import { apron, shelf, tabletop } from '../furniture';
import { terrace } from '../houses';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, oval, path, put, strewn } from '../pen';
import { hand, HOST, passer, sitter } from '../people';
import { spray } from '../plants';
import { underLamp, type Scene, type Stage } from '../stage';
import { sky } from '../weather';

/**
 * Everything inside put is in units where the glaze has radius 62, and size / 60 scales it. The
 * shadow stays outside, so its shift of 8 and 12 is not scaled; its radius of size * 1.5 equals
 * the saucer's 90 after scaling.
 */
const cup = (stage: Stage, x: number, y: number, size: number, glaze: string) => {
  const { ink } = stage;
  // One leaf outline serves three times, at full size, 0.62 and 0.42, in cream, coffee and cream
  // again, which gives the nested pattern in the milk.
  const rosetta = 'M0 40Q-30 22 -30 2Q-30 -12 -16 -12Q-4 -12 0 0Q4 -12 16 -12Q30 -12 30 2Q30 22 0 40Z';
  return (
    dot(x + 8, y + 12, size * 1.5, '#2b1838', 0.14) +
    put(
      x,
      y,
      size / 60,
      dot(0, 0, 90, ink('#fffaf2')) +
        dot(0, 0, 70, ink('#efe2d4')) +
        line('M52 -14Q92 -34 98 -10T58 18', ink(glaze), 12) +
        dot(0, 0, 62, ink(glaze)) +
        dot(0, 0, 53, ink('#8a5138')) +
        dot(0, 0, 50, ink('#b87648')) +
        path(rosetta, ink('#fff0d8')) +
        `<g transform="translate(0 -2)scale(.62)">${path(rosetta, ink('#b87648'))}</g><g transform="translate(0 -2)scale(.42)">${path(rosetta, ink('#fff0d8'))}</g>`,
    )
  );
};

/** A morning: coffee, something sweet, a map with a route drawn on it. */
const coffeeFromAbove: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  // Common measure for the things on the table, so they shrink on narrow stages as well as low
  // ones: 1200 by 800 gives 800, but 600 by 800 gives 420.
  const u = Math.min(height, width * 0.7);
  // The map is centred on 0, 0 so that it can be turned about its middle. The dashed route runs
  // from the dot at -130, -30 to the tip of the pin near 120, -58, and the folds at -57 and 57
  // divide the sheet into three nearly equal parts.
  const map =
    box(-170, -120, 340, 240, ink('#fff6e6'), 4) +
    path('M-170 30Q-80 0 -40 60T80 70T170 20V120H-170Z', ink('#a9d3e0')) +
    line('M-140 -100L-60 20M-90 -120L60 60M-170 -40L120 -100M20 -120L130 40M-20 -60L170 -20', ink('#ead9c0'), 7) +
    box(40, -96, 60, 40, ink('#b9d6a8'), 4) +
    line('M-130 -30Q-70 -70 -20 -30T60 -10T120 -60', ink(HOST), 5, '10 8') +
    dot(-130, -30, 8, ink(HOST)) +
    path('M120 -58q-16 -20 -16 -32a16 16 0 0 1 32 0q0 12 -16 32Z', ink(HOST)) +
    line('M-57 -120V120M57 -120V120', '#2b1838', 2, '', 0.1);
  const croissant =
    path('M-70 24Q-76 -8 -46 -30Q0 -58 46 -30Q76 -8 70 24Q54 30 44 8Q20 -14 0 -12T-44 8Q-54 30 -70 24Z', ink('#e0a258')) +
    line('M-52 -22L-40 4M-26 -38L-20 -10M0 -42V-12M26 -38L20 -10M52 -22L40 4', ink('#b8743a'), 5);
  // The map's shadow is the same rectangle with the same turn and scale, moved by 6 and 9 before
  // the turn. That keeps the shadow falling down and to the right whatever the angle.
  return (
    tabletop(stage, r) +
    draw`<g transform="translate(${width * 0.66 + 6} ${height * 0.36 + 9})rotate(-9)scale(${u / 520})">${box(-170, -120, 340, 240, '#2b1838', 4, 0.14)}</g><g transform="translate(${width * 0.66} ${height * 0.36})rotate(-9)scale(${u / 520})">${map}</g>` +
    cup(stage, width * 0.3, height * 0.4, u * 0.15, place.accent) +
    cup(stage, width * 0.84, height * 0.82, u * 0.12, '#d8492f') +
    dot(width * 0.52 + 5, height * 0.82 + 8, u * 0.17, '#2b1838', 0.14) +
    put(width * 0.52, height * 0.82, u / 600, dot(0, 0, 102, ink('#fffaf2')) + dot(0, 0, 78, ink('#f0e3d6')) + croissant) +
    strewn(r, width * 0.42, height * 0.7, width * 0.2, height * 0.24, 9, ink('#e0a258'), 5) +
    put(
      width * 0.1,
      height * 0.84,
      u / 520,
      dot(4, 7, 58, '#2b1838', 0.14) +
        dot(0, 0, 56, ink('#3f7f8f')) +
        dot(0, 0, 46, ink('#35503f')) +
        beads('M-24 -18H30M-30 6H32M-18 28H26', ink('#f58ca0'), 22, 21) +
        beads('M-24 -18H30M-30 6H32M-18 28H26', ink('#fff3e4'), 7, 21),
    ) +
    hand(stage, width * 0.86, height * 0.46, 14, '#f2b84b', '#b87a56')
  );
};

/** A seat at the window, the street outside. */
const windowSeat: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const c = stage.coat(0);
  const sill = height * 0.74;
  // About one window per 560 of width, and at least one: 1200 gives two windows of 600 each, while
  // 250 would round to none without the minimum.
  const count = Math.max(1, Math.round(width / 560));
  const w = width / count;
  // Outlines of the arched windows, each from 0.08 to 0.92 of its share of the width. They are
  // used twice, as openings in the wall and as the line of the frames, so both edges coincide.
  const holes = Array.from(
    { length: count },
    (_, i) =>
      draw`M${w * (i + 0.08)} ${sill}V${height * 0.2}Q${w * (i + 0.08)} ${height * 0.06} ${w * (i + 0.2)} ${height * 0.06}H${w * (i + 0.8)}Q${w * (i + 0.92)} ${height * 0.06} ${w * (i + 0.92)} ${height * 0.2}V${sill}Z`,
  );
  const frames =
    holes.join('') +
    Array.from(
      { length: count },
      (_, i) => draw`M${w * (i + 0.5)} ${height * 0.06}V${sill}M${w * (i + 0.08)} ${height * 0.26}H${w * (i + 0.92)}`,
    ).join('');
  // Only the left sitter at the first window is the HOST. The seats are made here, before the
  // street, so their random draws come first although they are painted near the end.
  const seats = Array.from({ length: count }, (_, i) => {
    const x = w * (i + 0.5);
    const glass = put(
      x - 26,
      sill + 22,
      1,
      path('M-15 -30H15L10 0H-10Z', ink('#fffaf2')) +
        line('M14 -24q14 4 -2 14', ink('#fffaf2'), 4) +
        line('M-5 -38q-6 -8 0 -16t0 -14M7 -38q-6 -8 0 -16', '#ffffff', 3, '', 0.6),
    );
    return (
      sitter(stage, r, x - w * 0.2, sill + 50, 250, i ? undefined : HOST, false) +
      sitter(stage, r, x + w * 0.22, sill + 50, 245, undefined, true) +
      box(x - w * 0.27, sill + 22, w * 0.54, 14, ink('#b87a52'), 7) +
      line(draw`M${x} ${sill + 36}V${height}`, ink('#5b3a4f'), 12) +
      glass +
      oval(x + 34, sill + 18, 32, 7, ink('#fffaf2')) +
      path(draw`M${x + 16} ${sill + 15}q18 -26 38 0Z`, ink('#d99a5b'))
    );
  });
  // Two lamps to a window, at a quarter and three quarters of its share: with shares of 600 they
  // hang at 150, 450, 750 and so on.
  const lampsAbove = Array.from({ length: count * 2 }, (_, i) => {
    const x = (w * (i + 0.5)) / 2;
    return (
      line(draw`M${x} 0V${height * 0.12}`, c.dusk, 3) +
      dot(x, height * 0.17, 40, '#ffe7ae', 0.22) +
      path(draw`M${x - 24} ${height * 0.17}q4 -30 24 -30t24 30Z`, ink('#f2b84b'))
    );
  });
  // The street is painted over the full width, then covered by the wall. The even-odd rule leaves
  // the wall empty where a window outline lies inside the outer rectangle, so the street shows
  // there; frames, lamps and people must follow the wall or it would hide them.
  return (
    sky(stage, height * 0.5) +
    landmark(stage, place.landmarks[0], width * 0.5, height * 0.6, 1.3, 0.3) +
    terrace(stage, r, 0, width, height * 0.66, 230, 0.1) +
    box(0, height * 0.655, width, 100, pavement(stage)) +
    passer(stage, r, width * 0.46, height * 0.72, 82) +
    passer(stage, r, width * 0.56, height * 0.725, 84) +
    `<path fill-rule="evenodd" d="${draw`M0 0H${width}V${height}H0Z`}${holes.join('')}" fill="${ink(r.pick(['#8a4a63', '#2f6f76', '#a8604f']))}"/>` +
    line(frames, ink('#fff0dc'), 9) +
    box(0, sill, width, 10, ink('#fff0dc')) +
    box(0, height * 0.93, width, height, ink('#6b3f55')) +
    lampsAbove.join('') +
    seats.join('') +
    spray(stage, r, -6, height * 0.1, 200, 40)
  );
};

/** The counter at eight in the morning: no table, no hurry either. */
const espressoBar: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const y = height * 0.68;
  const x = width * 0.5;
  const c = stage.coat(0);
  // The base of the machine lies at 0 and everything rises from it into negative y, so placing it
  // at the counter's height makes it stand there. The three brewing groups share one drawing,
  // repeated at -78, 0 and 78.
  const machine =
    box(-150, -146, 300, 146, ink('#d8492f'), 14) +
    box(-138, -134, 276, 40, ink('#fff3e4'), 8) +
    dot(-104, -114, 12, ink('#5b4468')) +
    dot(-72, -114, 12, ink('#5b4468')) +
    box(-130, -84, 260, 70, ink('#8f2f3a'), 6) +
    [-78, 0, 78]
      .map(
        (at) =>
          box(at - 17, -84, 34, 17, ink('#cfd3dc'), 4) +
          line(draw`M${at} -64h-34`, ink('#3b2b3f'), 9) +
          path(draw`M${at - 15} -44h30l-4 28h-22Z`, c.white),
      )
      .join('') +
    beads('M-120 -156H124', c.white, 25, 27) +
    line('M-44 -176q-10 -16 0 -30t0 -26M30 -176q-10 -16 0 -30t0 -26', '#ffffff', 6, '', 0.5);
  // A glass case resting on the counter line y, with pastries on two levels and a shelf between
  // them. It is added only above a width of 700.
  const sweets = (at: number) =>
    box(at - 90, y - 74, 180, 74, '#ffffff', 6, 0.34) +
    beads(draw`M${at - 66} ${y - 15}h140`, ink('#d99a5b'), 28, 33) +
    beads(draw`M${at - 66} ${y - 51}h140`, ink('#f58ca0'), 24, 33) +
    line(draw`M${at - 88} ${y - 37}h176`, c.white, 4);
  // Depth comes from the order: the host behind the bar and the machine go before the counter,
  // which hides whatever of them falls below y. The guests come after it, with their feet below
  // the bottom edge, so they are seen in front and cut off by the picture.
  return (
    box(0, 0, width, height, ink(mix(place.accent, '#fff3e4', r.between(0.3, 0.66)))) +
    line(
      [1, 2, 3, 4, 5, 6].map((i) => draw`M${(i % 2) * 26} ${height * 0.36 + i * 27}H${width}`).join(''),
      ink('#fffaf2'),
      24,
      '49 3',
      0.4,
    ) +
    view(outside, r, width * 0.04, height * 0.1, Math.min(width * 0.32, 320), height * 0.4) +
    shelf(stage, r, width * 0.5, height * 0.2, width * 0.46, 'jars') +
    shelf(stage, r, width * 0.5, height * 0.37, width * 0.46, 'jars') +
    sitter(stage, r, width * 0.78, y + 10, 300, HOST, true) +
    apron(width * 0.78, y + 10, 300, ink('#fff3e4')) +
    put(x, y, 0.92, machine) +
    (width > 700 ? sweets(width * 0.16) : '') +
    box(0, y, width, 20, c.white) +
    box(0, y + 20, width, height, ink(mix(place.roof, '#5b2f45', 0.4))) +
    line(draw`M0 ${y + 20 + (height - y) * 0.4}H${width}`, '#ffffff', (height - y) * 0.5, '3 34', 0.12) +
    sitter(stage, r, width * 0.26, height + 30, 390, undefined, false) +
    sitter(stage, r, width * 0.5, height + 60, 380, undefined, true) +
    put(
      width * 0.66,
      y + 2,
      1,
      path('M-19 -32H19L14 0H-14Z', c.white) + line('M17 -25q18 4 -2 16', c.white, 5) + oval(0, 0, 34, 5, c.white),
    )
  );
};

export const coffee: readonly Scene[] = [coffeeFromAbove, espressoBar, windowSeat];
