/*
 * Holds the cities of both top-five lists, with picture name, text key and path derived from a few
 * words each.
 */
import type { TextKey } from 'core/i18n/translator';

/** A city that one list recommends. */
export interface TopFiveCity {
  name: string;
  image: string;
  description: TextKey;
  link: string;
}

/**
 * Paris in france gives "ff-paris" and "/experiences/france/paris/family-friendly/". The name goes
 * into the path unhyphenated, so it has to be a single word.
 */
const withKids = (name: string, country: string): TopFiveCity => ({
  name,
  image: `ff-${name.toLowerCase()}`,
  description: `Homepage.Top5WithKids.${name}` as TextKey,
  link: `/experiences/${country}/${name.toLowerCase()}/family-friendly/`,
});

/**
 * Hong Kong needs its own image and place; its text key ends in "Hong-Kong", as the first space
 * becomes a hyphen.
 */
const forFoodies = (name: string, image: string, place: string): TopFiveCity => ({
  name,
  image: `food-${image}`,
  description: `Homepage.Top5ForFoodies.${name.replace(' ', '-')}` as TextKey,
  link: `/experiences/${place}/tours/food-tours/`,
});

export const TOP5_WITH_KIDS = [
  withKids('Paris', 'france'),
  withKids('Rome', 'italy'),
  withKids('Barcelona', 'spain'),
  withKids('Porto', 'portugal'),
  withKids('Budapest', 'hungary'),
];

export const TOP5_FOR_FOODIES = [
  forFoodies('Madrid', 'madrid', 'spain/madrid'),
  forFoodies('Hong Kong', 'hk', 'hong-kong/hong-kong'),
  forFoodies('Rome', 'rome', 'italy/rome'),
  forFoodies('Kuala Lumpur', 'kl', 'malaysia/kuala-lumpur'),
  forFoodies('Milan', 'milan', 'italy/milan'),
];
