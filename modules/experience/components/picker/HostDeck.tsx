import clsx from 'clsx';
import { useDeferredValue, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { Image } from 'modules/ui/components/pictures/Image';
import { HostCard } from './HostCard';
import styles from './HostDeck.module.css';
import type { Picker } from './use-picker';

const FACE = { width: 40, height: 40 };
/** How long the cards have to stand still until the one in the middle counts as chosen. */
const REST = 100;

const centreOf = (element: Element) => {
  const { left, width } = element.getBoundingClientRect();
  return left + width / 2;
};

/** Which of the cards is nearest to the middle. */
function findMiddle(deck: HTMLElement) {
  const distances = [...deck.children].map((card) => Math.abs(centreOf(card) - centreOf(deck)));
  return distances.indexOf(Math.min(...distances));
}

/** Brings a child of a row into its middle. `scrollIntoView` would also move the place from where Tab goes on. */
const moveToMiddle = (child: Element, behavior: ScrollBehavior = 'auto') =>
  child.parentElement!.scrollBy({ left: centreOf(child) - centreOf(child.parentElement!), behavior });

/** The hosts as cards. The chosen one is in the middle; swiping and a row of faces lead to the others. */
export function HostDeck({ picker }: { picker: Picker }) {
  const { experience, hosts, selected, isHostProposed, choose } = picker;
  const deck = useRef<HTMLUListElement>(null);
  const isDrawn = useRef(false);
  /** Whether somebody moves the cards. Where they only follow a choice, nobody else is chosen on the way. */
  const isSwiped = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const position = Math.max(
    hosts.findIndex(({ id }) => id === selected?.id),
    0,
  );
  // Swiping on goes before drawing what comes into reach, and what lies further down.
  const drawn = useDeferredValue<number | undefined>(position, undefined);

  useLayoutEffect(() => {
    const behavior = isDrawn.current ? 'auto' : 'instant';
    isDrawn.current = true;
    const card = deck.current!.children[position];
    if (!card || findMiddle(deck.current!) === position) return;
    isSwiped.current = false;
    moveToMiddle(card, behavior);
  }, [position]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const report = (action: string, index: number) => {
    const details = { experienceId: experience.id, hostId: hosts[index]?.id, position: index };
    Analytics.track('Originals product page', action, experience.id, details);
  };
  const proposed = isHostProposed ? selected?.id : undefined;
  const reportProposal = useEffectEvent(() => report('Select local', position));
  useEffect(() => {
    if (proposed) reportProposal();
  }, [proposed]);

  const change = (index: number, action: string) => {
    const host = hosts[index];
    if (!host || host.id === selected?.id) return;
    report(action, index);
    choose(host);
  };
  const swipe = () => void (isSwiped.current = true);
  const waitForRest = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      if (isSwiped.current) change(findMiddle(deck.current!), 'Select local');
    }, REST);
  };
  return (
    <>
      <div className={styles.Faces}>
        {hosts.map(({ id, firstName, photo, isAway }, index) => (
          <Face
            key={id}
            name={firstName}
            photo={photo}
            isSelected={index === position}
            isAway={isAway}
            onClick={() => change(index, 'Select local avatar')}
          />
        ))}
      </div>
      <ul ref={deck} className={styles.Deck} onPointerDown={swipe} onWheel={swipe} onScroll={waitForRest}>
        {hosts.map((host, index) => (
          <li
            key={host.id}
            className={styles.Card}
            data-test-id="HostCard"
            data-host-id={host.id}
            // Tab stays with the chosen one.
            inert={index !== position}
          >
            {Math.abs(index - (drawn ?? position)) <= 2 && (
              <HostCard experience={experience} host={host} hasRest={index === drawn} />
            )}
          </li>
        ))}
      </ul>
    </>
  );
}

interface FaceProps {
  name: string;
  photo: string;
  isSelected: boolean;
  isAway: boolean;
  onClick: () => void;
}

function Face({ name, photo, isSelected, isAway, onClick }: FaceProps) {
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (isSelected) moveToMiddle(button.current!);
  }, [isSelected]);
  return (
    <button
      ref={button}
      type="button"
      aria-label={name}
      aria-pressed={isSelected}
      className={clsx(styles.Face, isSelected && styles.FaceSelected, isAway && styles.FaceAway)}
      onClick={onClick}
    >
      <Image loading="lazy" src={photo} {...FACE} options={{ width: 80, height: 80, crop: 'thumb' }} />
    </button>
  );
}
