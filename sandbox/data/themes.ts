/**
 * What guests get with a kind of experience, in sentences to choose from. {host} is the host's first name, {first} and
 * {last} are the first and the last stop. What stands in brackets has to be so for a sentence to be true. The files in
 * "sentences" say the same in other languages.
 */
interface Theme {
  /** The first is always included. */
  readonly included: readonly string[];
  /**
   * Read this list against `included` and `INCLUDED_WITH`: what one of them grants, this one
   * mustn't deny, so the marks have to be chosen together. The mark `ticket` brings "Entrance,
   * booked in advance", and that is why "Entrance fees" in `walk` carries `[!ticket]`. Lunch is
   * left out under `[midday !lunch]`: it is worth a word only if the experience runs over midday
   * and no lunch comes with it. Where a new mark adds something to the price, look here for a
   * sentence that it turns into a contradiction.
   */
  readonly notIncluded: readonly string[];
  /** One of them joins those that an experience has of its own. */
  readonly highlights: readonly string[];
}

/**
 * The first sentence of each `included` carries no brackets, and has to stay so, because it is
 * used whatever the marks are. Each of the three lists in each theme also keeps at least one
 * sentence without a condition, so that no set of marks can empty it. Take an `outdoors`
 * experience with the marks `indoors` and `sports-leisure` and no others: of its ten highlights,
 * the four with `[!indoors]` in some form fall away, and so do those for `wildlife-nature` and
 * `early`. Four remain: the next meal, the beginners, the points and the legs.
 */
