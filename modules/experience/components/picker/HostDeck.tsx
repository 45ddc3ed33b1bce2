import clsx from 'clsx';
import { useDeferredValue, useEffect, useLayoutEffect, useRef } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { Image } from 'modules/ui/components/pictures/Image';
import { HostCard } from './HostCard';
import styles from './HostDeck.module.css';
import type { Picker } from './use-picker';

const FACE = { width: 40, height: 40 };
/** How long the cards have to stand still until the one in the middle counts as chosen. */
const REST = 100;

/** Which of the cards is nearest to the middle. */
function findMiddle(deck: HTMLElement) {
  const centre = (element: Element) => {
    const { left, width } = element.getBoundingClientRect();
    return left + width / 2;
  };
  const distances = [...deck.children].map((card) => Math.abs(centre(card) - centre(deck)));
  return distances.indexOf(Math.min(...distances));
}

/** The hosts as cards. The one in the middle is the chosen one; a row of faces leads to the others. */
export function HostDeck({ picker }: { picker: Picker }) {
  const { experience, hosts, selected } = picker;
  const deck = useRef<HTMLUListElement>(null);
  const isDrawn = useRef(false);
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
    if (findMiddle(deck.current!) === position) return;
    deck.current!.children[position]?.scrollIntoView({ behavior, inline: 'center', block: 'nearest' });
  }, [position]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const choose = (index: number, action: string) => {
    const host = experience.hosts.find(({ id }) => id === hosts[index]?.id);
    if (!host || host.id === selected?.id) return;
    const details = { experienceId: experience.id, hostId: host.id, position: index };
    Analytics.track('Originals product page', action, experience.id, details);
    hub.flux.actions.experiencefilter.setSelectedHost({ host });
  };
  const waitForRest = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => choose(findMiddle(deck.current!), 'Select local'), REST);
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
            onClick={() => choose(index, 'Select local avatar')}
          />
        ))}
      </div>
      <ul ref={deck} className={styles.Deck} onScroll={waitForRest}>
        {hosts.map((host, index) => (
          <li key={host.id} className={styles.Card} data-test-id="HostCard" data-host-id={host.id}>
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
    if (isSelected) button.current!.scrollIntoView({ inline: 'nearest', block: 'nearest' });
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
