/*
 * Samples of the Carousel with ten cities, as cards or as bare pictures. Two helpers turn names
 * into list items, and one stateful sample feeds the reported position back into the list.
 */
import { useState } from 'react';
import type { Examples } from 'modules/ui/examples';
import { Button } from '../buttons/Button';
import { Card } from '../layout/Card';
import { Carousel } from './Carousel';
import { Image } from './Image';

const cities = ['Amsterdam', 'Paris', 'Rome', 'Lisbon', 'Kyoto', 'Istanbul', 'Porto', 'Hanoi', 'Naples', 'Seville'];
/**
 * One width for card and picture, so the picture spans its card.
 */
const size = { width: 256, height: 171 };

/**
 * The name is the key, so names must differ; in lower case it is also the picture's folder, as in
 * rome/street-1.jpg.
 */
const cards = (names: string[]) =>
  names.map((name) => (
    <Card key={name} as="li" style={{ width: size.width }}>
      <Image
        {...size}
        loading="lazy"
        src={`/cloudinary/image/upload/${name.toLowerCase()}/street-1.jpg`}
        options={{ ...size, crop: 'fill' }}
        style={{ borderRadius: 'var(--radius) var(--radius) 0 0' }}
      />
      <h3 style={{ padding: '0.75rem 1rem 1rem', font: 'var(--type-heading)' }}>{name}</h3>
    </Card>
  ));

const pictures = (names: string[]) =>
  names.map((name) => (
    <li key={name}>
      <Image
        {...size}
        loading="lazy"
        src={`/cloudinary/image/upload/${name.toLowerCase()}/night-1.jpg`}
        options={{ ...size, crop: 'fill' }}
        alt={`${name} at night`}
        style={{ borderRadius: 'var(--radius)' }}
      />
    </li>
  ));

function Reporting() {
  // Starts with Lisbon, index 3. When the list rests, onSlide stores the front card, which returns
  // as scrollTo; the button sets 0 and so scrolls to Amsterdam.
  const [front, setFront] = useState(3);
  return (
    <>
      <div style={{ display: 'flex', alignItems: 'center', gap: '1rem', marginBottom: '1rem' }}>
        <p data-test-id="CarouselFront">In front: {cities[front]}</p>
        <Button size="S" invertedBorder onClick={() => setFront(0)}>
          Back to the first
        </Button>
      </div>
      <Carousel scrollTo={front} onSlide={setFront}>
        {cards(cities)}
      </Carousel>
    </>
  );
}

/**
 * A single card leaves nothing to scroll once the window is wide enough, so no buttons appear.
 */
export default {
  title: 'Carousel',
  cases: {
    default: <Carousel>{cards(cities)}</Carousel>,
    'buttons above': <Carousel topButtons>{cards(cities)}</Carousel>,
    inverted: (
      <Carousel isInverted isOrderedList>
        {pictures(cities)}
      </Carousel>
    ),
    'cards that fit': <Carousel>{cards(cities.slice(0, 1))}</Carousel>,
    'starts at the fourth, reports': <Reporting />,
  },
} satisfies Examples;
