/*
 * Draws single moments of short looping films as SVG. The caller names a film and a time; frame
 * looks up its place, hour and play function, builds the stage and lets that function draw
 * everything afresh. Nothing is remembered between frames: motion comes from time alone, and the
 * same seeds are used again for each moment so that people and houses stay as they are. Movements
 * have to end where they began for the loop to close.
 */
import { city, pavement, railing } from '../backdrop';
import { bust } from '../faces';
import { DISHES, type Dish } from '../food';
import type { Hour } from '../light';
import { MADE_BY_HAND } from '../made-by-hand';
import { box, dot, draw, line, oval, path, put, randomOf, STROKES, type Random } from '../pen';
import { bicycle, HOST, looks, passer, sitter } from '../people';
import { flowers } from '../plants';
import { placeOf } from '../places';
import { stageOf, underLamp, type Drawing, type Stage } from '../stage';
import { vessel } from '../vessels';
import { lamps, onTheShore, sky } from '../weather';

/** How long a film lasts before it starts anew, in seconds. */
export const LENGTH = 8;

/**
 * Swings between -1 and 1, times being the number of full swings per film. It has to be a whole
 * number, or the picture jumps at the restart. With 2 swings, the first peak comes after 1 second.
 */
const wave = (time: number, times: number, shift = 0) => Math.sin(((time / LENGTH) * times + shift) * Math.PI * 2);
/**
 * Turns a drawing by degrees about the point x, y, which stays still; people are given a point at
 * their feet and lanterns one at the top.
 */
const leaning = (x: number, y: number, turn: number, drawn: string) =>
  `<g transform="rotate(${turn.toFixed(2)} ${Math.round(x)} ${Math.round(y)})">${drawn}</g>`;

/** A host with a guitar on the quay, and whoever has stopped to listen. */
function song(outside: Stage, r: Random, time: number): string {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  const floor = height * 0.78;
  const x = width * 0.5;
  // Share of the boat's crossing. It starts at 0.2, so the boat is already in view on the poster,
  // and wraps after 6.4 seconds, when its x jumps from 1.2 to -0.2 of the width, outside the
  // picture both times.
  const sail = (0.2 + time / LENGTH) % 1;
  // Each listener sways a fifth of a swing after the previous one, so they do not move in step.
  const guests = [0.14, 0.26, 0.76, 0.88].map((at, i) => {
    const foot = height * (0.93 + (i % 2) * 0.04);
    return leaning(width * at, foot, wave(time, 4, i * 0.2) * 1.6, passer(stage, r, width * at, foot, 230 + (i % 2) * 22));
  });
  // Forked under the same name as the sitter below, so that the hands drawn separately match the
  // host's skin.
  const { skin } = looks(stage, r.fork('host'), HOST);
  const strum = wave(time, 16) * 13;
  const guitar =
    path('M-30 -12Q-30 -30 -12 -27Q-4 -24 2 -26Q16 -30 17 -15Q18 -2 4 -3Q-4 -4 -10 0Q-30 6 -30 -12Z', ink('#d98a3f')) +
    dot(-5, -14, 5.4, ink('#5b2f35')) +
    line('M2 -13L56 -19', ink('#7b3f35'), 4.6) +
    line('M56 -19L64 -20', ink('#5b2f35'), 7) +
    line('M-18 -11L56 -19', '#ffffff', 0.7, '', 0.6);
  // The player is later enlarged 2.9 times, so the sitter is first shrunk by 1 / 2.9 and ends up
  // at its own size of 290. The strumming arm goes last, over the guitar, and turns about the
  // shoulder.
  const player =
    line('M-14 2V40M14 2V40M-14 24H14', ink('#7b4a4f'), 4) +
    box(-20, -1, 40, 6, ink('#a8704f'), 2) +
    line('M-2 -3L30 -2L33 38h7', ink('#3f4f7f'), 12) +
    line('M-4 -2L20 4L17 40h7', ink('#4b5c8f'), 12) +
    put(0, 0, 1 / 2.9, sitter(stage, r.fork('host'), 0, 0, 290, HOST, false)) +
    guitar +
    dot(25, -16, 3.8, skin) +
    leaning(-12, -32, strum, line('M-10 -33Q-24 -20 -9 -13', ink('#c91266'), 7.4) + dot(-6, -12, 3.8, skin));
  // Each note rises 210 in 4 seconds, a quarter of the way apart from the next. Its opacity is 0
  // at both ends of the climb, which hides the jump back down.
  const notes = [0, 1, 2, 3].map((i) => {
    const share = (time / (LENGTH / 2) + i / 4) % 1;
    const left = x + 70 + i * 22 + Math.sin(share * 7 + i) * 18;
    const top = floor - 190 - share * 210;
    const faint = Math.sin(share * Math.PI);
    return (
      oval(left, top, 10, 7.5, '#fff6da', faint) + line(draw`M${left + 8} ${top - 2}v-36q6 10 16 10`, '#fff6da', 4, '', faint)
    );
  });
  return (
    sky(outside, y) +
    onTheShore(outside, y, city(outside, r, y, 1.2, 0.2, 0.64)) +
    vessel(outside, r.fork('boat'), width * (sail * 1.4 - 0.2), y + 62, 150, place.vessel, false) +
    box(0, floor, width, height, pavement(outside)) +
    line(draw`M0 ${floor + 40}H${width}M40 ${floor + 84}H${width}`, ink('#3b2b4f'), 3, '90 5', 0.14) +
    railing(outside, -10, floor + 4, width + 20, 88) +
    leaning(
      x,
      0,
      wave(time, 2) * 0.5,
      lamps(outside, -40, height * 0.1, width + 80, 44) + lamps(outside, -40, height * 0.2, width + 80, 34),
    ) +
    notes.join('') +
    guests.join('') +
    oval(x, height * 0.965, 130, 13, '#2b1838', 0.2) +
    leaning(x, height * 0.9, wave(time, 4) * 1.4, put(x, height * 0.775, 2.9, player)) +
    flowers(stage, r, x - 150, height * 0.985, 74) +
    path(draw`M${x + 120} ${height * 0.97}q0 -22 34 -22t34 22Z`, ink('#5b3f5a')) +
    oval(x + 154, height * 0.97, 46, 7, ink('#5b3f5a')) +
    oval(x + 154, height * 0.935, 26, 5, ink('#f2b84b'))
  );
}

