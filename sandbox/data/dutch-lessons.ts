/** The first guest learns a word a day from a host in Amsterdam: a conversation of many months. */
const WORDS = [
  'fiets, a bicycle',
  'gracht, a canal',
  'boterham, a slice of bread with something on it',
  'gezellig, everything that is nice about other people',
  'regen, rain',
  'miezeren, rain that can’t decide',
  'stortbui, rain that has decided',
  'brug, a bridge',
  'uitwaaien, to be blown clean by the wind',
  'stroopwafel, you know this one',
  'kaas, cheese',
  'kater, a tomcat, and the morning after',
  'lekker, tasty, but also the weather',
  'trap, stairs, mostly steep',
  'pont, the ferry behind the station',
  'hagelslag, chocolate for breakfast',
  'borrel, a drink that is really about the talking',
  'schaatsen, to skate, if winter allows',
  'gordijn, a curtain, which nobody closes',
  'tegenwind, wind from the front, always',
  'markt, a market',
  'haring, herring, by the tail',
  'woonboot, a boat that stays',
  'vuurtoren, a lighthouse',
  'poffertjes, pancakes that stayed small',
  'straatje, a little street',
  'zonnetje, a little sun, which is all we get',
] as const;

/**
 * The answers turn at another pace than the words. A step of 3 through ten answers would repeat
 * the same order every ten lessons, so Math.floor(i / 9) moves it on by one more at every ninth.
 * At i = 9 the index is (27 + 1) % 10 = 8, where it would have been 7.
 */
const ANSWERS = [
  'Said it to my neighbour. She blessed me.',
  'My phone thinks I am ill.',
  'That one I can do!',
  'Once more, slower, and without the g?',
  'I have written it on the fridge.',
  'Used it at work. Nobody noticed, which I count as a success.',
  'This can’t be one word.',
  'The cat now answers to it.',
  'I like this one better than yesterday’s.',
  'Is there a song about it?',
] as const;

/**
 * Two strings come of a lesson, so the flat list holds 1000: the host at even indexes, the guest
 * at odd ones. The step of 7 shares no factor with the 27 words, so all of them pass before lesson
 * 28 starts again with the first. With 28 words, just four would ever come up.
 */
const LESSONS = 500;

/** The oldest first: the host's word, the guest's answer. */
export const DUTCH_LESSONS: readonly string[] = Array.from({ length: LESSONS }, (_, i) => [
  `Word ${i + 1}: ${WORDS[(i * 7) % WORDS.length]}.`,
  ANSWERS[(i * 3 + Math.floor(i / 9)) % ANSWERS.length]!,
]).flat();
