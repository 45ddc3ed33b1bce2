/*
 * Draws a table seen from above with one thing being made on it, and returns the picture as a
 * string of SVG markup. The ground comes first, then the bowls, a shadow, the thing and one or two
 * hands; whatever stands later in the string lies on top. The exported table wraps the imported
 * drawings in Scenes when the module loads, but nothing is painted until a Scene is called with a
 * stage and a random source.
 */
import { DISHES, type Dish } from '../food';
import { tabletop } from '../furniture';
import { MADE_BY_HAND } from '../made-by-hand';
import { MADE_OF_FOOD } from '../made-of-food';
import { box, dot, draw, line, mix, oval, strewn, type Random } from '../pen';
import { hand, HOST } from '../people';
import { underLamp, type Scene, type Stage } from '../stage';

/**
 * Shares of width and height. The order matters: bowls takes the first two, three or four, so the
 * first pair has to be in opposite corners for the smallest set to spread across the table.
 */
const SPOTS = [
  [0.09, 0.2],
  [0.93, 0.84],
  [0.1, 0.86],
  [0.9, 0.14],
] as const;

/** Small bowls at the edge of the table: flour, oil, herbs; or paint, glue and pins. */
const bowls = ({ width, height, ink }: Stage, r: Random, fillings: readonly string[]) =>
  SPOTS.slice(0, 2 + Math.floor(r() * 3))
    .map(([x, y], i) => {
      const size = r.between(48, 74);
      // The random shift of up to 2 comes on top of i, and the modulo wraps it round the list, so
      // two bowls may get the same filling.
      const filling = fillings[(i + Math.floor(r() * 3)) % fillings.length]!;
      return (
        dot(width * x + 5, height * y + 9, size, '#2b1838', 0.15) +
        dot(width * x, height * y, size, ink(r.pick(['#fffaf2', '#3f7f8f', '#d9785f', '#f2b84b']))) +
        dot(width * x, height * y, size * 0.8, ink(filling)) +
        strewn(
          r,
          width * x - size * 0.4,
          height * y - size * 0.4,
          size * 0.8,
          size * 0.8,
          9,
          ink(mix(filling, '#fff6e6', 0.5)),
          8,
          0.8,
        )
      );
    })
    .join('');

/** One thing that is being made, large in the middle, and the hands of the two who are at it. */
const making =
  (thing: Dish, fillings: readonly string[], ground: (stage: Stage, r: Random) => string, reach = 100): Scene =>
  (outside, r) => {
    const stage = underLamp(outside);
    const { width, height, ink } = stage;
    // reach is how many of the thing's own units fill the space it gets. On 1000 by 600 the
    // smaller bound is 252, so the scale is 2.52 for a reach of 100 and about 2.03 for 124, and
    // both come out equally large.
    const size = Math.min(height * 0.42, width * 0.32) / reach;
    const x = width * r.between(0.44, 0.5);
    const y = height * 0.52;
    const turn = Math.round(r.between(-12, 12));
    return (
      ground(stage, r.fork('ground')) +
      bowls(stage, r.fork('bowls'), fillings) +
      oval(x + 10, y + 18, size * reach * 0.92, size * reach * 0.8, '#2b1838', 0.16) +
      draw`<g transform="translate(${x} ${y})scale(${size})rotate(${turn})">${thing(ink, r.fork('thing'))}</g>` +
      hand(stage, x + size * 96, y - size * 40, r.between(-34, -14), HOST, r.pick(['#d9a07c', '#f0c0a0', '#a86f52'])) +
      (r.chance(0.6)
        ? hand(stage, x - size * 92, y + size * 56, r.between(138, 158), r.pick(['#f2b84b', '#3f7f8f', '#8fb59a']), '#8a5741')
        : '')
    );
  };

/** A worktop with the traces of the afternoon on it. */
const worktop = ({ width, height, ink }: Stage, r: Random) => {
  const wood = r.pick(['#d9b08a', '#c98f6f', '#9fb8b0', '#e3c39f', '#8f7f9a', '#d99a8a']);
  return (
    box(0, 0, width, height, ink(wood)) +
    line(Array.from({ length: 5 }, (_, i) => draw`M0 ${(i + 0.6) * height * 0.2}H${width}`).join(''), '#2b1838', 2.4, '', 0.12) +
    strewn(r, 0, 0, width, height, Math.round(width / 16), ink('#fff9ee'), 6, 0.7)
  );
};

const KITCHEN = ['#fff6e0', '#d8392f', '#7fae5a', '#f2b84b', '#8a5138', '#e8a05a'];
const STUDIO = ['#d8492f', '#2f7f86', '#f2b84b', '#35503f', '#7b3a8a', '#fffaf2'];

const scenesOf = (things: Readonly<Record<string, Dish>>, make: (thing: Dish) => Scene) =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [name, make(thing)]));

/** By the name of what is made: "pizza", "croissants", "mask". */
export const MAKING: Readonly<Record<string, Scene>> = {
  ...scenesOf(DISHES, (thing) => making(thing, KITCHEN, tabletop)),
  ...scenesOf(MADE_OF_FOOD, (thing) => making(thing, KITCHEN, tabletop, 124)),
  ...scenesOf(MADE_BY_HAND, (thing) => making(thing, STUDIO, worktop, 124)),
};