const themes = {
  eat: {
    included: [
      'Everything you taste on the way',
      'Enough to skip the next meal',
      'Water, and a napkin when it matters',
      'One drink of your choice',
      'Something sweet at the end',
      'A list of addresses for the days after',
      'Something else for you where an allergy gets in the way',
      "A bag for what you can't finish",
      'The names of the dishes, written down so that you can order them again',
    ],
    notIncluded: [
      'Second helpings',
      'Extra drinks',
      'What you buy to take home',
      'The way to the first stop [!pickup]',
      'A tip, if you feel like it',
      "Your next meal. You won't want one",
    ],
    highlights: [
      'Eat where the menu has no pictures',
      'Come hungry. {first} takes care of the rest',
      'Meet the people behind the counter, by name',
      'Taste first, ask what it was afterwards',
      "Go at your pace: your party, and nobody else's",
      "Tell {host} what you don't eat, and never hear of it again",
      'Learn to order it yourself, for the day after',
      'Small portions, so that you get to the last stop',
      'Stand, lean, sit: every place has its own rule',
    ],
  },
  walk: {
    included: [
      'A private tour, only your party and {host}',
      'Coffee or tea on the way [!early]',
      "A map with {host}'s notes on it",
      "Answers by message for as long as you're in town",
      'A small snack halfway',
      'An umbrella, should it come to that [!boat]',
      'A short list of places for tonight',
    ],
    notIncluded: [
      'Entrance fees [!ticket]',
      'Lunch [midday !lunch]',
      'Getting to the meeting point [!pickup]',
      'Souvenirs',
      'Whatever else you order on the way',
      'A tip. Nobody waits for one',
    ],
    highlights: [
      'Change the route whenever you like [!car !boat !transit]',
      'Find out where {host} goes on a day off',
      '{last} at the right time of day',
      'Side streets first, sights second [!car !boat !transit]',
      "Ask the questions you'd never ask with twenty people listening",
      'Know your way around by the end of it',
      'Sit down whenever somebody wants to',
      'Somebody to ask for as long as you stay',
      'No flag, no headset, no script',
      'See it with somebody who has to pay the rent here',
    ],
  },
  night: {
    included: [
      'A private evening, only your party and {host}',
      'One drink along the way',
      'Something to eat on the way',
      'The walk back to a street with taxis [!pickup]',
      'Stories that {host} swears are true',
      'An address for tomorrow night',
    ],
    notIncluded: [
      'Further drinks',
      'A taxi home [!pickup]',
      'Breakfast',
      'A lie-in. See to that yourself',
      'What you buy on the way',
    ],
    highlights: [
      'The same streets, and nobody in them [!transit]',
      'See the city once the day trippers have left',
      'End the evening where people who live here do',
      'Cool air, and lamps instead of sights',
      'No need to plan the way home: {host} has done that',
      'Stay up with somebody who knows when to stop',
      'Be where it begins, before it is full',
      'An evening that nobody has to organise',
    ],
  },
  museum: {
    included: [
      '{host} as your private guide',
      'A break when your feet ask for it',
      'Postcards of what you liked best',
      'A sheet with everything you saw, in the right order',
    ],
    notIncluded: [
      'The cloakroom',
      'Special exhibitions',
      'Food and drink',
      "An audio guide. You won't miss it",
      'The shop at the exit',
    ],
    highlights: [
      'Walk in while the others stand in line [ticket]',
      'See less, and remember it',
      'Time to stay in front of the best one',
      'Leave before it becomes too much',
      "Let {host} tell you what the labels don't say",
      'Children welcome, questions too [kids]',
      'Nobody tests you afterwards',
    ],
  },
  trip: {
    included: [
      'The journey there and back',
      "Lunch, and it isn't a sandwich [lunch]",
      'Breakfast on the way [early]',
      'Water and fruit for the road',
      'Stops for pictures, as many as you want [car]',
      'Seats on the side with the view [transit]',
    ],
    notIncluded: [
      'Drinks with lunch [lunch]',
      'Travel insurance',
      'Dinner [!overnight]',
      'Souvenirs',
      'Good weather',
      'What you buy because it was so cheap there',
    ],
    highlights: [
      'Be there before the coaches are',
      'Stop wherever you say "oh, look" [car]',
      'Meet people whom {host} has known for years',
      'Out in the country, and back in time for dinner [back]',
      "Sit back: the way is {host}'s business",
      'Go to sleep where it gets properly dark [overnight]',
      'Two days, one bag, no plans to make [overnight]',
      'Half of the fun is getting there [transit]',
      'The same view as on the postcard, and then the one next to it',
    ],
  },
  photo: {
    included: [
      'Help with your camera or phone',
      'Ten edited pictures within a week',
      'A loan camera, if you ask for it',
      'Three rules on a small card',
    ],
    notIncluded: ['Prints', 'Memory cards', 'Transport between the spots [!ride]', 'Models. You are one'],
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
      'Something to drink between two shops',
      'Help with the price',
      'Somebody to carry the second bag',
      'The addresses, so that you can go back for the other colour',
    ],
    notIncluded: ['What you buy', 'Lunch [midday !lunch]', 'Shipping', 'Excess baggage'],
    highlights: [
      'Buy from those who made it',
      'See the back rooms, not only the counters',
      'Take home something that nobody else has',
      'Hear "no" when it doesn\'t suit you',
      'No commission: {host} is on your side',
      'Nobody minds if you only look',
    ],
  },
  drink: {
    included: [
      'Every glass, poured with care',
      'Something salty to go with it',
      "Water in between, and you'll need it",
      'Notes to take home',
      'Lunch among the people who make it [lunch fullday]',
      'Something without alcohol for whoever drives',
    ],
    notIncluded: [
      'Bottles to take away',
      'Dinner [!lunch]',
      'The taxi that you should take afterwards [!pickup !car]',
      'The last glass, if you order it yourself',
    ],
    highlights: [
      'Taste from the barrel, not from the shelf [!evening]',
      'Talk to the people who make it',
      'Learn to say what you like, in plain words',
      'Nobody minds if you prefer the cheap one',
      'Spitting is allowed, and nobody will teach you to do it with style',
    ],
  },
  table: {
    included: [
      'Everything on the table, from beginning to end',
      'Something to drink with each course',
      'The recipe you ask for',
      'Coffee or tea, and time for it',
      "A box with what's left",
      'A place next to whoever tells the best stories',
    ],
    notIncluded: ['The way there and back', 'Flowers. Bring some, if you like', "Doing the dishes. You're not allowed to"],
    highlights: [
      'Sit at a family table, not in a restaurant',
      'Eat what {host} would cook anyway',
      'See how people live behind the front doors',
      'Bring the children. There are toys [kids]',
      'Stay as long as the talk is good',
    ],
  },
  cook: {
    included: [
      'All ingredients',
      'An apron to borrow',
      "The meal you've made, and something to drink with it",
      'The recipes, written so that they work at home',
      'A taste of whatever is being stirred',
      "A box for what you can't finish",
    ],
    notIncluded: [
      'The way there and back',
      'Bottles to take home',
      'An excuse not to cook tomorrow',
      'Your own knife. Leave it at home',
    ],
    highlights: [
      'Cook with the good knives',
      'Get your hands into it from the first minute',
      "Learn one dish so well that you'll make it again",
      'Beginners and show-offs are equally welcome',
      'Nobody stands about and watches',
      "Ask why, and you'll be told why",
      'Every mistake gets explained and then eaten',
      'A kitchen that is used every day',
      'Find out what to buy instead, where you live',
      'One cook, one stove, only your party',
    ],
  },
  craft: {
    included: [
      'Material and tools',
      "An apron, and you'll want it",
      'Something warm to drink in between',
      'What you make, to take home',
      'Help, before it is too late',
    ],
    notIncluded: ['A second piece', 'Lunch [midday !lunch]', 'Patience. Bring some'],
    highlights: [
      'Make something with your own hands',
      "Sit at {host}'s own bench",
      'Take home a thing with a story',
      'No talent needed, only sleeves that roll up',
      'Good for rainy days',
      'Old tools, and somebody who knows what each is for',
    ],
  },
  outdoors: {
    included: [
      '{host} as your private guide',
      'Everything you need to wear or hold',
      'Water and something to nibble',
      'A first-aid kit that nobody has needed yet',
      'Pictures of you looking brave',
      'Breakfast, and you will have earned it [early !indoors]',
    ],
    notIncluded: [
      'Insurance',
      'Shoes. Wear good ones [!water]',
      'Swimming things [water]',
      'Lunch [midday !lunch]',
      'A massage afterwards',
    ],
    highlights: [
      'Get out of the city without going far [!indoors !fullday]',
      'Go at the speed of the slowest [!indoors !water]',
      'Let {host} look after the way [!indoors]',
      'Earn your next meal',
      'Beginners are the rule, not the exception [sports-leisure]',
      'Binoculars for everybody [wildlife-nature]',
      'Nobody counts points',
      'Feel it in your legs tomorrow, and smile [sports-leisure]',
      'Turn back whenever you like [!indoors]',
      'Start while the others are still asleep [early]',
    ],
  },
  online: {
    included: [
      'A private video call with {host}',
      'The link, an hour ahead',
      'A list of what to get ready [preparation]',
      'Time for your questions',
      'The recipe afterwards, with everything that you asked [cooking-class]',
      'A page of names and dates afterwards, for those who like to check [history-tales]',
    ],
    notIncluded: [
      'Ingredients [cooking-class]',
      'Pans and spoons [cooking-class]',
      'A stable connection',
      'The washing-up [cooking-class]',
      'Biscuits [!cooking-class]',
      'The flight that you will want to book',
    ],
    highlights: [
      'No travel, no queue, slippers allowed',
      'Invite family from three countries [!solo]',
      "Your own group, with nobody you don't know [!solo]",
      'Interrupt {host} at any time',
      'Cameras on or off, as you like [!solo !cooking-class]',
      'Live, so things may go wrong in an interesting way',
      'Good for birthdays that have to happen far apart [!solo]',
      'A look at how {host} lives',
      'One ticket covers everybody on your sofa [!solo]',
      'Nobody has to drive home',
      'Start on time, stay a little longer',
    ],
  },
} satisfies Record<string, Theme>;

