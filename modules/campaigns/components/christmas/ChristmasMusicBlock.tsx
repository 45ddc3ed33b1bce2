/*
 * Shows a short invitation beside an embedded playlist player, inside a titled section. The
 * player's address comes from the page settings, so another playlist is chosen there and not in
 * the markup. The frame loads lazily: the browser may put off fetching the player until the reader
 * scrolls near it.
 */
import { pageSettings } from 'core/settings/pages';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './ChristmasMusicBlock.module.css';

/**
 * The emoji only decorate the sentence, so aria-hidden keeps them out of what a screen reader
 * says.
 */
const Decoration = ({ children }: { children: string }) => (
  <span role="img" aria-label="" aria-hidden>
    {children}
  </span>
);

export const ChristmasMusicBlock = () => (
  <Section title="Christmas Music Around the World">
    <div className={styles.Container}>
      <p className={styles.Paragraph}>
        Which song is played at your home until nobody can bear it? Add your favorites to our playlist.{' '}
        <Decoration>🎵</Decoration> <Decoration>🎄</Decoration> <Decoration>🎁</Decoration>
      </p>
      <iframe
        title="Christmas playlist"
        src={pageSettings.christmasPlaylist.player}
        width="300"
        height="480"
        loading="lazy"
        allow="encrypted-media"
        className={styles.Playlist}
      />
    </div>
  </Section>
);
