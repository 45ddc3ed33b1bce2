import { city, pavement, railing } from '../backdrop';
import { box, dot, draw, line, oval, path, put, randomOf, STROKES, type Random } from '../pen';
import { HOST, looks, passer, sitter } from '../people';
import { flowers } from '../plants';
import { placeOf } from '../places';
import { stageOf, underLamp, type Drawing, type Stage } from '../stage';
import { vessel } from '../vessels';
import { lamps, onTheShore, sky } from '../weather';

/** How long the film lasts before it starts anew, in seconds. */
export const LENGTH = 8;

const wave = (time: number, times: number, shift = 0) => Math.sin(((time / LENGTH) * times + shift) * Math.PI * 2);
const leaning = (x: number, y: number, turn: number, drawn: string) =>
  `<g transform="rotate(${turn.toFixed(2)} ${Math.round(x)} ${Math.round(y)})">${drawn}</g>`;

/** A host with a guitar on the quay, and whoever has stopped to listen. */
function song(outside: Stage, r: Random, time: number): string {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  const floor = height * 0.78;
  const x = width * 0.5;
  const sail = (0.2 + time / LENGTH) % 1;
  const guests = [0.14, 0.26, 0.76, 0.88].map((at, i) => {
    const foot = height * (0.93 + (i % 2) * 0.04);
    return leaning(width * at, foot, wave(time, 4, i * 0.2) * 1.6, passer(stage, r, width * at, foot, 230 + (i % 2) * 22));
  });
  const { skin } = looks(stage, r.fork('host'), HOST);
  const strum = wave(time, 16) * 13;
  const guitar =
    path('M-30 -12Q-30 -30 -12 -27Q-4 -24 2 -26Q16 -30 17 -15Q18 -2 4 -3Q-4 -4 -10 0Q-30 6 -30 -12Z', ink('#d98a3f')) +
    dot(-5, -14, 5.4, ink('#5b2f35')) +
    line('M2 -13L56 -19', ink('#7b3f35'), 4.6) +
    line('M56 -19L64 -20', ink('#5b2f35'), 7) +
    line('M-18 -11L56 -19', '#ffffff', 0.7, '', 0.6);
  const player =
    line('M-14 2V40M14 2V40M-14 24H14', ink('#7b4a4f'), 4) +
    box(-20, -1, 40, 6, ink('#a8704f'), 2) +
    line('M-2 -3L30 -2L33 38h7', ink('#3f4f7f'), 12) +
    line('M-4 -2L20 4L17 40h7', ink('#4b5c8f'), 12) +
    put(0, 0, 1 / 2.9, sitter(stage, r.fork('host'), 0, 0, 290, HOST, false)) +
    guitar +
    dot(25, -16, 3.8, skin) +
    leaning(-12, -32, strum, line('M-10 -33Q-24 -20 -9 -13', ink('#c91266'), 7.4) + dot(-6, -12, 3.8, skin));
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

/** One moment of the film; the first is its poster. */
export function frame(time: number, shape: number): Drawing {
  const stage = stageOf(placeOf('lisbon'), 'violet', shape, randomOf('film'));
  return { width: stage.width, height: stage.height, drawn: STROKES + song(stage, randomOf('song'), time) };
}