/** A host who talks about what they love, in front of where they live. */
function greeting(outside: Stage, r: Random, time: number, host: string, love: (stage: Stage) => string): string {
  const { width, height } = outside;
  const y = height * 0.74;
  const size = height / 76;
  const x = width * 0.34;
  // The mouth rests at the start and the end, so the last frame matches the first. In between it
  // changes every 0.2 seconds: at 1.0 the count is 5, odd and open; at 1.2 it is 6 and smiling.
  const isTalking = time > 0.6 && time < LENGTH - 0.8;
  const mouth = isTalking && Math.floor(time * 5) % 2 ? 'surprise' : 'bigSmile';
  const bubble =
    path(
      'M-150 -126H150Q176 -126 176 -100V86Q176 112 150 112H-76L-176 158L-128 112H-150Q-176 112 -176 86V-100Q-176 -126 -150 -126Z',
      '#ffffff',
    ) + leaning(0, 0, wave(time, 3) * 4, love(underLamp(outside)));
  // With size at a 76th of the height, a height of 760 puts the bust's origin 320 left of x and
  // 130 from the top. It leans about the bottom edge, so the movement grows towards the head.
  return (
    sky(outside, y) +
    city(outside, r, y, 1.3, 0.2, 0.7) +
    box(0, y, width, height, pavement(outside)) +
    leaning(width / 2, 0, wave(time, 2) * 0.5, lamps(outside, -40, height * 0.08, width + 80, 40)) +
    leaning(x, height, wave(time, 2) * 1.5, put(x - 32 * size, height - 63 * size + wave(time, 5) * 3, size, bust(host, mouth))) +
    put(width * 0.74, height * 0.42, 1.1 + wave(time, 2) * 0.03, bubble)
  );
}

/**
 * Returns a function because the stage is not known until the bubble is drawn. The random source
 * is made anew at each call, so the dish looks the same in every frame.
 */
const above =
  (thing: Dish, size: number) =>
  ({ ink }: Stage) =>
    put(0, -6, size, thing(ink, randomOf('love')));

/** Who has made a film, by the name in its address; the first one's is everybody else's. */
const FILMS: Readonly<Record<string, { place: string; hour: Hour; play: (stage: Stage, r: Random, time: number) => string }>> = {
  'duarte-pinheiro': { place: 'lisbon', hour: 'violet', play: song },
  'bruno-almeida': { place: 'barcelona', hour: 'gold', play: song },
  'giulia-ferri': {
    place: 'rome',
    hour: 'rose',
    play: (stage, r, time) => greeting(stage, r, time, 'giulia', above(DISHES.pizza, 1.02)),
  },
  'sanne-visser': {
    place: 'amsterdam',
    hour: 'mint',
    play: (stage, r, time) =>
      greeting(stage, r, time, 'sanne-visser--light', (lit) => put(0, 84, 2, bicycle(lit, randomOf('love'), '#e71575'))),
  },
  'eliska-novakova': {
    place: 'prague',
    hour: 'gold',
    play: (stage, r, time) => greeting(stage, r, time, 'eliska-novakova--light', above(MADE_BY_HAND.puppet, 0.86)),
  },
};
/**
 * Keys keep the order in which they are written, and the first is the fallback for an address that
 * matches none. Moving another entry to the top changes that default.
 */
export const FILM_NAMES = Object.keys(FILMS);
/** The film that an address like "hosts/giulia-ferri" means. */
export const filmNameOf = (id: string) => FILM_NAMES.find((name) => id.endsWith(name)) ?? FILM_NAMES[0]!;

/** One moment of a film; the first is its poster. */
export function frame(name: string, time: number, shape: number): Drawing {
  // The name must be a key of FILMS, such as filmNameOf returns; an unknown one throws here.
  const { place, hour, play } = FILMS[name]!;
  const stage = stageOf(placeOf(place), hour, shape, randomOf(`film/${place}`));
  // The play function gets a fresh source with the same seed at every time. A draw made only at
  // some times would shift all later ones and make the scenery flicker.
  return { width: stage.width, height: stage.height, drawn: STROKES + play(stage, randomOf(`film/${name}`), time) };
}