/**
 * The names come from the keys above, so a theme is added or renamed in one place and the type
 * follows. This works because the object is checked with `satisfies`: every entry has to be a
 * complete `Theme`, and yet the keys stay the thirteen literal names. Had the object been declared
 * as `Record<string, Theme>`, this type would be plain `string`, and a misspelt name would go
 * through the compiler unnoticed.
 */
export type ThemeName = keyof typeof themes;
/**
 * The same object under a stricter type, not a copy. Whoever looks up a `ThemeName` gets a `Theme`
 * and needn't provide for a missing one; a string from elsewhere has to be narrowed to a
 * `ThemeName` first. The lists are read-only for the compiler alone, as nothing is frozen at run
 * time. Sentences still hold their placeholders and brackets here, so whoever shows one has to
 * fill in the first and take off the second.
 */
export const THEMES: Readonly<Record<ThemeName, Theme>> = themes;

/** What comes with a mark of the texts. */
export const INCLUDED_WITH: Readonly<Record<string, string>> = {
  car: 'A comfortable car, with {host} at the wheel, fuel and tolls included',
  bike: 'A bicycle that fits, and a helmet if you want one',
  boat: 'The boat trip',
  scooter: 'The ride, helmet included',
  tuktuk: 'All rides by tuk-tuk',
  transit: 'Tickets for bus, tram and train',
  ticket: 'Entrance, booked in advance',
};
