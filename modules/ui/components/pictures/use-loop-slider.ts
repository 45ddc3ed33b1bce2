import type { EmblaCarouselType, EmblaOptionsType } from 'embla-carousel';
import { useEffect, useRef, useState } from 'react';

/**
 * Lets the slides in a frame go round and round. What moves them is fetched once it is wanted: until then, and without it,
 * they simply stay.
 */
export function useLoopSlider<Frame extends HTMLElement>(isWanted: boolean, options?: EmblaOptionsType) {
  const frame = useRef<Frame>(null);
  const [slider, setSlider] = useState<EmblaCarouselType>();
  const [current, setCurrent] = useState(0);
  const [given] = useState(options);

  useEffect(() => {
    if (!isWanted) return undefined;
    const make = ({ default: createSlider }: typeof import('embla-carousel')) => {
      if (!frame.current) return undefined;
      const created = createSlider(frame.current, { loop: true, duration: 40, ...given });
      created.on('select', () => setCurrent(created.selectedScrollSnap()));
      setSlider(created);
      return created;
    };
    const made = import('embla-carousel').then(make, () => undefined);
    return () => void made.then((created) => created?.destroy());
  }, [isWanted, given]);

  return { frame, slider, current };
}
