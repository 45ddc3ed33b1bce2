/*
 * Keeps the active index in state, so that a click on a dot moves the mark; starts at the second.
 */
import { useState } from 'react';
import type { Examples } from 'modules/ui/examples';
import { CarouselDots } from './CarouselDots';

function Dots() {
  const [front, setFront] = useState(1);
  return <CarouselDots length={5} activeIndex={front} onDotClick={setFront} />;
}

export default { title: 'CarouselDots', cases: { default: <Dots /> } } satisfies Examples;
