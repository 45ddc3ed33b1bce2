/*
 * Draws wide landmarks as SVG strings from a Coat of colours, painted in the order the shapes are
 * joined. Ground is y 0, up is negative, and many stacks rely on typed numbers that must agree:
 * the foot of one part is the foot of the part below minus its height. Battlements and piers are
 * thick dashed strokes, whose stroke width is their height. Repeated parts come from small tables
 * mapped to strings, and some are drawn around their own origin, then placed and scaled by put.
 */
import { arches, block, columns, dome, panes, pole, spike, type Coat } from './masonry';
import { beads, box, dot, draw, line, oval, path, put } from './pen';

/** Wide landmarks: halls, gates, bridges, castles, and the mountains behind a city. */
export const HALLS = {
  // The wall top falls away to the right, so the arcade rows get shorter: the top one ends at x
  // 25, just before the break at 26.
  arena: (c: Coat) =>
    path('M-128 0V-84Q-126 -92 -112 -94L26 -98L40 -74L74 -70L82 -52H126L130 0Z', c.wall) +
    path('M44 0V-74L74 -70L82 -52H126L130 0Z', c.shade) +
    arches(-2, -4, 244, 22, 14, c.pane) +
    arches(-8, -34, 228, 20, 13, c.pane) +
    arches(-46, -64, 142, 19, 8, c.pane) +
    line('M-126 -29H126M-126 -59H88', c.pale, 3),
  /** Two rows of arches, one on top of the other. */
  aqueduct: (c: Coat) => {
    // The piers are one stroke, as thick as they are tall, laid at half their height. Its dash and
    // gap, 8 and 24, add up to 32, the width of an arch of radius 16, so change them together.
    const tier = (foot: number, tall: number, wall: string) =>
      line(draw`M-176 ${foot - tall / 2}H176`, wall, tall, '8 24') +
      Array.from({ length: 11 }, (_, i) => line(draw`M${-172 + i * 32} ${foot - tall}a16 16 0 0 1 32 0`, wall, 8)).join('') +
      box(-180, foot - tall - 24, 360, 9, wall);
    // The lower tier is 58 + 24 = 82 high, and the upper one stands at -80, sunk 2 into its top
    // band.
    return tier(0, 58, c.shade) + tier(-80, 34, c.wall);
  },
  /** Steps all the way up, and a stair in the middle. */
  pyramid: (c: Coat) =>
    [0, 1, 2, 3, 4]
      .map((i) => {
        // Half widths run 150, 121, 92, 63, 34. A step narrows by 16 on its own slope, which
        // leaves a ledge of 13 before the next.
        const half = 150 - i * 29;
        const foot = -i * 23;
        return (
          path(draw`M${-half} ${foot}L${-half + 16} ${foot - 23}H${half - 16}L${half} ${foot}Z`, c.wall) +
          path(draw`M${half * 0.4} ${foot}L${half * 0.4 - 4} ${foot - 23}H${half - 16}L${half} ${foot}Z`, c.shade) +
          box(-half + 14, foot - 25, half * 2 - 28, 4, c.pale)
        );
      })
      .join('') +
    path('M-24 0L-10 -115H10L24 0Z', c.pale) +
    line('M0 -3V-113', c.shade, 34, '3 5', 0.5),
  triumphArch: (c: Coat) =>
    block(c, 0, 0, 108, 92, c.pale) +
    arches(0, 0, 60, 64, 1, c.pane, 0.8) +
    arches(-39, -2, 16, 34, 1, c.shade, 0.8) +
    arches(39, -2, 16, 34, 1, c.wall, 0.8) +
    box(-60, -80, 120, 6, c.wall) +
    box(-58, -104, 116, 14, c.pale) +
    path('M-14 -104Q-8 -120 0 -112Q10 -122 16 -104Z', c.leaf),
  columnGate: (c: Coat) =>
    box(-88, -6, 176, 6, c.shade) +
    columns(0, -6, 164, 58, 6, c.wall, 0.42) +
    box(-86, -78, 172, 15, c.pale) +
    box(-54, -94, 108, 16, c.wall) +
    path('M-24 -94L-20 -112L-12 -104L-6 -114L0 -102L8 -116L14 -104L22 -110L24 -94Z', c.leaf) +
    pole(4, -110, 16, c.leaf),
  // i % 7 is zero for the first and last turret alone, so those two are 82 high and the rest 66.
  // The spire foot repeats the test and must match.
  parliament: (c: Coat) =>
    block(c, 0, 0, 280, 50, c.pale) +
    arches(0, -4, 270, 20, 22, c.pane) +
    panes(0, -28, 270, 18, 1, 24, c.pane, 0.4) +
    path('M-142 -50L-134 -66H134L142 -50Z', c.roof) +
    [-138, -104, -74, -44, 44, 74, 104, 138]
      .map((x, i) => block(c, x, 0, 11, i % 7 ? 66 : 82, c.pale) + spike(c, x, i % 7 ? -66 : -82, 12, 30))
      .join('') +
    block(c, 0, 0, 66, 84, c.pale) +
    arches(0, -56, 58, 22, 6, c.pane) +
    dome(c, 0, -84, 62, 46) +
    line('M-14 -86Q-14 -114 -2 -130M14 -86Q14 -114 2 -130', c.pale, 1.6) +
    spike(c, 0, -126, 12, 40, c.pale),
  castleHill: (c: Coat) =>
    path('M-240 0Q-180 -20 -128 -54H120Q180 -26 250 0Z', c.leaf) +
    block(c, -4, -50, 240, 34, c.pale) +
    panes(-4, -52, 232, 28, 2, 20, c.pane, 0.4) +
    path('M-130 -84L-122 -98H112L122 -84Z', c.roof) +
    block(c, 16, -84, 90, 28) +
    path('M-32 -112L-24 -134H56L64 -112Z', c.leaf) +
    [-26, -6].map((x) => block(c, x, -90, 17, 70) + spike(c, x, -160, 18, 48)).join('') +
    block(c, 56, -90, 20, 80) +
    dome(c, 56, -170, 20, 18, c.leaf, 20) +
    beads('M-190 -14Q-130 -42 -100 -44M100 -44Q150 -34 200 -10', c.roof, 12, 17),
  // Each dashed parapet rests on its wall: the long block ends at -90 - 24 = -114, and a stroke of
  // 6 centred on -117 covers -120 to -114. The flag hangs from -182, the top of a pole 22 high on
  // -160.
  rockCastle: (c: Coat) =>
    path('M-190 0L-150 -36L-132 -70L-104 -88L-60 -94H70L108 -82L126 -40L180 0Z', c.ridge) +
    path('M-120 0L-104 -44L-92 -30L-70 -82L-40 -40L-10 -78L20 -34L60 -80L70 0Z', c.shade) +
    block(c, -14, -90, 190, 24) +
    line('M-108 -117H80', c.wall, 6, '7 6') +
    block(c, -50, -110, 66, 34) +
    panes(-50, -112, 58, 26, 2, 5, c.pane, 0.3) +
    path('M-86 -144L-78 -156H-22L-14 -144Z', c.roof) +
    block(c, 30, -110, 30, 46) +
    line('M16 -159H46', c.wall, 6, '6 6') +
    pole(30, -160, 22, c.pale) +
    path('M30 -182H48V-172H30Z', c.accent) +
    block(c, -92, -100, 26, 30) +
    spike(c, -92, -130, 30, 24),
  // The tower rows are x, height, width, not the x, width, height that the sails and chimneys use:
  // [42, 96, 58] is 96 tall and 58 wide.
  walls: (c: Coat) =>
    block(c, 0, 0, 320, 46) +
    line('M-158 -50H160', c.wall, 9, '11 8') +
    arches(-40, 0, 20, 26, 1, c.pane, 0.8) +
    line('M-150 -22H-70M-20 -14H60M-120 -34H-60', c.shade, 2) +
    [
      [-150, 70, 50],
      [150, 62, 44],
      [42, 96, 58],
    ]
      .map(
        ([x, h, w]) =>
          block(c, x, 0, w, h) +
          box(x - w / 2 - 4, -h - 5, w + 8, 6, c.pale) +
          line(draw`M${x - w / 2 - 2} ${-h - 9}h${w + 4}`, c.wall, 8, '8 6'),
      )
      .join('') +
    put(-70, -44, 0.7, dome(c, 0, -28, 34, 22, c.leaf) + block(c, 0, 0, 34, 28, c.pale)),
  // For [34, 62, 74] the tip is at x 96, y -88, while the foot ends near 80, so the sail leans
  // right. The pale half shares that tip and right edge; change both paths together.
  sails: (c: Coat) =>
    box(-130, -16, 260, 16, c.wall) +
    line('M-124 -19H124', c.shade, 4, '5 4') +
    [
      [-116, 54, 56],
      [-84, 78, 92],
      [-36, 84, 104],
      [34, 62, 74],
      [74, 44, 50],
    ]
      .map(
        ([x, w, h]) =>
          path(
            draw`M${x} -16Q${x + w * 0.1} ${-h * 0.8} ${x + w} ${-h - 14}Q${x + w * 0.94} ${-h * 0.4} ${x + w * 0.74} -16Z`,
            c.white,
          ) +
          path(
            draw`M${x + w * 0.4} -16Q${x + w * 0.6} ${-h * 0.7} ${x + w} ${-h - 14}Q${x + w * 0.94} ${-h * 0.4} ${x + w * 0.74} -16Z`,
            c.pale,
          ),
      )
      .join(''),
  // The accent strip repeats the outer curve of the sail and comes back along an inner one, so a
  // new outline must be typed in both paths.
  sailHotel: (c: Coat) =>
    path('M-30 0L-34 -196Q44 -120 34 0Z', c.white) +
    path('M-34 -196Q44 -120 34 0H12Q26 -110 -34 -196Z', c.accent) +
    panes(-14, -10, 26, 130, 12, 1, c.pane, 0.9, 0.24) +
    line('M-34 -10V-224', c.pale, 4) +
    box(-58, -172, 26, 5, c.pale, 2) +
    box(-60, -8, 120, 8, c.wall),
  eyeHall: (c: Coat) =>
    path('M-130 0Q-116 -66 0 -76Q116 -66 130 0Q66 -38 0 -38T-130 0Z', c.white) +
    path('M-86 0Q-56 -32 0 -32T86 0Z', c.pane) +
    line('M-60 -2V-24M-40 -2V-30M-20 -2V-32M0 -2V-33M20 -2V-32M40 -2V-30M60 -2V-24', c.pale, 2) +
    path('M-130 0Q-40 -112 132 -92Q0 -92 -130 0Z', c.pale),
  // The circles have no cx, which SVG reads as 0. Spokes end on the radius 82 around y -96. The
  // beads' path is the same circle, 270 degrees and then 90, as one arc cannot return to its
  // start; 32.2 is a sixteenth of its length of about 515, matching the sixteen spokes.
  wheel: (c: Coat) =>
    path('M-44 0L-3 -96H3L44 0H36L0 -84L-36 0Z', c.shade) +
    `<circle cy="-96" r="82" fill="none" stroke="${c.pale}" stroke-width="5"/><circle cy="-96" r="70" fill="none" stroke="${c.pale}" stroke-width="1.5"/>` +
    line(
      'M0 -96V-178M0 -96V-14M0 -96H82M0 -96H-82M0 -96L58 -154M0 -96L-58 -38M0 -96L58 -38M0 -96L-58 -154M0 -96L76 -127M0 -96L-76 -65M0 -96L31 -172M0 -96L-31 -20M0 -96L-31 -172M0 -96L31 -20M0 -96L-76 -127M0 -96L76 -65',
      c.pale,
      1,
    ) +
    beads('M82 -96A82 82 0 1 1 0 -178A82 82 0 0 1 82 -96', c.accent, 11, 32.2) +
    dot(0, -96, 7, c.shade),
  atoms: (c: Coat) =>
    line('M0 -20V-188M-58 -62L58 -146M58 -62L-58 -146M0 -20L-58 -62V-146L0 -188L58 -146V-62Z', c.pale, 4) +
    [
      [0, -20],
      [-58, -62],
      [58, -62],
      [0, -104],
      [-58, -146],
      [58, -146],
      [0, -188],
    ]
      .map(([x, y]) => dot(x, y, 19, c.shade) + dot(x - 2, y - 2, 15, c.pale) + dot(x - 6, y - 7, 5, c.white))
      .join('') +
    line('M-16 0L0 -20L16 0', c.shade, 4),
  // A tree is drawn around x 0 and scaled: the crown reaches 40 each way, so 46 at size 1.15.
  // Neighbours overlap, and the later one lies in front.
  superTrees: (c: Coat) =>
    [
      [-56, 0.8],
      [0, 1.15],
      [52, 0.9],
    ]
      .map(([x, size]) =>
        put(
          x,
          0,
          size,
          path('M-9 0Q-3 -60 -5 -92Q-18 -112 -40 -122Q0 -114 40 -122Q18 -112 5 -92Q3 -60 9 0Z', c.accent) +
            line('M-2 -90L-22 -119M2 -90L22 -119M0 -90V-118', c.pale, 1.6) +
            beads('M-3 -12L3 -28L-2 -44L3 -60L-2 -74', c.leaf, 9, 14) +
            oval(0, -121, 40, 4, c.leaf),
        ),
      )
      .join(''),
  gateway: (c: Coat) =>
    block(c, 0, 0, 132, 88, c.wall) +
    arches(0, 0, 54, 66, 1, c.pane, 0.86) +
    arches(-47, 0, 26, 44, 1, c.pane, 0.8) +
    arches(47, 0, 26, 44, 1, c.pane, 0.8) +
    box(-70, -94, 140, 7, c.pale) +
    line('M-64 -76H64', c.shade, 4, '4 4') +
    [-58, -26, 26, 58].map((x) => block(c, x, -92, 15, 22) + dome(c, x, -114, 16, 13, c.pale, 5)).join(''),
  palaceHotel: (c: Coat) =>
    block(c, 0, 0, 210, 66, c.pale) +
    arches(0, -4, 202, 17, 15, c.pane) +
    arches(0, -24, 202, 17, 15, c.pane) +
    arches(0, -44, 202, 17, 15, c.pane) +
    path('M-108 -66L-100 -78H100L108 -66Z', c.roof) +
    dome(c, 0, -76, 50, 40, c.accent, 8) +
    [-94, 94, -50, 50].map((x) => block(c, x, 0, 17, 78, c.pale) + dome(c, x, -78, 19, 16, c.accent, 5)).join(''),
  statue: (c: Coat) =>
    block(c, 0, 0, 62, 18) +
    block(c, 0, -18, 40, 46, c.pale) +
    path('M-13 -64L-9 -112Q-8 -122 0 -122Q8 -122 10 -112L14 -64Z', c.leaf) +
    path('M4 -64V-120Q9 -120 10 -112L14 -64Z', c.ridge, 0.5) +
    line('M8 -114L16 -146', c.leaf, 5) +
    dot(0, -128, 6.5, c.leaf) +
    line('M-8 -134L-4 -131M0 -139V-133M8 -134L4 -131', c.leaf, 2) +
    dot(17, -151, 4, c.gold) +
    box(-16, -106, 9, 13, c.leaf),
  modernTemple: (c: Coat) =>
    block(c, 0, 0, 150, 58, c.pale) +
    arches(0, -4, 52, 44, 1, c.pane, 0.9) +
    columns(-50, -8, 44, 40, 5, c.shade) +
    columns(50, -8, 44, 40, 5, c.shade) +
    dome(c, 0, -58, 74, 46, c.leaf) +
    [-62, 62].map((x) => dome(c, x, -58, 24, 18, c.leaf)).join('') +
    pole(0, -102, 18, c.leaf),
  // w is half the foot, not the whole width. [-8, 50, 172] runs from -58 to 42 on the ground and
  // narrows to -23 to 7 at -137.6. The cap is wider, -31 to 15, and starts 0.02 of h lower so no
  // gap shows.
  chimneys: (c: Coat) =>
    path('M-300 0Q-240 -34 -170 -26T-20 -40T140 -24T300 0Z', c.shade) +
    [
      [-190, 30, 92],
      [-128, 44, 148],
      [-66, 34, 108],
      [-8, 50, 172],
      [62, 38, 124],
      [120, 46, 150],
      [184, 28, 86],
    ]
      .map(
        ([x, w, h]) =>
          path(
            draw`M${x - w} 0Q${x - w * 0.5} ${-h * 0.3} ${x - w * 0.3} ${-h * 0.8}H${x + w * 0.3}Q${x + w * 0.5} ${-h * 0.3} ${x + w} 0Z`,
            c.wall,
          ) +
          path(
            draw`M${x + w * 0.12} ${-h * 0.8}H${x + w * 0.3}Q${x + w * 0.5} ${-h * 0.3} ${x + w} 0H${x + w * 0.3}Z`,
            c.dusk,
            0.14,
          ) +
          path(
            draw`M${x - w * 0.46} ${-h * 0.78}Q${x - w * 0.2} ${-h * 1.12} ${x + w * 0.04} ${-h * 1.1}T${x + w * 0.46} ${-h * 0.78}Z`,
            c.ridge,
          ) +
          arches(x - w * 0.06, -h * 0.14, w * 0.7, h * 0.17, 2, c.pane),
      )
      .join(''),
  // Balloons are drawn around their own origin: the half circle of radius 34 on -14 tops out at
  // -48, where the white stripe also ends. The table sits inside the function because its cloth
  // comes from c.
  balloons: (c: Coat) =>
    [
      { x: -150, y: -230, size: 0.8, cloth: c.accent },
      { x: -40, y: -310, size: 1.15, cloth: c.red },
      { x: 70, y: -236, size: 0.62, cloth: c.gold },
      { x: 160, y: -300, size: 0.9, cloth: c.leaf },
    ]
      .map(({ x, y, size, cloth }) =>
        put(
          x,
          y,
          size,
          path('M0 42Q-36 8 -34 -14A34 34 0 0 1 34 -14Q36 8 0 42Z', cloth) +
            path('M0 42Q-13 8 -13 -14Q-10 -48 0 -48Q10 -48 13 -14Q13 8 0 42Z', c.white) +
            line('M-6 38L-4 50M6 38L4 50', c.dusk, 1.2) +
            box(-6, 50, 12, 9, c.ridge, 2),
        ),
      )
      .join(''),
};
