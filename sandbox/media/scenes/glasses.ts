/*
 * A counter scene built by a factory: onACounter takes a function that draws one glass and a list
 * of colour sets, and returns a scene. The scene picks a wall and one set, fills two shelves with
 * random bottles, spaces the glasses evenly and reaches a hand towards one near the middle. The
 * two exports run the same code with different glasses and colours.
 */
import { beads, box, dot, draw, line, mix, oval, path } from '../pen';
import { hand, HOST } from '../people';
import { underLamp, type Scene } from '../stage';

/**
 * One row is picked for each picture and its colours are handed out from left to right.
 */
const FLIGHTS = [
  ['#f6e3a0', '#f2c46a', '#e8909a', '#b4384f', '#7b2440'],
  ['#f2d98a', '#e8b04a', '#c97f2f', '#9a5a2f', '#5b3426'],
  ['#fffaf0', '#f6f0dc', '#f0e0b0', '#e8c98a', '#d9a85a'],
];

/**
 * The contract for a glass: x is its middle, y the counter line under its foot, and the colour is
 * used as given, so the caller passes it through ink first.
 */
type Glass = (x: number, y: number, colour: string) => string;

/**
 * Three layers in a fixed order: the pale outline, the drink, then a streak of light over both.
 * The drink starts at y - 146, well under the rim at y - 210, and ends at y - 89, just inside the
 * bowl.
 */
const stemmed: Glass = (x, y, colour) =>
  path(
    draw`M${x - 44} ${y - 210}Q${x - 62} ${y - 92} ${x - 6} ${y - 82}V${y - 12}Q${x - 34} ${y - 8} ${x - 38} ${y}H${x + 38}Q${x + 34} ${y - 8} ${x + 6} ${y - 12}V${y - 82}Q${x + 62} ${y - 92} ${x + 44} ${y - 210}Z`,
    '#ffffff',
    0.42,
  ) +
  path(draw`M${x - 51} ${y - 146}Q${x - 50} ${y - 90} ${x} ${y - 89}T${x + 51} ${y - 146}Z`, colour) +
  path(
    draw`M${x - 40} ${y - 196}Q${x - 48} ${y - 130} ${x - 26} ${y - 104}Q${x - 38} ${y - 140} ${x - 30} ${y - 196}Z`,
    '#ffffff',
    0.45,
  );

/** For what is stronger than wine. */
const short: Glass = (x, y, colour) =>
  path(draw`M${x - 46} ${y - 104}L${x - 36} ${y}H${x + 36}L${x + 46} ${y - 104}Z`, '#ffffff', 0.46) +
  path(draw`M${x - 40} ${y - 50}L${x - 35} ${y - 10}H${x + 35}L${x + 40} ${y - 50}Z`, colour) +
  path(draw`M${x - 38} ${y - 98}L${x - 29} ${y - 8}H${x - 20}L${x - 27} ${y - 98}Z`, '#ffffff', 0.45);

/** Several glasses in a row on a counter, bottles on the wall, and a hand that can't decide. */
const onACounter =
  (glass: Glass, flights: typeof FLIGHTS): Scene =>
  (outside, r) => {
    const stage = underLamp(outside);
    const { width, height, ink } = stage;
    const wall = r.pick(['#7b4a63', '#3f6f6a', '#b8705a', '#4f5f86', '#8a6a4f']);
    const colours = r.pick(flights);
    const y = height * 0.84;
    // At least two glasses, however narrow the picture: width 1200 gives 6 with a step of 200,
    // width 300 would round to 1 and gets 2.
    const count = Math.max(2, Math.round(width / 215));
    const step = width / count;
    // Bottles are measured upwards from their shelf. The neck is half the bottle's height and the
    // body 0.62, so they overlap and leave no gap: a bottle of 80 has its neck down to 40 and its
    // body up to 49.6.
    const bottles = [0.2, 0.42].map((at) => {
      const up = height * at;
      const row = Array.from({ length: Math.round(width / 52) }, (_, i) => {
        const x = 20 + i * 52 + r.between(-4, 4);
        const tall = r.between(66, 92);
        // Inside this callback the name means a bottle's colour and hides the outer function that
        // draws a glass.
        const glass = ink(r.pick(['#3f5a42', '#7b3040', '#c98a4b', '#2f3f5a', '#d9cfa8']));
        return (
          box(x, up - tall * 0.62, 27, tall * 0.62, glass, 5) +
          box(x + 9, up - tall, 9, tall * 0.5, glass, 2) +
          box(x + 2, up - tall * 0.42, 23, 17, ink('#fff3dc'))
        );
      });
      return row.join('') + box(0, up, width, 10, ink('#a8684a'));
    });
    // Colours repeat when the glasses outnumber them: with five colours the sixth glass takes the
    // first again. A set must not be empty, or the remainder is no valid index.
    const flight = Array.from({ length: count }, (_, i) => {
      const x = step * (i + 0.5);
      const colour = ink(colours[i % colours.length]!);
      return oval(x, y + 4, 56, 10, '#2b1838', 0.2) + glass(x, y, colour);
    });
    const plate = width * r.between(0.24, 0.7);
    // The hand goes 66 to the right of the glass at index floor(count / 2): with 6 glasses and a
    // step of 200 that is 700 + 66 = 766. It comes last, in front of glasses and plate.
    return (
      box(0, 0, width, height, ink(wall)) +
      dot(width * 0.5, height * 0.1, height * 0.5, '#ffd98a', 0.12) +
      bottles.join('') +
      box(0, y - 8, width, height, ink('#c98a5f')) +
      box(0, y + 34, width, height, ink(mix(wall, '#2b1838', 0.4))) +
      line(draw`M0 ${y + 12}H${width}`, '#ffffff', 4, '', 0.3) +
      flight.join('') +
      oval(plate, height * 0.94, 120, 17, ink('#fffaf2')) +
      beads(draw`M${plate - 70} ${height * 0.925}h64`, ink('#7b8f45'), 22, 21) +
      path(draw`M${plate + 10} ${height * 0.935}l74 -30v30Z`, ink('#f2cf6a')) +
      hand(stage, step * (Math.floor(count / 2) + 0.5) + 66, y - 60, -24, HOST, '#d9a07c')
    );
  };

export const glasses = onACounter(stemmed, FLIGHTS);
export const drams = onACounter(short, [
  ['#f2d98a', '#e8b04a', '#c97f2f', '#b8682f', '#9a5a2f'],
  ['#fffaf0', '#f6f0dc', '#f6e3b0', '#f0d58a', '#e8c46a'],
]);
