/*
 * Holds the goals as plain data, together with the shape that each has to have. The page for
 * sustainability turns every entry into a route by its `id` and hands the whole entry to the modal
 * as props. Adding an entry is therefore enough for a new address, and renaming a field changes
 * what the modal receives.
 */
import { settings } from 'core/settings';

/**
 * Every field is required, so the compiler reports an entry that lacks one.
 */
export interface SustainabilityGoal {
  /** In its address. */
  id: string;
  /**
   * Ends with its own full stop; the texts are kept here as they are to be read, in English only.
   */
  title: string;
  intro: string;
  /**
   * One plain string without markup or paragraphs.
   */
  text: string;
  image: string;
  /**
   * Says what can be seen in the picture, for readers who can't see it; it has to change along
   * with `image`.
   */
  imageAlt: string;
  /**
   * Their number may differ: the first goal has three, the others have four.
   */
  actionPoints: readonly string[];
}

/**
 * Takes the bare name of a file: `rome-market` becomes `website/sustainability/rome-market.png`
 * below the base for pictures. No slash is put in between, and other formats than PNG don't fit.
 */
const picture = (name: string) => `${settings.pictures}website/sustainability/${name}.png`;

/**
 * An `id` has to be unique, since two equal ones would make two routes with the same path.
 * Changing one breaks links to the old address.
 */
export const SUSTAINABILITY_GOALS: readonly SustainabilityGoal[] = [
  {
    id: 'reduce-impact-tourism-climate-change',
    title: 'Reduce the Impact of Tourism on Climate Change.',
    intro: 'The less a day in the city weighs, the longer the city can have visitors.',
    text: "Most of a trip's emissions are made on the way there, and we can't walk to Rome for you. What happens once you've arrived is up to your host and you. Nearly all of our tours are done on foot, by bicycle or by tram. They are short, they begin where you are, and they buy from the shop around the corner. What can't be avoided, we measure and balance.",
    image: picture('lisbon-bicycle'),
    imageAlt: 'A host and a guest cycling past the houses of a town',
    actionPoints: [
      'Every tour of ours is balanced, at no extra cost',
      'Hosts are asked to plan without a car wherever legs, pedals or rails will do',
      'Our own office runs on wind, and its people come by bicycle',
    ],
  },
  {
    id: 'maximize-local-benefits',
    title: 'Maximize Local Benefits.',
    intro: 'What you spend in a city should stay in that city.',
    text: 'A tour is a small business with one owner: the person who walks beside you. They set the price, and by far the largest part of it is theirs. They take you to a baker they know by name, not to a counter that pays for customers. So your afternoon feeds a street and not a chain. And the street remembers you.',
    image: picture('rome-market'),
    imageAlt: 'People talking at the stalls of a covered market',
    actionPoints: [
      'Hosts decide for themselves what they offer and what it costs',
      'No host takes a commission from a shop or a restaurant',
      'We show small neighborhoods as prominently as famous squares',
      'New hosts learn the trade from hosts of their own city, free of charge',
    ],
  },
  {
    id: 'respect-and-protect',
    title: 'Respect & Protect.',
    intro: 'A city is somebody’s home, and so is a forest.',
    text: 'Places get worn out by those who love them. That is why our groups are never larger than a dinner party, and why a host will lead you around the back when the front is full. They know when the neighbors sleep and which path the birds need for themselves. Animals are looked at, not touched. Whoever lives there has the last word.',
    image: picture('kyoto-garden'),
    imageAlt: 'Two visitors on a bench in a quiet garden',
    actionPoints: [
      'Private groups only, so that no square is filled by us',
      'Nothing with captive animals, in any city',
      'Routes are changed when residents ask for it',
      'Every host signs what they promise to their city',
    ],
  },
];
