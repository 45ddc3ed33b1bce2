/*
 * Shows the review, featured and partner cards with sample data. The reviews are written out
 * below, while the experiences are picked by ExampleFromRome with one of two tests on the number
 * of hosts and handed to a render function.
 */
import { subMonths } from 'date-fns';
import type { Experience } from 'core/records/experience';
import { B2B_PARTNERS } from 'modules/experience/partners';
import type { Examples } from 'modules/ui/examples';
import { BrandedExperienceCard } from './BrandedExperienceCard';
import { CompactReviewCard } from './CompactReviewCard';
import { ExampleFromRome } from './ExampleFromRome';
import { OriginalsItem } from './OriginalsItem';

/**
 * An experience without hosts passes neither this test nor the next.
 */
const hasChoice = ({ hosts }: Experience) => hosts.length > 1;
const hasOneHost = ({ hosts }: Experience) => hosts.length === 1;
const face = (name: string) => `/cloudinary/image/upload/faces/${name}.jpg`;
/**
 * The exclamation mark quiets the type checker and checks nothing at run time: with an empty
 * partner list, the partner example would fail when it reads the logo.
 */
const krusetta = B2B_PARTNERS[0]!;

/**
 * The date is counted back from the moment of loading, so the review stays one month old whenever
 * the examples are opened.
 */
const review = {
  guestName: 'The Hendersons',
  guestPhoto: face('the-hendersons'),
  hostName: 'Noemi',
  created: subMonths(Date.now(), 1),
  rating: 9,
  scale: 10,
  title: 'The market first, and everything made sense',
  comment: "Noemi doesn't have a shopping list. You buy what looks you in the eye.",
};

/**
 * In the second review, created and rating stand after the spread and so replace the shared
 * values; before it they would be overwritten.
 */
export default {
  title: 'OtherCards',
  cases: {
    'review of a host': <CompactReviewCard {...review} hostPhoto={face('noemi-ferrante')} />,
    'older review, host without a photo': <CompactReviewCard {...review} created={subMonths(Date.now(), 3)} rating={6} />,
    'featured, several hosts': (
      <ExampleFromRome which={hasChoice}>{(experience) => <OriginalsItem as="div" experience={experience} />}</ExampleFromRome>
    ),
    'featured, one host, narrow': (
      <ExampleFromRome which={hasOneHost}>
        {(experience) => <OriginalsItem as="div" experience={experience} isMobile />}
      </ExampleFromRome>
    ),
    'of a partner': (
      <ExampleFromRome which={hasOneHost}>
        {(experience) => <BrandedExperienceCard experience={experience} {...krusetta} logo={krusetta.logoForWhite} />}
      </ExampleFromRome>
    ),
  },
} satisfies Examples;
