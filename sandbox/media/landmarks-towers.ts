/*
 * Draws tall city landmarks as strings of SVG, with their colours taken from the coat passed in.
 * Pieces are joined in painting order: what comes later covers what came before, and many joints
 * are hidden that way. Heights are negative, since y runs downward in SVG and the ground is at 0.
 * Stacked pieces start at or near the top of the one below, so changing a height means moving all
 * that stands on it. One entry reuses another through the table itself.
 */
import { arches, block, columns, dome, panes, pole, spike, type Coat } from './masonry';
import { beads, box, dot, draw, line, path, put } from './pen';

/**
 * Here y is the centre of the face, not a foot. The hands are one stroke: down from 0.7 of the
 * radius to the centre, then right by half the radius, which reads three o'clock.
 */
const clock = (c: Coat, y: number, r: number) =>
  dot(0, y, r, c.pale) + line(draw`M0 ${y - r * 0.7}V${y}h${r * 0.5}`, c.pane, r * 0.22);

/** Slim things that stand above the roofs of a city, each on its own foot at 0, 0. */
export const TOWERS = {
  // The spike ends at -202 and the pole starts at -200, so no sky shows between them. The low
  // block reaches from -72 to -12 and is drawn later, covering the tower's left edge at -17.
  church: (c: Coat) =>
    block(c, 0, 0, 34, 118) +
    spike(c, 0, -118, 40, 84) +
    pole(0, -200, 12, c.pale) +
    clock(c, -98, 9) +
    arches(0, -52, 20, 24, 2, c.pane) +
    block(c, -42, 0, 60, 52) +
    path('M-78 -52L-66 -78H-18L-14 -52Z', c.roof) +
    arches(-44, -14, 46, 24, 3, c.pane),
  canalChurch: (c: Coat) =>
    block(c, 0, 0, 38, 112) +
    box(-22, -116, 44, 5, c.pale) +
    block(c, 0, -116, 28, 34, c.pale) +
    clock(c, -98, 9) +
    arches(0, -122, 22, 20, 2, c.pane) +
    box(-17, -153, 34, 4, c.roof) +
    block(c, 0, -153, 19, 20, c.pale) +
    dome(c, 0, -173, 24, 24, c.accent, 10) +
    dot(0, -210, 3.4, c.gold) +
    pole(0, -205, 8, c.ridge) +
    arches(0, -46, 24, 28, 2, c.pane),
  // The head spans -134 to -178, hiding the shaft's top at -172, and the clock at -156 is its
  // exact middle. The upper spike starts at -228, inside the lower one, whose tip is at -237.
  clockTower: (c: Coat) =>
    block(c, 0, 0, 34, 172) +
    columns(0, -8, 26, 118, 4, c.shade, 0.3) +
    block(c, 0, -134, 42, 44) +
    clock(c, -156, 15) +
    box(-23, -180, 46, 4, c.pale) +
    arches(0, -182, 34, 18, 5, c.pane) +
    box(-20, -203, 40, 4, c.wall) +
    spike(c, 0, -203, 40, 34) +
    spike(c, 0, -228, 14, 34) +
    block(c, -88, 0, 136, 46) +
    panes(-88, -6, 130, 36, 2, 12, c.pane, 0.4) +
    [-150, -122, -94, -66, -38].map((x) => spike(c, x, -46, 8, 18, c.wall)).join(''),
  // The second path repaints the right half along the same outline and arch, so a change to one
  // has to be made in both. Its arc runs the other way, hence the sweep flag 1 instead of 0.
  lattice: (c: Coat) =>
    path('M-64 0Q-22 -72 -10 -160L-3 -268H3L10 -160Q22 -72 64 0H38A38 40 0 0 0 -38 0Z', c.roof) +
    path('M0 -40A38 40 0 0 1 38 0H64Q22 -72 10 -160L3 -268H0Z', c.ridge) +
    box(-39, -66, 78, 7, c.ridge) +
    box(-21, -126, 42, 6, c.ridge) +
    box(-7, -250, 14, 4, c.ridge) +
    line(
      'M-50 -18L-30 -56M-34 -30L-44 -46M50 -18L30 -56M-24 -72L12 -118M24 -72L-12 -118M-11 -134L7 -176M11 -134L-7 -176M-6 -184L4 -226M6 -184L-4 -226',
      c.pale,
      1.6,
      '',
      0.5,
    ) +
    pole(0, -266, 18, c.ridge),
  redLattice: (c: Coat) =>
    path('M-50 0Q-14 -84 -7 -170L-2 -262H2L7 -170Q14 -84 50 0H32A32 34 0 0 0 -32 0Z', c.red) +
    box(-26, -92, 52, 14, c.pale) +
    box(-26, -84, 52, 4, c.pane) +
    box(-10, -178, 20, 10, c.pale) +
    line('M-38 -16L-22 -60M38 -16L22 -60M-16 -98L8 -140M16 -98L-8 -140', c.pale, 2.4, '', 0.8) +
    box(-4, -216, 8, 7, c.pale) +
    pole(0, -262, 18, c.red),
  // The cap cuts the ball 6 above its centre, where a radius of 17 leaves a half width of 15.9,
  // drawn as 16. The red line has a gap from -222 to -234, which the 12 high pole fills.
  ballTower: (c: Coat) =>
    path('M-7 0L-3.5 -160H3.5L7 0Z', c.pale) +
    dot(0, -168, 17, c.shade) +
    path('M-16 -174A17 17 0 0 1 16 -174Z', c.pale, 0.5) +
    beads('M-13 -167H14', c.pane, 3, 5.2) +
    box(-3, -206, 6, 24, c.pale) +
    line('M0 -206V-222M0 -234V-246', c.red, 2.6) +
    pole(0, -222, 12, c.pale, 2.6),
  // Pairs of width and height, all standing on the ground. They go from wide and low to narrow and
  // tall; in reverse order the wide ones would cover the feet of the narrow.
  needle: (c: Coat) =>
    [
      [44, 70],
      [34, 118],
      [25, 166],
      [16, 212],
      [8, 252],
    ]
      .map(([w, h]) => block(c, 0, 0, w, h))
      .join('') +
    pole(0, -250, 46, c.pale) +
    panes(0, -6, 40, 240, 22, 1, c.pane, 0.16, 0.5),
  glassShard: (c: Coat) =>
    path('M-32 0L-4 -236L2 -220L34 0Z', c.pale) +
    path('M8 0L2 -220L34 0Z', c.shade) +
    line('M-25 -50H26M-20 -90H20M-15 -130H15M-10 -170H9', c.pane, 1.4, '', 0.4),
  bullet: (c: Coat) =>
    path('M-22 0V-108Q-22 -176 0 -186Q22 -176 22 -108V0Z', c.accent) +
    path('M8 0V-178Q22 -164 22 -108V0Z', c.shade, 0.6) +
    panes(0, -6, 40, 158, 15, 6, c.pane, 0.5, 0.46),
  setback: (c: Coat) =>
    block(c, 0, 0, 84, 96) +
    block(c, 0, 0, 60, 176) +
    block(c, 0, 0, 40, 216) +
    block(c, 0, -216, 22, 16) +
    pole(0, -230, 44, c.pale, 4) +
    panes(0, -8, 34, 200, 20, 4, c.pane) +
    panes(-32, -8, 18, 80, 8, 2, c.pane) +
    panes(32, -8, 18, 80, 8, 2, c.pane),
  crown: (c: Coat) =>
    block(c, 0, 0, 48, 190) +
    panes(0, -6, 42, 176, 18, 5, c.pane) +
    [0, 1, 2].map((i) => dome(c, 0, -190 - i * 13, 44 - i * 11, 34 - i * 4, i % 2 ? c.wall : c.pale, 4)).join('') +
    pole(0, -240, 44, c.pale, 2.6),
  // The side boxes stand out from the slope only in their upper part: at -128 the slope is 17.4
  // from the middle, and by about -85 it has reached their outer edge at 23.
  pyramidTower: (c: Coat) =>
    path('M-34 0L0 -262L34 0Z', c.pale) +
    path('M8 0L0 -262L34 0Z', c.shade) +
    box(-23, -128, 7, 52, c.pale) +
    box(16, -128, 7, 52, c.shade) +
    line('M-27 -26H27M-24 -46H24M-21 -66H21M-18 -86H18M-15 -106H15M-12 -126H12M-9 -146H9', c.pane, 3, '3 3', 0.6),
  // The inner walls are at -15 and 15, so the bridge, from -16 to 16, sinks 1 into both towers.
  // The struts meet at -96, its underside.
  twins: (c: Coat) =>
    [-34, 34]
      .map(
        (x) =>
          block(c, x, 0, 38, 168, c.pale) +
          block(c, x, -168, 28, 26, c.pale) +
          block(c, x, -194, 17, 18, c.pale) +
          spike(c, x, -212, 10, 42, c.pale) +
          panes(x, -4, 36, 186, 19, 1, c.pane, 0.9, 0.3),
      )
      .join('') +
    box(-16, -104, 32, 8, c.shade) +
    line('M-15 -70L0 -96L15 -70', c.shade, 2.4),
  shipTop: (c: Coat) =>
    [-64, 0, 64]
      .map(
        (x) =>
          path(draw`M${x - 20} 0Q${x - 12} -80 ${x - 13} -164H${x + 13}Q${x + 12} -80 ${x + 20} 0Z`, c.pale) +
          path(draw`M${x + 4} 0V-164H${x + 13}Q${x + 12} -80 ${x + 20} 0Z`, c.shade) +
          panes(x, -6, 24, 150, 14, 3, c.pane),
      )
      .join('') +
    path('M-100 -176Q0 -164 112 -184Q96 -160 70 -160H-78Q-94 -160 -100 -176Z', c.wall) +
    beads('M-84 -180Q0 -170 92 -184', c.leaf, 9, 12),
  helipad: (c: Coat) =>
    path('M-26 0Q-30 -120 4 -232Q30 -120 26 0Z', c.accent) +
    path('M8 0Q18 -120 4 -232Q30 -120 26 0Z', c.shade, 0.7) +
    panes(0, -6, 44, 150, 14, 1, c.pane, 0.9, 0.34) +
    box(12, -158, 34, 5, c.pale, 2) +
    pole(4, -230, 16, c.pale),
  // The second tower is 34 lower and has two rows of panes fewer. Its trail of leaves drops the
  // last two steps and ends at -104, under a top at -116; the first ends at -132, under -150.
  gardenTower: (c: Coat) =>
    [-26, 22]
      .map(
        (x, i) =>
          block(c, x, 0, 36, 150 - i * 34, c.pale) +
          panes(x, -6, 30, 138 - i * 34, 9 - i * 2, 3, c.pane) +
          beads(draw`M${x - 15} -14l8 -16l14 -14l-20 -16l12 -14l12 -16l-22 -14${i ? '' : 'l14 -16l10 -12'}`, c.leaf, 11, 17),
      )
      .join(''),
  cultureTower: (c: Coat) =>
    block(c, 0, 0, 132, 50) +
    block(c, 0, 0, 78, 84) +
    block(c, 0, 0, 50, 158) +
    block(c, 0, -158, 34, 26) +
    block(c, 0, -184, 20, 14) +
    spike(c, 0, -198, 12, 56, c.pale) +
    clock(c, -146, 9) +
    panes(0, -10, 42, 120, 12, 5, c.pane, 0.4) +
    panes(-46, -6, 34, 36, 3, 4, c.pane, 0.4) +
    panes(46, -6, 34, 36, 3, 4, c.pane, 0.4) +
    [-60, 60, -34, 34].map((x) => spike(c, x, Math.abs(x) > 50 ? -50 : -84, 8, 14, c.pale)).join(''),
  obelisk: (c: Coat) =>
    path('M-11 0L-7 -176L0 -190L7 -176L11 0Z', c.pale) +
    path('M3 0V-184L7 -176L11 0Z', c.shade) +
    block(c, 0, 0, 36, 12) +
    dot(0, -166, 2, c.pane),
  column: (c: Coat) =>
    block(c, 0, 0, 64, 14) +
    block(c, 0, -14, 36, 16) +
    block(c, 0, -30, 13, 112, c.pale) +
    box(-12, -146, 24, 6, c.wall) +
    path('M-3 -146L0 -172L4 -146ZM0 -166Q-16 -184 -26 -178Q-16 -164 0 -160ZM0 -166Q16 -184 26 -178Q16 -164 0 -160Z', c.gold) +
    dot(0, -174, 3.6, c.gold),
  minaretSquare: (c: Coat) =>
    block(c, 0, 0, 44, 146) +
    box(-22, -150, 44, 4, c.pale) +
    beads('M-19 -152H20', c.wall, 6, 7.8) +
    panes(0, -96, 30, 40, 1, 2, c.pane, 0.4, 0.8) +
    line('M-20 -92H20', c.accent, 4, '4 3') +
    arches(0, -40, 24, 30, 2, c.shade) +
    block(c, 0, -150, 20, 28) +
    dome(c, 0, -178, 20, 12, c.wall) +
    pole(0, -190, 26, c.gold) +
    beads('M0 -194V-212', c.gold, 5, 7),
  // No block fills -136 to -160: the arches alone carry the stage above, so their height of 24
  // must match the gap.
  bellGallery: (c: Coat) =>
    block(c, 0, 0, 46, 132) +
    panes(0, -16, 30, 104, 4, 2, c.shade, 0.5, 0.7) +
    box(-26, -136, 52, 5, c.pale) +
    arches(0, -136, 40, 24, 4, c.pale) +
    block(c, 0, -160, 32, 22) +
    arches(0, -162, 24, 16, 2, c.pane) +
    block(c, 0, -182, 20, 18) +
    dome(c, 0, -200, 18, 12) +
    pole(0, -210, 16, c.gold, 3),
  bellTower: (c: Coat) =>
    block(c, 0, 0, 34, 150) +
    columns(0, -4, 24, 130, 3, c.shade, 0.24) +
    block(c, 0, -150, 40, 26, c.pale) +
    arches(0, -150, 34, 20, 3, c.pane) +
    spike(c, 0, -176, 36, 46, c.leaf) +
    dot(0, -224, 3, c.gold),
  belfry: (c: Coat) =>
    block(c, 0, 0, 128, 44) +
    path('M-68 -44L-56 -66H56L68 -44Z', c.roof) +
    arches(0, -8, 116, 26, 9, c.pane) +
    block(c, 0, 0, 50, 122) +
    arches(0, -70, 34, 36, 2, c.pane) +
    [-24, 24].map((x) => spike(c, x, -118, 9, 24, c.wall)).join('') +
    block(c, 0, -122, 34, 62) +
    arches(0, -128, 26, 44, 2, c.pane) +
    [-16, 0, 16].map((x) => spike(c, x, -184, 7, 15, c.wall)).join(''),
  twistedSpire: (c: Coat) =>
    block(c, 0, 0, 74, 62) +
    panes(0, -8, 66, 46, 2, 7, c.pane, 0.4) +
    path('M-42 -62L-32 -82H32L42 -62Z', c.leaf) +
    block(c, 0, -80, 22, 24) +
    path('M-13 -104Q-3 -128 0 -196Q3 -128 13 -104Z', c.leaf) +
    line('M-10 -110L9 -118M-7 -122L6 -130M-5 -134L5 -142M-4 -146L4 -153', c.pale, 2) +
    dot(0, -197, 2.6, c.gold),
  // SVG applies the last transform first, so a tower tilts about its own foot and is then moved
  // aside. Positive angles lean right.
  leaning: (c: Coat) =>
    `<g transform="translate(-20)rotate(-1.5)">${block(c, 0, 0, 20, 214)}${panes(0, -20, 6, 180, 8, 1, c.pane, 0.9, 0.2)}${box(-12, -218, 24, 5, c.wall)}</g><g transform="translate(22)rotate(5)">${block(c, 0, 0, 26, 112)}${panes(0, -16, 8, 90, 4, 1, c.pane, 0.9, 0.2)}${box(-15, -116, 30, 6, c.wall)}</g>`,
  round: (c: Coat) =>
    block(c, 0, 0, 46, 104) +
    box(-27, -110, 54, 7, c.pale) +
    block(c, 0, -110, 44, 20) +
    arches(0, -110, 40, 15, 5, c.pane) +
    spike(c, 0, -130, 54, 52) +
    pole(0, -180, 12, c.pale) +
    panes(0, -14, 26, 80, 3, 2, c.pane, 0.36, 0.34),
  // The sails come last, in front of the mill. Their arms are 68 long from a hub at -88, so at
  // their lowest they reach -20, above the ground.
  windmill: (c: Coat) =>
    path('M-24 0L-14 -82H14L24 0Z', c.roof) +
    path('M6 0L4 -82H14L24 0Z', c.ridge) +
    dome(c, 0, -80, 32, 20, c.shade) +
    box(-30, -34, 60, 4, c.pale) +
    panes(0, -42, 16, 34, 2, 1, c.pane, 0.4) +
    `<g transform="translate(0 -88)rotate(24)">${[0, 90, 180, 270].map((turn) => `<g transform="rotate(${turn})">${line('M0 0V-68', c.ridge, 3)}${box(1, -66, 13, 50, c.pale, 0, 0.85)}${line('M1 -56H14M1 -46H14M1 -36H14M1 -26H14', c.ridge, 1)}</g>`).join('')}</g>`,
  // TOWERS is read when this is called, after the table exists; reading it while the table is
  // being built would throw. The crest is at about -95, so a foot at -92 is sunk 3 into the hill.
  hillTower: (c: Coat) =>
    path('M-190 0Q-110 -20 -60 -74Q0 -118 60 -70Q120 -16 200 0Z', c.leaf) + put(0, -92, 0.62, TOWERS.ballTower(c)),
};
