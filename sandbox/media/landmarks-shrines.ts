/*
 * Draws temples, churches and other shrines as SVG strings from a Coat of colours. Parts are
 * joined in painting order, back to front, with ground at y 0 and up negative. Towers are stacks:
 * a part often starts 1 or 2 units inside the one below, so that no seam shows, and changing one
 * height means moving the parts above it. Tiered roofs are worked out from an index, and two
 * drawings, the greek temple and the spire, are reused at a smaller scale.
 */
import { arches, block, columns, dome, panes, pole, spike, type Coat } from './masonry';
import { beads, box, dot, draw, line, path, put } from './pen';

/** A roof of the East: hips that sweep up at their ends. */
const eaves = (x: number, y: number, w: number, h: number, roof: string, ridge: string) =>
  path(
    draw`M${x - w / 2 - 8} ${y - 5}Q${x - w * 0.36} ${y - 2} ${x - w * 0.24} ${y - h}H${x + w * 0.24}Q${x + w * 0.36} ${y - 2} ${x + w / 2 + 8} ${y - 5}L${x + w / 2} ${y + 3}H${x - w / 2}Z`,
    roof,
  ) + box(x - w / 2, y, w, 3, ridge);

/** A nave of many steep roofs, one before the other, with tips of gold. */
const thaiRoof = (c: Coat, w: number, y: number) =>
  [1, 0.78, 0.56].map((share, i) => {
    // For w 210 the halves are 105, 81.9 and 58.8, so the later roofs are narrower and leave the
    // edges of the earlier ones in view.
    const half = (w / 2) * share;
    // Each roof also starts 13 higher. From -50 the bases are -50, -63, -76 and the last peak, 62
    // above its base, is at -138, where thai sets its finial.
    const base = y - i * 13;
    // The gold edge starts 4 further out and 5 higher than the fill. The map gives an array, so a
    // caller has to join it.
    return (
      path(
        draw`M${-half} ${base}Q${-half * 0.5} ${base - 20} 0 ${base - 62}Q${half * 0.5} ${base - 20} ${half} ${base}Z`,
        i % 2 ? c.leaf : c.roof,
      ) +
      line(
        draw`M${-half - 4} ${base - 5}Q${-half * 0.5} ${base - 20} 0 ${base - 64}Q${half * 0.5} ${base - 20} ${half + 4} ${base - 5}`,
        c.gold,
        3,
      )
    );
  });

