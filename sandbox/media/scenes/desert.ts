/*
 * Paints an evening in the dunes as one SVG string, from the sky to a campfire in front. The sand
 * comes in separate layers, with animals and walkers drawn between them so that nearer sand can
 * cover them. The group around the fire hangs on two anchors, its x and the floor height.
 */
import { box, dot, draw, line, mix, path, type Random } from '../pen';
import { HOST, sitterOnGround, tour } from '../people';
import type { Scene, Stage } from '../stage';
import { hills, sky } from '../weather';

/** A ridge of sand with its bright and its dark side. */
function dune({ width, height, ink }: Stage, y: number, crest: number, rise: number, colour: string) {
  // The first shape is the whole ridge down to the bottom. The second repeats its right-hand edge
  // backwards and darkens everything to the right of a line falling from the crest, so changes to
  // that edge must be made in both. The crest lies at y - rise.
  return (
    path(
      draw`M0 ${y + 20}Q${crest * 0.5} ${y} ${crest} ${y - rise}Q${crest + (width - crest) * 0.5} ${y - 6} ${width} ${y + 10}V${height}H0Z`,
      ink(colour),
    ) +
    path(
      draw`M${crest} ${y - rise}Q${crest - 30} ${y + 40} ${crest - 130} ${height}H${width}V${y + 10}Q${crest + (width - crest) * 0.5} ${y - 6} ${crest} ${y - rise}Z`,
      ink(mix(colour, '#8a3f5f', 0.3)),
    )
  );
}

/**
 * Drawn with its hooves at 0 and scaled by size / 60. A random draw makes the horizontal scale
 * negative half the time, which turns the animal round without moving it from x.
 */
const oryx = (stage: Stage, r: Random, x: number, y: number, size: number) =>
  draw`<g transform="translate(${x} ${y})scale(${(r.chance(0.5) ? -1 : 1) * (size / 60)} ${size / 60})">${line('M-20 -26V0M-13 -26V0M14 -26V0M21 -26V0', stage.ink('#5b3a3f'), 4)}${path('M-26 -44Q0 -50 24 -46L34 -62L44 -58L40 -48L28 -26Q0 -20 -24 -26Z', stage.ink('#fffaf2'))}${line('M36 -60L18 -98M40 -60L26 -100', stage.ink('#3b2b3f'), 2.4)}</g>`;

/** Dunes in the evening, somebody with horns, and a fire that has just been lit. */
export const dunes: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.56;
  const fire = width * 0.32;
  const floor = height * 0.92;
  // The right sitter is scaled by -1.5 across, so both face the fire from 126 away, about the
  // middle of their rugs. Glow and flames pass their colours directly instead of through ink,
  // unlike the logs, so they stay the same on every stage.
  return (
    sky(stage, y) +
    hills(stage, r, y + 10, 60, ink('#d98a78', 0.4)) +
    dune(stage, y + 20, width * 0.66, 90, '#f0b27a') +
    oryx(stage, r, width * 0.82, y + 66, 58) +
    oryx(stage, r, width * 0.9, y + 78, 64) +
    dune(stage, height * 0.76, width * 0.24, 70, '#e89a62') +
    tour(stage, r, width * 0.62, height * 0.84, 96, 2, true) +
    path(draw`M0 ${height * 0.9}Q${width * 0.4} ${height * 0.8} ${width} ${height * 0.93}V${height}H0Z`, ink('#f6c891')) +
    box(fire - 190, floor - 4, 130, 14, ink('#a82f45'), 6) +
    box(fire + 60, floor - 4, 130, 14, ink('#2f7f86'), 6) +
    draw`<g transform="translate(${fire - 126} ${floor - 4})scale(1.5)">${sitterOnGround(stage, r, HOST)}</g>` +
    draw`<g transform="translate(${fire + 126} ${floor - 4})scale(-1.5 1.5)">${sitterOnGround(stage, r)}</g>` +
    dot(fire, floor - 20, 74, '#ffd98a', 0.25) +
    line(
      draw`M${fire - 32} ${floor + 6}L${fire + 30} ${floor - 8}M${fire + 32} ${floor + 6}L${fire - 30} ${floor - 8}`,
      ink('#7b4a3f'),
      10,
    ) +
    path(
      draw`M${fire - 24} ${floor - 6}Q${fire - 30} ${floor - 44} ${fire - 4} ${floor - 74}Q${fire + 6} ${floor - 50} ${fire + 16} ${floor - 56}Q${fire + 34} ${floor - 28} ${fire + 22} ${floor - 6}Z`,
      '#f28a3a',
    ) +
    path(
      draw`M${fire - 11} ${floor - 6}Q${fire - 14} ${floor - 30} ${fire + 2} ${floor - 42}Q${fire + 18} ${floor - 24} ${fire + 11} ${floor - 6}Z`,
      '#ffe08a',
    )
  );
};
