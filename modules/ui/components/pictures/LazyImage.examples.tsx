/*
 * Example cases for `Image` and `LazyImage`: three single pictures and a grid of forty cards.
 * `pictureOf` makes an address from a place number, and `options` asks the media server for the
 * same 400 by 267 crop throughout. The cards are built once, when the module loads, and their
 * pictures are drawn only as they come near the visible area.
 */
import type { Examples } from 'modules/ui/examples';
import { AspectRatio } from './AspectRatio';
import { Avatar } from './Avatar';
import { Card } from '../layout/Card';
import { Image } from './Image';
import { LazyImage } from './LazyImage';
import { RatingWithCount } from '../text/RatingWithCount';

/**
 * Taken in turn by place, so neighbouring cards show different cities.
 */
const CITIES = ['rome', 'amsterdam', 'paris', 'tokyo', 'lisbon', 'athens', 'kyoto', 'barcelona'];
/**
 * Four faces for forty cards: the avatars repeat after every fourth card.
 */
const HOSTS = ['emma', 'noor', 'matteo', 'kenji'];
const topCorners = { borderRadius: 'var(--radius) var(--radius) 0 0' };
/**
 * `as const` keeps `crop` the literal 'fill'; widened to a string it would no longer fit
 * `CloudinaryOptions`.
 */
const options = { width: 400, height: 267, crop: 'fill' } as const;
/**
 * The remainder picks the city and the quotient the file: place 10 gives 10 % 8 = 2, paris, and
 * floor(10 / 8) + 1 = 2, so `paris/table-2.jpg`. Places 0 to 39 thus give forty different
 * addresses, up to `barcelona/table-5.jpg`, and no card profits from a picture that another has
 * fetched.
 */
const pictureOf = (place: number) =>
  `/cloudinary/image/upload/${CITIES[place % CITIES.length]}/table-${Math.floor(place / CITIES.length) + 1}.jpg`;

/** As long as a page of results, to feel how it scrolls. */
const cards = Array.from({ length: 40 }, (_, place) => (
  <Card key={place} as="a" href="#LazyImage">
    <AspectRatio aspectRatio="3:2">
      {(child) => (
        <LazyImage
          forceInView
          animate
          style={topCorners}
          containerClass={child}
          className={child}
          src={pictureOf(place)}
          options={options}
        />
      )}
    </AspectRatio>
    <div style={{ display: 'flex', gap: 12, padding: 16 }}>
      <Avatar size={48} url={`/cloudinary/image/upload/faces/${HOSTS[place % HOSTS.length]}.jpg`} />
      <div>
        <h3 style={{ font: 'var(--type-heading)' }}>Ten tastes of the old town, from market to oven</h3>
        <RatingWithCount rating={4.8} nrOfReviews={312 - place} />
      </div>
    </div>
  </Card>
));

export default {
  title: 'LazyImage',
  cases: {
    Image: <Image src={pictureOf(0)} options={options} width={400} height={267} style={{ maxWidth: '100%', height: 'auto' }} />,
    'Image that fades in': (
      <Image animate src={pictureOf(1)} options={options} width={400} height={267} style={{ maxWidth: '100%', height: 'auto' }} />
    ),
    'Image with round corners, darkened': (
      <Image
        src={pictureOf(2)}
        options={{ ...options, radius: 40, background: 'black', opacity: 65 }}
        width={400}
        height={267}
        style={{ maxWidth: '100%', height: 'auto' }}
      />
    ),
    'Forty cards': (
      <div
        style={{
          display: 'grid',
          gridTemplateColumns: 'repeat(auto-fill, minmax(260px, 1fr))',
          gap: 24,
          width: '80rem',
          maxWidth: '100%',
        }}
      >
        {cards}
      </div>
    ),
  },
} satisfies Examples;