/** Houses of every faith, wide enough to stand alone in a picture. */
export const SHRINES = {
  greek: (c: Coat) =>
    box(-100, -8, 200, 8, c.shade) +
    box(-94, -14, 188, 7, c.pale) +
    box(-86, -72, 172, 58, c.shade) +
    columns(0, -14, 182, 58, 8, c.pale, 0.42) +
    box(-92, -82, 184, 11, c.pale) +
    line('M-88 -75H88', c.shade, 4, '4 8') +
    path('M-98 -82L0 -114L98 -82Z', c.pale) +
    path('M-72 -85L0 -107L72 -85Z', c.shade),
  // SHRINES is read when the entry is called, after the object exists, so naming it here works. At
  // 0.94 the temple's 100 to each side becomes 94, from -100 to 88, which fits the hilltop of -128
  // to 126.
  acropolis: (c: Coat) =>
    path('M-210 0L-176 -48L-150 -56L-128 -88H126L150 -62L184 -44L214 0Z', c.wall) +
    path('M20 0L40 -88H126L150 -62L184 -44L214 0Z', c.shade) +
    line('M-140 -60L-100 -64M-150 -26L-96 -34M60 -40L120 -30', c.shade, 3) +
    put(-6, -86, 0.94, SHRINES.greek(c)) +
    beads('M-180 -6H190', c.leaf, 22, 27),
  // i % 3 is zero at both ends of the row, so the outer minarets are 128 high and the inner 150.
  // Balcony and spire repeat the test and must agree.
  mosque: (c: Coat) =>
    [-112, -78, 78, 112]
      .map(
        (x, i) =>
          block(c, x, 0, 9, i % 3 ? 150 : 128, c.pale) +
          box(x - 7, i % 3 ? -112 : -94, 14, 4, c.wall) +
          spike(c, x, i % 3 ? -150 : -128, 11, 34),
      )
      .join('') +
    block(c, 0, 0, 176, 42) +
    arches(0, -4, 168, 24, 11, c.pane) +
    dome(c, -58, -42, 54, 28) +
    dome(c, 58, -42, 54, 28) +
    block(c, 0, -40, 104, 20) +
    dome(c, -26, -58, 60, 28) +
    dome(c, 26, -58, 60, 28) +
    block(c, 0, -66, 76, 12, c.pale) +
    arches(0, -66, 70, 10, 9, c.pane) +
    dome(c, 0, -78, 80, 44) +
    pole(0, -120, 16, c.gold),
  pagoda: (c: Coat) =>
    [0, 1, 2, 3, 4]
      .map((i) => {
        const w = 74 - i * 8;
        // A storey rises 34: its wall takes 24, and its roof starts at 22 and peaks at 37, so the
        // next storey, painted later, hides the top 3.
        const y = -i * 34;
        return (
          block(c, 0, y, w, 24) +
          panes(0, y - 2, w - 6, 18, 1, 5, c.pale, 0.5, 0.7) +
          eaves(0, y - 22, w + 40, 15, c.roof, c.ridge)
        );
      })
      .join('') +
    pole(0, -172, 46, c.gold, 3) +
    beads('M0 -180V-206', c.gold, 7, 6),
  eightPagoda: (c: Coat) =>
    [0, 1, 2, 3, 4, 5]
      .map(
        (i) =>
          block(c, 0, -i * 27, 50 - i * 5, 22) +
          arches(0, -i * 27 - 3, 34 - i * 4, 14, 2, c.pane) +
          eaves(0, -i * 27 - 20, 66 - i * 6, 9, c.roof, c.ridge),
      )
      .join('') + spike(c, 0, -166, 10, 26, c.gold),
  gate: (c: Coat) =>
    block(c, 0, 0, 190, 58, c.pale) +
    arches(0, 0, 120, 40, 3, c.pane, 0.6) +
    columns(0, -58, 170, 24, 9, c.accent, 0.3) +
    eaves(0, -80, 204, 24, c.roof, c.ridge) +
    block(c, 0, -103, 112, 14, c.accent) +
    eaves(0, -116, 146, 26, c.roof, c.ridge) +
    beads('M-98 -72H100', c.leaf, 5, 11),
  torii: (c: Coat) =>
    line('M-42 0L-38 -104M42 0L38 -104', c.red, 11) +
    box(-52, -86, 104, 8, c.red) +
    path('M-72 -122Q0 -108 72 -122L66 -104H-66Z', c.red) +
    path('M-74 -127Q0 -113 74 -127L72 -120Q0 -108 -72 -120Z', c.pane) +
    box(-5, -106, 10, 18, c.pane),
  // The side spires are the whole spire at 0.46 and come first, so the tall one stands in front.
  prang: (c: Coat) => [-74, 74].map((x) => put(x, 0, 0.46, spire(c))).join('') + spire(c),
  thai: (c: Coat) =>
    box(-96, -10, 192, 10, c.shade) +
    box(-82, -52, 164, 42, c.pale) +
    columns(0, -10, 164, 42, 6, c.wall, 0.24) +
    arches(0, -10, 56, 30, 3, c.pane, 0.5) +
    thaiRoof(c, 210, -50).join('') +
    line('M0 -138Q6 -150 0 -160', c.gold, 3),
  chedi: (c: Coat) =>
    block(c, 0, 0, 116, 16, c.pale) +
    block(c, 0, -16, 88, 16, c.gold) +
    block(c, 0, -32, 66, 14, c.gold) +
    dome(c, 0, -46, 56, 58, c.gold) +
    block(c, 0, -102, 22, 8, c.gold) +
    spike(c, 0, -110, 17, 72, c.gold) +
    line('M-6 -120H6M-5 -130H5M-4 -140H4', c.shade, 2) +
    [-50, 50].map((x) => pole(x, -16, 52, c.accent) + path(draw`M${x - 11} -66Q${x} -80 ${x + 11} -66Z`, c.gold)).join(''),
  // Terraces are 18 high but rise by 17, so neighbours overlap by 1. Half widths are 125, 104, 83,
  // 62, 41; a small bell at x 88 belongs to row 1, whose ledge lies between 83 and 104.
  bells: (c: Coat) =>
    [0, 1, 2, 3, 4]
      .map((i) => block(c, 0, -i * 17, 250 - i * 42, 18) + box(-127 + i * 21, -i * 17 - 19, 254 - i * 42, 4, c.pale))
      .join('') +
    arches(0, -2, 236, 12, 18, c.pane) +
    [
      [-88, 1],
      [-62, 2],
      [-36, 3],
      [36, 3],
      [62, 2],
      [88, 1],
    ]
      .map(([x, row]) => dome(c, x, -row * 17 - 21, 20, 17, c.wall, 7))
      .join('') +
    dome(c, 0, -88, 58, 42, c.wall) +
    spike(c, 0, -126, 14, 36),
  // Mixed pairs make TypeScript type both fields as string or number, hence Number(x) and
  // String(colour). A flag line sags because its control point lies below the straight line: for
  // -112 it is at x -56, y -80, where the straight line would pass at -93.
  stupa: (c: Coat) =>
    block(c, 0, 0, 224, 14, c.pale) +
    block(c, 0, -14, 180, 12, c.pale) +
    dome(c, 0, -26, 150, 70, c.white) +
    path('M-64 -62Q0 -92 64 -62', c.gold, 0.5) +
    block(c, 0, -92, 36, 30, c.gold) +
    line('M-12 -109Q-7 -114 -3 -109M3 -109Q7 -114 12 -109', c.pane, 3) +
    line('M0 -106V-100', c.red, 2) +
    spike(c, 0, -122, 34, 52, c.gold) +
    path('M-15 -172Q0 -184 15 -172Z', c.gold) +
    [
      [-112, c.red],
      [-76, c.accent],
      [76, c.leaf],
      [112, c.gold],
    ]
      .map(([x, colour]) => line(draw`M0 -170Q${Number(x) * 0.5} -80 ${x} -16`, String(colour), 6, '9 7'))
      .join(''),
  // Seven roofs climb by 20 and lose 5 on each side, from 44 down to 14. One is 22 high, so it
  // reaches 2 into the next, and the last peaks at -180, above the pole's foot at -176.
  meru: (c: Coat) =>
    block(c, 0, 0, 72, 18, c.accent) +
    block(c, 0, -18, 44, 24) +
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) =>
        path(
          draw`M${-44 + i * 5} ${-38 - i * 20}Q${-14 + i} ${-46 - i * 20} 0 ${-60 - i * 20}Q${14 - i} ${-46 - i * 20} ${44 - i * 5} ${-38 - i * 20}Z`,
          i % 2 ? c.ridge : c.roof,
        ),
      )
      .join('') +
    pole(0, -176, 16, c.gold),
  // One half is drawn to the right of x 8 and mirrored by scale(-1 1), which leaves a gap of 16 in
  // the middle. Shapes inside the group must keep to positive x or the halves would overlap.
  splitGate: (c: Coat) =>
    [1, -1]
      .map(
        (side) =>
          `<g transform="scale(${side} 1)">${path('M8 0V-168L16 -150L22 -146V-124L32 -120V-96L44 -92V-62L56 -58V-26L70 -22V0Z', c.accent)}${path('M8 0V-168L14 -154V0Z', c.ridge)}${line('M20 -124H32M22 -96H44M24 -62H56M26 -26H70', c.pale, 3)}${path('M22 -146L27 -158L31 -122ZM44 -92L50 -106L53 -60ZM56 -58L64 -72L68 -24Z', c.accent)}</g>`,
      )
      .join('') + line('M-8 -4H8', c.pale, 4),
  cathedral: (c: Coat) =>
    block(c, 0, 0, 96, 84) +
    spike(c, 0, -84, 64, 34, c.wall) +
    dot(0, -78, 14, c.pale) +
    dot(0, -78, 10, c.accent) +
    line('M0 -88V-68M-10 -78H10', c.pale, 2) +
    arches(0, 0, 66, 34, 3, c.pane) +
    [-48, 48]
      .map(
        (x) =>
          block(c, x, 0, 34, 128) +
          arches(x, -84, 24, 34, 2, c.pane) +
          box(x - 19, -132, 38, 5, c.pale) +
          spike(c, x, -132, 34, 40) +
          pole(x, -170, 10, c.pale),
      )
      .join(''),
  // The centre row stands last to be painted in front. Its x of 0 is the one where x % 4 is zero,
  // so it gets the red ball; -58 % 4 is -2, which still counts as true.
  spires: (c: Coat) =>
    [
      [-58, 172],
      [-30, 214],
      [30, 208],
      [58, 166],
      [0, 240],
    ]
      .map(
        ([x, h]) =>
          path(
            draw`M${x - 13} 0V${-h * 0.5}Q${x - 11} ${-h * 0.84} ${x} ${-h}Q${x + 11} ${-h * 0.84} ${x + 13} ${-h * 0.5}V0Z`,
            c.wall,
          ) +
          path(draw`M${x + 4} 0V${-h * 0.94}Q${x + 11} ${-h * 0.84} ${x + 13} ${-h * 0.5}V0Z`, c.shade) +
          line(draw`M${x - 5} ${-h * 0.32}V${-h * 0.82}M${x + 5} ${-h * 0.32}V${-h * 0.8}`, c.pane, 3.6, '6 5') +
          dot(x, -h - 3, 5, x % 4 ? c.gold : c.red),
      )
      .join('') +
    path('M-78 0V-58L-40 -86L0 -64L40 -86L78 -58V0Z', c.wall) +
    path('M-78 -58L-40 -86L0 -64L40 -86L78 -58L40 -74L0 -52L-40 -74Z', c.pale) +
    arches(0, 0, 110, 42, 3, c.pane),
  // Pinnacles follow the gable: at x 0 the foot is -68 - 44.16 = -112.16, at 92 it is -69.84.
  pinnacles: (c: Coat) =>
    path('M-96 0V-74L-64 -74L0 -124L64 -74H96V0Z', c.pale) +
    path('M30 0V-101L64 -74H96V0Z', c.shade) +
    [-92, -62, -31, 0, 31, 62, 92]
      .map(
        (x) =>
          spike(c, x, -68 - (96 - Math.abs(x)) * 0.46, 9, 38, c.pale) +
          line(draw`M${x} 0V${-64 - (96 - Math.abs(x)) * 0.4}`, c.wall, 4),
      )
      .join('') +
    arches(0, 0, 154, 34, 5, c.pane, 0.4) +
    arches(0, -46, 92, 30, 3, c.pane, 0.36) +
    spike(c, 0, -120, 12, 62, c.pale) +
    dot(0, -184, 3, c.gold),
  // The bell tower's right side, -138 + 14, meets the nave's left side, -36 - 88, at x -124. The
  // dome's ribs close in on -164, where the lantern block starts.
  duomo: (c: Coat) =>
    block(c, -36, 0, 176, 58) +
    path('M-130 -58L-118 -74H50L58 -58Z', c.roof) +
    arches(-44, -14, 140, 28, 6, c.pane, 0.4) +
    block(c, 60, 0, 98, 84) +
    arches(60, -62, 80, 14, 5, c.pane, 0.5) +
    box(8, -88, 104, 5, c.pale) +
    dome(c, 60, -88, 102, 72, c.roof, 8) +
    line('M44 -90Q38 -130 58 -164M76 -90Q82 -130 62 -164M22 -92Q20 -130 56 -164', c.pale, 2.6) +
    block(c, 60, -164, 13, 16, c.pale) +
    spike(c, 60, -180, 15, 16) +
    block(c, -138, 0, 28, 156, c.pale) +
    panes(-138, -8, 18, 140, 5, 2, c.accent, 0.4, 0.6) +
    box(-155, -160, 34, 5, c.wall),
  // The middle is a chain: drum -54 - 30 = -84, dome up to -140, lantern to -156. A taller drum
  // moves the rest.
  basilica: (c: Coat) =>
    block(c, 0, 0, 190, 50, c.pale) +
    columns(0, -6, 176, 36, 12, c.wall, 0.3) +
    box(-98, -54, 196, 5, c.wall) +
    beads('M-92 -57H94', c.pale, 5, 15) +
    dome(c, -60, -54, 32, 24, c.leaf) +
    dome(c, 60, -54, 32, 24, c.leaf) +
    block(c, 0, -54, 76, 30, c.pale) +
    columns(0, -58, 70, 22, 9, c.shade, 0.4) +
    dome(c, 0, -84, 80, 56, c.leaf, 4) +
    line('M0 -86V-140M-20 -86Q-20 -124 -4 -140M20 -86Q20 -124 4 -140', c.pale, 2) +
    block(c, 0, -140, 14, 16, c.pale) +
    dome(c, 0, -156, 14, 9) +
    pole(0, -164, 14, c.gold),
  // The dome gets h / 4 as its last number, and the height of the dot counts the same quarter: for
  // h 66 it is -94 - 82.5 = -176.5. Change both together.
  whiteDomes: (c: Coat) =>
    path('M-150 0Q-90 -18 -66 -44H66Q90 -18 150 0Z', c.leaf) +
    block(c, 0, -40, 126, 40, c.pale) +
    arches(0, -40, 60, 28, 3, c.pane) +
    [
      [-46, 30, 34],
      [46, 30, 34],
      [0, 54, 66],
    ]
      .map(
        ([x, w, h]) =>
          block(c, x, -78, w * 0.86, 12, c.pale) + dome(c, x, -90, w, h, c.white, h / 4) + dot(x, -94 - h * 1.25, 2.6, c.shade),
      )
      .join(''),
  unevenTowers: (c: Coat) =>
    block(c, 0, 0, 62, 76) +
    spike(c, 0, -76, 66, 42) +
    arches(0, -8, 44, 50, 3, c.pane) +
    block(c, -42, 0, 32, 148) +
    panes(-42, -14, 20, 126, 4, 2, c.pane, 0.4, 0.6) +
    spike(c, -42, -148, 22, 62) +
    [-56, -28].map((x) => spike(c, x, -146, 7, 24)).join('') +
    beads('M-48 -168H-34', c.gold, 5, 6) +
    block(c, 42, 0, 32, 116) +
    panes(42, -14, 20, 94, 3, 2, c.pane, 0.4, 0.6) +
    dome(c, 42, -116, 30, 20, c.leaf, 12),
  patternedRoof: (c: Coat) =>
    block(c, 36, 0, 140, 56) +
    path('M-36 -56L-16 -118H98L108 -56Z', c.roof) +
    line(
      'M-30 -66L-12 -80L6 -66L24 -80L42 -66L60 -80L78 -66L96 -80M-24 -86L-8 -100L10 -86L28 -100L46 -86L64 -100L82 -86L100 -100',
      c.accent,
      5,
    ) +
    arches(38, -8, 124, 36, 6, c.pane, 0.4) +
    block(c, -48, 0, 40, 112) +
    arches(-48, -66, 26, 36, 2, c.pane) +
    spike(c, -48, -112, 38, 128, c.wall) +
    [-66, -30].map((x) => spike(c, x, -108, 9, 34, c.wall)).join('') +
    line('M-56 -140H-40M-53 -164H-43', c.pale, 2.4),
  redDomes: (c: Coat) =>
    block(c, 0, 0, 150, 54) +
    arches(0, -8, 138, 30, 7, c.pane, 0.4) +
    [-50, -4, 42].map((x) => dome(c, x, -54, 40, 32, c.red)).join('') +
    block(c, 66, 0, 30, 106) +
    arches(66, -64, 22, 28, 2, c.pane) +
    dome(c, 66, -106, 28, 24, c.red),
  // The box runs from x - 6 to x + 3, so its middle, where the spike belongs, is x - 1.5.
  buttresses: (c: Coat) =>
    block(c, 0, 0, 230, 84) +
    path('M-122 -84H122L112 -96H-112Z', c.pale) +
    [-105, -75, -45, -15, 15, 45, 75, 105]
      .map((x) => box(x - 6, -98, 9, 98, c.pale) + spike(c, x - 1.5, -98, 10, 16, c.wall))
      .join('') +
    arches(0, -16, 210, 44, 7, c.pane, 0.24) +
    block(c, 0, -90, 120, 30) +
    dot(0, -104, 10, c.accent) +
    spike(c, -60, -110, 14, 36, c.wall) +
    spike(c, 60, -110, 14, 36, c.wall),
  mission: (c: Coat) =>
    block(c, 0, 0, 92, 62) +
    path('M-30 -62Q-26 -86 0 -90Q26 -86 30 -62Z', c.wall) +
    arches(0, 0, 26, 38, 1, c.pane, 0.9) +
    dot(0, -66, 7, c.pane) +
    [-56, 56]
      .map(
        (x) =>
          block(c, x, 0, 32, 88) +
          arches(x, -60, 24, 22, 2, c.pane) +
          box(x - 19, -92, 38, 5, c.pale) +
          dome(c, x, -92, 28, 22, c.roof, 6) +
          pole(x, -118, 9, c.pale),
      )
      .join(''),
};

/**
 * Draws the tall spire of prang, around x 0 with its foot on the ground so that put can shrink it.
 * Steps of 16, 20 and 22 add up to 58, the height where the curved body begins; the body's dark
 * side and the bands follow, as they lie on top of it.
 */
function spire(c: Coat) {
  return (
    block(c, 0, 0, 108, 16, c.pale) +
    block(c, 0, -16, 82, 20) +
    block(c, 0, -36, 62, 22, c.pale) +
    path('M-26 -58Q-22 -120 -10 -158Q0 -196 10 -158Q22 -120 26 -58Z', c.wall) +
    path('M8 -58Q10 -140 2 -184Q22 -130 26 -58Z', c.shade) +
    line('M-24 -72H24M-22 -88H22M-20 -104H20M-17 -120H17M-14 -136H14', c.accent, 4, '4 4') +
    line('M-50 -8H50M-38 -26H38M-28 -46H28', c.accent, 4, '5 6') +
    pole(0, -182, 24, c.gold, 3)
  );
}
