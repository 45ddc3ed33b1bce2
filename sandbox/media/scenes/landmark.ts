/*
 * Paints a place's first landmark large behind a paved square, with the tour in front. Horizon,
 * skyline and grove come first, the pavement then covers the landmark's foot, and the people
 * follow.
 */
import { city, pavement } from '../backdrop';
import { isTower, landmark } from '../landmarks';
import { draw, line, mix, path, strewn } from '../pen';
import { crowd, tour } from '../people';
import { flowers, grove, tree } from '../plants';
import type { Scene } from '../stage';
import { hills, lantern, sky } from '../weather';

/** What everybody comes for, right in front of the tour. */
export const upClose: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.74;
  // Drawn before the other random choices; the tour picks its own x at the very end, so it isn't
  // tied to the landmark.
  const x = width * r.between(0.4, 0.6);
  // Towers get a scale of 1.4 and other landmarks 2.1. The landmark stands at y + 6 and the
  // pavement starts at y + 4, so no gap shows beneath it.
  return (
    sky(stage, y) +
    hills(stage, r, y, 90, ink(mix(place.stone, '#7a5f96', 0.5), 0.5)) +
    city(stage, r, y, 0.7, 0.5, 0.2) +
    grove(stage, r, 0, width, y + 4, 110, Math.round(width / 150), 0.24) +
    landmark(stage, place.landmarks[0], x, y + 6, isTower(place.landmarks[0]) ? 1.4 : 2.1, 0) +
    path(draw`M0 ${y + 4}H${width}V${height}H0Z`, pavement(stage)) +
    line(draw`M0 ${y + 40}H${width}M0 ${y + 92}H${width}`, ink('#7b4a63'), 3, '', 0.14) +
    crowd(stage, r, width * 0.06, width * 0.94, y + 26, 52, Math.round(width / 130)) +
    tree(stage, place.trees[0], width * 0.05, height * 0.92, 330) +
    tree(stage, place.trees.at(-1)!, width * 0.96, height * 0.9, 290) +
    lantern(stage, width * 0.84, height * 0.9, 120) +
    flowers(stage, r, width * 0.16, height * 0.97, 80) +
    strewn(r, 0, height * 0.94, width, 40, Math.round(width / 40), ink('#f6b3bd'), 7, 0.8) +
    tour(stage, r, width * r.between(0.3, 0.7), height * 0.95, 138, 3)
  );
};
