/*
 * Shows the carousel in its variants, with the same city cards in each. One case also holds the
 * front position in its own state, so that moving the carousel from outside and hearing back from
 * it can be tried together.
 */
import { useState } from 'react';
import type { Examples } from '../examples';
import { Carousel } from './Carousel';
import { Button } from './Button';

const cities = ['Amsterdam', 'Paris', 'Rome', 'Lisbon', 'Kyoto', 'Istanbul', 'Porto', 'Hanoi', 'Naples', 'Seville'];

/**
 * The name doubles as the key, so names must not repeat within one list.
 */
const cards = (names: string[]) =>
  names.map((name) => (
    <li
      key={name}
      style={{
        display: 'grid',
        placeItems: 'end start',
        width: '16rem',
        height: '11rem',
        padding: '1rem',
        borderRadius: 'var(--radius)',
        background: 'var(--blush)',
        color: 'var(--ink)',
        font: 'var(--type-heading)',
      }}
    >
      {name}
    </li>
  ));

function Reporting() {
  // One state feeds `scrollTo` and takes what `onSlide` reports. Index 3 starts at Lisbon; the
  // button sets 0, Amsterdam.
  const [front, setFront] = useState(3);
  return (
    <>
      <p data-test-id="CarouselFront">In front: {cities[front]}</p>
      <Button size="S" invertedBorder onClick={() => setFront(0)}>
        Back to the first
      </Button>
      <Carousel scrollTo={front} onSlide={setFront}>
        {cards(cities)}
      </Carousel>
    </>
  );
}

export default {
  title: 'Carousel',
  cases: {
    default: <Carousel>{cards(cities)}</Carousel>,
    'buttons above': <Carousel topButtons>{cards(cities)}</Carousel>,
    inverted: (
      <Carousel isInverted isOrderedList>
        {cards(cities)}
      </Carousel>
    ),
    'cards that fit': <Carousel>{cards(cities.slice(0, 1))}</Carousel>,
    'starts at the fourth, reports': <Reporting />,
  },
} satisfies Examples;
