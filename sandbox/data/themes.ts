/**
 * What guests get with a kind of experience, in sentences to choose from. {host} is the host's first name, {first} and
 * {last} are the first and the last stop.
 */
interface Theme {
  /** The first is always included. */
  readonly included: readonly string[];
  readonly notIncluded: readonly string[];
  readonly highlights: readonly string[];
}

const themes = {
  eat: {
    included: [
      'Everything you taste on the way',
      'Enough to skip the next meal',
      'Water, and a napkin when it matters',
      'One drink of your choice',
      'Coffee, standing or sitting',
      'Something sweet at the end',
      'A list of addresses for the days after',
      'Vegetarian choices at every stop',
      "A paper bag for what you can't finish",
    ],
    notIncluded: [
      'Second helpings',
      'Extra drinks',
      'What you buy to take home',
      'The way to the first stop',
      'A tip, if you feel like it',
    ],
    highlights: [
      'Eat where the menu has no pictures',
      'Come hungry. {first} takes care of the rest',
      'Meet the people behind the counter, by name',
      'Taste first, ask what it was afterwards',
      "Go at your pace: your party, and nobody else's",
      "Tell {host} what you don't eat, and never hear of it again",
    ],
  },
  walk: {
    included: [
      'A private tour, only your party and {host}',
      'Coffee or tea on the way',
      "A map with {host}'s notes on it",
      "Answers by message for as long as you're in town",
      'A small snack halfway',
      'An umbrella, should it come to that',
    ],
    notIncluded: ['Entrance fees', 'Lunch', 'Getting to the meeting point', 'Souvenirs', 'Anything you order after the coffee'],
    highlights: [
      'Change the route whenever you like',
      'Find out where {host} goes on a day off',
      '{last} at the right time of day',
      'Side streets first, sights second',
      "Ask the questions you'd never ask with twenty people listening",
      'Know your way around by the end of it',
    ],
  },
  night: {
    included: [
      'A private evening, only your party and {host}',
      'One drink along the way',
      'Something to eat on the way',
      'The walk back to a street with taxis',
      'Stories that {host} swears are true',
      "A torch, where it's needed",
    ],
    notIncluded: ['Further drinks', 'Dinner', 'A taxi home', 'Entrance to clubs'],
    highlights: [
      'The same streets, and nobody in them',
      'See the city once the day trippers have left',
      'End the evening where people who live here do',
      'Go out with somebody whom the doormen know',
      'No need to plan the way home: {host} has done that',
    ],
  },
  museum: {
    included: [
      'Entrance tickets, booked for your time',
      'A private guide in {host}',
      'A break when your feet ask for it',
      'Postcards of what you liked best',
      'The reservation fee',
    ],
    notIncluded: ['The cloakroom', 'Special exhibitions', 'Food and drink', "Audio guides. You won't miss them"],
    highlights: [
      'Walk in while the others stand in line',
      'See less, and remember it',
      'Time to sit down in front of the best one',
      'Leave before it becomes too much',
      "Let {host} explain what the labels don't say",
      'Children welcome, questions too',
    ],
  },
  trip: {
    included: [
      'The journey there and back',
      "Lunch, and it isn't a sandwich",
      'Water and fruit for the road',
      'Entrance fees on the way',
      "A towel, if there's a chance of a swim",
      'Stops for pictures, as many as you want',
    ],
    notIncluded: ['Wine with lunch', 'Travel insurance', 'Dinner', 'Souvenirs', 'Good weather'],
    highlights: [
      'Be there before the coaches are',
      'Stop wherever you say "oh, look"',
      'Have lunch with people whom {host} has known for years',
      'Out in the country, and back in time for dinner',
      "Sit back: the way is {host}'s business",
    ],
  },
  photo: {
    included: [
      'Help with your camera or phone',
      'Ten edited pictures within a week',
      'Coffee once the light has gone',
      'A loan camera, if you ask for it',
    ],
    notIncluded: ['Prints', 'Memory cards', 'Transport between the spots'],
    highlights: [
      'Stand in the right place at the right minute',
      'Learn three things, not thirty',
      'Get into the picture yourself for once',
      "Views that aren't on any postcard",
      'Works with any telephone',
    ],
  },
  shop: {
    included: [
      "{host}'s eye, and honest opinion",
      'Coffee between two shops',
      'Help with haggling',
      'Discounts that only neighbours get',
      'Somebody to carry the second bag',
    ],
    notIncluded: ['What you buy', 'Lunch', 'Shipping', 'Excess baggage'],
    highlights: [
      'Buy from those who made it',
      'See the back rooms, not only the counters',
      'Take home something that nobody else has',
      'Hear "no" when it doesn\'t suit you',
      'No commission: {host} is on your side',
    ],
  },
  drink: {
    included: [
      'Every glass, poured with care',
      'Bread, olives, something salty',
      "Water in between, and you'll need it",
      'A plate of cheese or ham',
      'Visits to the cellars',
      'Notes to take home',
    ],
    notIncluded: ['Bottles to take away', 'Dinner', 'The taxi that you should take afterwards'],
    highlights: [
      'Taste from the barrel, not from the shelf',
      'Talk to the people who make it',
      'Learn to say what you like, in plain words',
      'Nobody minds if you prefer the cheap one',
    ],
  },
  table: {
    included: [
      'Everything on the table, from beginning to end',
      'Wine, beer or something without',
      'The recipe you ask for',
      'Coffee, tea, a last small glass',
      "A box with what's left",
    ],
    notIncluded: ['The way there and back', 'Special bottles', "Doing the dishes. You're not allowed to"],
    highlights: [
      'Sit at a family table, not in a restaurant',
      'Eat what {host} would cook anyway',
      'See how people live behind the façades',
      'Bring the children. There are toys',
      'Stay as long as the talk is good',
    ],
  },
  cook: {
    included: [
      'All ingredients',
      'An apron to borrow',
      "The meal you've made",
      'A glass of wine for the cook',
      'The recipes, written so that they work at home',
    ],
    notIncluded: ['The way there and back', 'Bottles to take home', 'An excuse not to cook tomorrow'],
    highlights: [
      'Cook with the good knives',
      'Get your hands into it from the first minute',
      "Learn one dish so well that you'll make it again",
      "Sit down and eat what you've made",
      'Beginners and show-offs are equally welcome',
    ],
  },
  craft: {
    included: [
      'Material and tools',
      "An apron, and you'll want it",
      'Tea or coffee while it dries',
      'What you make, to take home',
      'Postage, where it has to be fired first',
    ],
    notIncluded: ['A second piece', 'Lunch', 'Patience. Bring some'],
    highlights: [
      'Make something with your own hands',
      "Work at {host}'s own bench",
      'Take home a thing with a story',
      'No talent needed, only sleeves that roll up',
      'Good for rainy days',
    ],
  },
  outdoors: {
    included: [
      '{host} as your private guide',
      'Everything you need to wear or hold',
      'Water and something to nibble',
      'A first-aid kit that nobody has needed yet',
      'Breakfast or a picnic, depending on the hour',
      'Pictures of you looking brave',
    ],
    notIncluded: ['Sports insurance', 'Shoes. Wear good ones', 'Lunch', 'A massage afterwards'],
    highlights: [
      'Get out of the city without going far',
      'Go at the speed of the slowest',
      "Be at {last} when it's at its best",
      'Let {host} look after the way',
      'Earn your next meal',
    ],
  },
  online: {
    included: [
      'A private video call with {host}',
      'The link, an hour ahead',
      'A shopping list or reading tips beforehand',
      'Time for your questions',
      'The recipe or the notes afterwards',
    ],
    notIncluded: ['Ingredients and tools', 'A stable connection', 'The washing-up'],
    highlights: [
      'No travel, no queue, slippers allowed',
      'Invite family from three countries to one table',
      "Your own group, with nobody you don't know",
      'Interrupt {host} at any time',
      'Cameras on or off, as you like',
      'Live, so things may go wrong in an interesting way',
      'Good for birthdays that have to happen far apart',
      'A look at how {host} lives',
      'Keep the evening, skip the flight',
      'One ticket covers everybody on your sofa',
    ],
  },
} satisfies Record<string, Theme>;

export type ThemeName = keyof typeof themes;
export const THEMES: Readonly<Record<ThemeName, Theme>> = themes;

/** What comes with a mark of the texts. */
export const INCLUDED_WITH: Readonly<Record<string, string>> = {
  car: 'A comfortable car, with {host} at the wheel, fuel and tolls included',
  bike: 'A bicycle that fits, and a helmet if you want one',
  boat: 'The boat trip',
  scooter: 'The ride, helmet included',
  tuktuk: 'All rides by tuk-tuk',
  transit: 'Tickets for bus, tram and train',
};
