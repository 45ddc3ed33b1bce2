/*
 * Provides a fixed set of reviews in the shape of real ones, so that they can be shown without a
 * request. Each entry passes through one helper, which fills in what they share and derives the id
 * and the picture from the other values.
 */
import type { Review } from 'core/records/review';
import { settings } from 'core/settings';

/**
 * Only these fields are filled in. A component that needs another field of Review can't take
 * samples until it is added here and in the helper.
 */
type Sample = Pick<
  Review,
  'id' | 'title' | 'comment' | 'rating' | 'scale' | 'created' | 'guest_name' | 'guest_picture' | 'host_name'
>;

/**
 * The time of creation doubles as the id, so no two samples may share it. The picture's file name
 * is the guest's name in lower case with ".jpg", which means that a new name needs a picture of
 * that name in the faces folder. The rating is 5 of 5 for all.
 */
const sample = (guest_name: string, host_name: string, created: string, title: string, comment: string): Sample => ({
  id: created,
  title,
  comment,
  rating: 5,
  scale: 5,
  created,
  guest_name,
  guest_picture: `${settings.pictures}faces/${guest_name.toLowerCase()}.jpg`,
  host_name,
});

/** Some of the first guests who stayed at home. */
export const SAMPLE_ONLINE_REVIEWS = [
  sample(
    'Hannah',
    'Gennaro',
    '2020-03-28T19:12:40',
    'His father nodded',
    'Four kitchens in three countries, one dough. Gennaro saw from the other side of a screen that my oven was too cold. We ate at the same time, and nobody wanted to hang up.',
  ),
  sample(
    'Marcus',
    'Emi',
    '2020-04-05T04:08:51',
    'The calmest hour of the month',
    'I gave this to my mother, who always wanted to see Kyoto. Emi swept, the frog sat, and my mother asked more questions than in a whole year of school.',
  ),
  sample(
    'Priya',
    'Duarte',
    '2020-04-11T21:30:02',
    'We turned off the lamp as he told us to',
    'Four songs, and between them the stories that no album has. My neighbours asked the next day what that had been. I sent them the link.',
  ),
  sample(
    'Joost',
    'Despina',
    '2020-04-19T18:45:17',
    'Raisins, then',
    'We are a family of eight in five cities. Despina had all of us stuffing tomatoes and taking sides within ten minutes. We have met every Sunday since.',
  ),
  sample(
    'Camille',
    'Emine',
    '2020-04-26T16:20:33',
    'Made for our team',
    'We wanted something that isn’t another quiz. This was private, it was funny, and the quiet ones talked most of all.',
  ),
];
