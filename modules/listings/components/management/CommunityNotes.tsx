/*
 * Shows a list of notes that is built into this module, with two buttons that choose its order.
 * The chosen filter is the component's state; the notes to show are derived from it on each render
 * and handed to one card each. Both buttons keep the same notes and differ in their order alone.
 */
import { useState } from 'react';
import { settings } from 'core/settings';
import { ThumbIcon } from 'modules/icons/components/ThumbIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Management.module.css';

interface Note {
  image: string;
  title: string;
  text: string;
  hostName: string;
  /**
   * Missing counts as 0, in the sorting as well as on the card.
   */
  nrOfLikes?: number;
}

/**
 * The titles serve as React keys below, so no two notes may share one.
 */
const SAMPLE_COMMUNITY_NOTES: readonly Note[] = [
  {
    image: '',
    title: 'Start at the back door',
    text: 'The front of the market is full by ten. From the side street you are at the cheese before everybody else.',
    hostName: 'Davide',
    nrOfLikes: 5,
  },
  {
    image: '',
    title: 'Bring small change',
    text: 'Two of the stalls take no cards, and guests like to buy something to take home.',
    hostName: 'Inés',
    nrOfLikes: 11,
  },
  {
    image: '',
    title: 'Closed in August',
    text: 'The bakery at the third stop is on holiday for most of the month. The one across the square is open.',
    hostName: 'Paolo',
    nrOfLikes: 0,
  },
];

/**
 * The value and the type share a name, so NoteFilter.NONE and the type NoteFilter come from the
 * same definition.
 */
const NoteFilter = { MOST_LIKED: 'most-liked', NONE: 'none' } as const;
type NoteFilter = (typeof NoteFilter)[keyof typeof NoteFilter];
/**
 * The buttons appear in this order. The pressed one is the one whose name equals the filter.
 */
const FILTERS = [
  [NoteFilter.MOST_LIKED, 'Most liked'],
  [NoteFilter.NONE, 'All'],
] as const;

/**
 * A negative result puts a first, so more likes come earlier: 11, then 5, then 0.
 */
const byLikes = (a: Note, b: Note) => (b.nrOfLikes ?? 0) - (a.nrOfLikes ?? 0);

/** What the hosts of an itinerary tell each other. */
export function CommunityNotes() {
  const [filter, setFilter] = useState<NoteFilter>(NoteFilter.NONE);
  // Sorting works in place, so it gets a copy. Otherwise the list would stay sorted after a return
  // to NONE, which relies on the written order.
  const notes = filter === NoteFilter.MOST_LIKED ? [...SAMPLE_COMMUNITY_NOTES].sort(byLikes) : SAMPLE_COMMUNITY_NOTES;
  return (
    <section className={styles.Block}>
      <header className={styles.Header}>
        <h2>Notes from the community</h2>
        <Link replace to="#">
          Submit
        </Link>
      </header>
      <div className={styles.Filters}>
        {FILTERS.map(([name, label]) => (
          <Button
            key={name}
            size="S"
            invertedBorder={name !== filter}
            aria-pressed={name === filter}
            onClick={() => setFilter(name)}
          >
            {label}
          </Button>
        ))}
      </div>
      <ul className={styles.List}>
        {notes.map((note) => (
          <HostNote key={note.title} {...note} />
        ))}
      </ul>
    </section>
  );
}

/**
 * Used twice: as the size of the element and as the size asked of the image options. Keep them the
 * same, or the picture gets scaled.
 */
const AVATAR = { width: 48, height: 48 };

/**
 * Falls back to the default avatar when the note has no image.
 */
const HostNote = ({ image, title, hostName, text, nrOfLikes = 0 }: Note) => (
  <li>
    <Image
      src={image || settings.defaultAvatar}
      alt={`${hostName}'s image`}
      {...AVATAR}
      options={AVATAR}
      className={styles.Avatar}
    />
    <div>
      <h3>{title}</h3>
      <p className={styles.Soft}>from {hostName}</p>
      <p>{text}</p>
      <button type="button" className={styles.Like} aria-label={`Like (${nrOfLikes})`}>
        <ThumbIcon width={16} height={16} /> {nrOfLikes}
      </button>
    </div>
  </li>
);
