/*
 * Shows what hosts say as a row of cards, which shift with the scroll position except on mobile.
 * The scrolling list measures where it stands on the page, has parallaxOffsets turn that and the
 * scroll position into one offset per card, and passes each card its own. The plain list uses the
 * same card without an offset.
 */
import { useEffect, useRef, useState } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useScrollDirection } from 'core/browser/use-scroll-direction';
import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import type { CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import { HOST_QUOTES, type HostQuote } from 'modules/campaigns/sustainability/host-quotes';
import { parallaxOffsets } from 'modules/campaigns/sustainability/parallax';
import { NEAR } from './GoalCard';
import styles from './HostQuotesSection.module.css';

interface CardProps {
  quote: HostQuote;
  /** How far the card is moved, in percent of the row's height. */
  top?: number;
}

/**
 * Without a top the card gets no inline style and the stylesheet places it. Zero is a real value
 * and sets "0%", hence the comparison with undefined.
 */
function HostQuoteCard({ quote: { text, name, destination, image }, top }: CardProps) {
  // Passes a limit of 1200, while the choice between the lists below uses the default, so the
  // small cards can appear in either list.
  const size = useIsMobile(1200) ? { width: 340, height: 440 } : { width: 380, height: 540 };
  const options: CloudinaryOptions = { ...size, gravity: 'face', crop: 'thumb', zoom: 0.3 };
  return (
    <li className={styles.Card} style={top === undefined ? undefined : { top: `${top}%` }}>
      <blockquote className={styles.BlockQuote}>
        <p className={styles.Quote}>"{text}"</p>
        <footer>
          <b>{name}</b>, {destination}
        </footer>
      </blockquote>
      <LazyImage
        animate
        forceInView
        inViewOptions={NEAR}
        {...size}
        src={image}
        alt={`Portrait of Tavendi host ${name} in ${destination}`}
        options={options}
        containerClass={styles.Picture}
        className={styles.Image}
      />
    </li>
  );
}

/**
 * The position keeps the keys apart when one host is quoted twice: "host-quote-Ana-0" and
 * "host-quote-Ana-3".
 */
const keyOf = ({ name }: HostQuote, position: number) => `host-quote-${name}-${position}`;

const HostQuoteList = ({ quotes }: { quotes: readonly HostQuote[] }) => (
  <ul className={styles.List}>
    {quotes.map((quote, i) => (
      <HostQuoteCard key={keyOf(quote, i)} quote={quote} />
    ))}
  </ul>
);

/** Cards that come into line while the page is scrolled. */
function ParallaxQuoteList({ quotes }: { quotes: readonly HostQuote[] }) {
  const list = useRef<HTMLUListElement>(null);
  // Empty until the first measurement, so offsets[i] is undefined and the cards start without a
  // shift.
  const [offsets, setOffsets] = useState<number[]>([]);
  const [watch, isInView] = useInView();
  const { y } = useScrollDirection();
  useEffect(() => {
    // Out of view, the last offsets stay as they are. With reduced motion none are computed, so
    // cards that haven't moved yet stay in place.
    if (!isInView || prefersReducedMotion()) return;
    // The rectangle is relative to the window, so the scroll position is added to get the place on
    // the page. At 200 with 1000 scrolled that is 1200, and after another 100 it is 100 + 1100,
    // still 1200.
    const listTop = list.current!.getBoundingClientRect().top + window.scrollY;
    setOffsets(parallaxOffsets(listTop, y, window.innerHeight));
  }, [isInView, y]);
  return (
    <div ref={watch}>
      <ul ref={list} className={styles.List}>
        {quotes.map((quote, i) => (
          <HostQuoteCard key={keyOf(quote, i)} quote={quote} top={offsets[i]} />
        ))}
      </ul>
    </div>
  );
}

/** What hosts say, between the two calls. */
export function HostQuotesSection() {
  // Choosing the component here keeps the scroll hooks from running on mobile. Crossing the limit
  // mounts the other list afresh, and the offsets are lost with the old one.
  const List = useIsMobile() ? HostQuoteList : ParallaxQuoteList;
  return (
    <section className={styles.Section}>
      <PageContainer>
        <List quotes={HOST_QUOTES} />
      </PageContainer>
    </section>
  );
}
