/*
 * Builds bridges as strings of SVG: a caller picks an entry, hands it a Coat of colours, and gets
 * back the pieces joined end to end. The order of joining is the order of painting, so a later
 * piece covers an earlier one. The ground is y 0 and heights are negative, with x running both
 * ways from the middle. Nothing is kept between calls. Two entries share one drawing and differ in
 * the colours they pass.
 */
import { arches, block, panes, spike, columns, type Coat } from './masonry';
import { beads, box, dot, draw, line, path } from './pen';

/** Bridges that everybody knows, and a few that only look like it. */
export const BRIDGES = {
  // A quadratic curve with its ends on the ground rises half as far as its control point, so the
  // outer edge tops out at -27 and the inner at -17: the arch is 10 thick there.
  eastBridge: (c: Coat) =>
    path('M-118 0Q0 -54 118 0H86Q0 -34 -86 0Z', c.accent) +
    columns(0, -30, 120, 34, 8, c.ridge, 0.26) +
    path('M-80 -60Q-66 -62 -52 -80H52Q66 -62 80 -60L72 -54H-72Z', c.roof) +
    path('M-34 -80Q-28 -82 -22 -96H22Q28 -82 34 -80Z', c.ridge) +
    beads('M-58 -48H60', c.gold, 6, 23),
  harbourArch: (c: Coat) =>
    path('M-230 -50Q0 -196 230 -50L222 -48Q0 -162 -222 -48Z', c.ridge) +
    line(
      'M-190 -62V-42M-150 -90V-42M-110 -108V-42M-70 -122V-42M-30 -130V-42M10 -130V-42M50 -126V-42M90 -116V-42M130 -98V-42M170 -76V-42',
      c.ridge,
      2.6,
    ) +
    box(-270, -48, 540, 8, c.roof) +
    [-232, 232].map((x) => block(c, x, 0, 30, 78, c.pale)).join(''),
  // The upright struts end at -92 inside the deck, which spans -98 to -90 and is painted after
  // them, so their ends stay hidden.
  ironArch: (c: Coat) =>
    path('M-170 0Q0 -176 170 0L158 0Q0 -138 -158 0Z', c.ridge) +
    line(
      'M-140 -34V-92M-105 -58V-92M-70 -76V-92M-35 -86V-92M35 -86V-92M70 -76V-92M105 -58V-92M140 -34V-92M-90 -60L-70 -44M-30 -78L-10 -72M30 -78L10 -72M90 -60L70 -44',
      c.ridge,
      3,
    ) +
    box(-230, -98, 460, 8, c.roof) +
    box(-150, -20, 300, 5, c.roof) +
    [-200, 200].map((x) => block(c, x, 0, 20, 92, c.pale)).join('') +
    line('M-226 -103H226', c.ridge, 5, '1.5 7'),
  hangingBridge: (c: Coat) => suspended(c, c.roof, c.ridge),
  // With the same red passed twice, deck and towers lose the two tones that the other bridge has.
  redBridge: (c: Coat) => suspended(c, c.red, c.red),
  towerBridge: (c: Coat) =>
    box(-200, -36, 400, 8, c.accent) +
    line('M-196 -34Q-120 -38 -60 -112M196 -34Q120 -38 60 -112', c.accent, 6) +
    line('M-150 -38V-48M-120 -38V-64M-92 -38V-84M150 -38V-48M120 -38V-64M92 -38V-84', c.accent, 2) +
    box(-50, -110, 100, 7, c.accent) +
    box(-50, -96, 100, 4, c.accent) +
    [-60, 60]
      .map(
        (x) =>
          block(c, x, 0, 44, 30) +
          block(c, x, -28, 34, 96, c.pale) +
          arches(x, -32, 22, 34, 1, c.pane, 0.8) +
          panes(x, -72, 26, 44, 2, 3, c.pane, 0.4) +
          spike(c, x, -124, 26, 34) +
          [-15, 15].map((side) => spike(c, x + side, -122, 8, 24)).join(''),
      )
      .join(''),
  stoneTowerBridge: (c: Coat) =>
    block(c, 0, 0, 40, 116) +
    arches(0, 0, 26, 40, 1, c.pane, 0.9) +
    panes(0, -56, 26, 44, 2, 2, c.pane, 0.3) +
    path('M-24 -116L-10 -158H10L24 -116Z', c.roof) +
    path('M6 -116L4 -158H10L24 -116Z', c.ridge) +
    [-19, 19].map((x) => spike(c, x, -114, 9, 30)).join('') +
    spike(c, -6, -158, 6, 16) +
    spike(c, 6, -158, 6, 16),
  // Each opening is half an ellipse whose radius is half its span (76 and 38, 84 and 42). House
  // heights come from the index, 24, 31, 26, 33 and so on, so the row looks uneven yet is the same
  // on each call.
  houseBridge: (c: Coat) =>
    path('M-170 0V-38H170V0H150A38 30 0 0 0 74 0H42A42 32 0 0 0 -42 0H-74A38 30 0 0 0 -150 0Z', c.wall) +
    [-148, -118, -90, -62, 62, 90, 118, 148]
      .map(
        (x, i) =>
          block(c, x, -36, 30, 24 + ((i * 7) % 12), i % 3 === 0 ? c.gold : i % 3 === 1 ? c.red : c.pale) +
          panes(x, -38, 24, 18, 1, 2, c.pane, 0.36),
      )
      .join('') +
    arches(0, -38, 70, 26, 3, c.pane) +
    box(-164, -72, 328, 8, c.roof) +
    panes(0, -74, 320, 13, 1, 26, c.pane, 0.3),
  harp: (c: Coat) =>
    box(-160, -24, 320, 7, c.pale) +
    path('M-40 0Q-30 -80 74 -150Q-6 -76 -26 0Z', c.white) +
    line(
      'M70 -146L150 -22M58 -138L128 -22M46 -128L106 -22M34 -118L84 -22M22 -106L62 -22M10 -92L42 -22M0 -78L22 -22',
      c.pale,
      1.2,
    ),
  dock: (c: Coat) =>
    path('M-140 0Q0 -54 140 0H124Q0 -36 -124 0Z', c.white) +
    line('M-134 -14Q0 -68 134 -14', c.white, 3) +
    line('M-110 -24V-12M-80 -33V-22M-50 -39V-28M-20 -42V-30M10 -42V-30M40 -40V-29M70 -35V-24M100 -27V-15', c.white, 2) +
    [-60, 0, 60].map((x) => path(draw`M${x} -38v-14h8v14M${x - 2} -52h12`, c.pane) + dot(x + 4, -58, 4, c.gold)).join(''),
};

function suspended(c: Coat, steel: string, dark: string) {
  // Thirteen hangers stand 16 apart from -96 to 96. Their length is 6 plus a square term: 6 in the
  // middle, 29 at i = 3, 98 at both ends.
  const hangers = Array.from({ length: 13 }, (_, i) => draw`M${-96 + i * 16} -42V${-42 - 6 - ((i - 6) / 6) ** 2 * 92}`).join('');
  // Cables and hangers go first, so the deck and the tower legs cover where they end.
  return (
    line('M-290 -46Q-180 -56 -110 -158Q0 -30 110 -158Q180 -56 290 -46', steel, 4) +
    line(hangers, steel, 1.2) +
    line('M-140 -42V-118M-170 -42V-84M-200 -42V-66M140 -42V-118M170 -42V-84M200 -42V-66', steel, 1.2) +
    box(-300, -46, 600, 7, dark) +
    [-110, 110]
      .map(
        (x) =>
          box(x - 10, -164, 6, 164, steel) +
          box(x + 4, -164, 6, 164, dark) +
          [-156, -122, -88, -30].map((y) => box(x - 8, y, 16, 7, steel)).join('') +
          block(c, x, 0, 38, 12),
      )
      .join('')
  );
}
