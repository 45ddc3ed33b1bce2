/*
 * Lists one received card by its sender and opens the message in a modal. The click does two
 * things at once: it shows the modal and starts the song, whose audio element stands outside the
 * modal and is therefore mounted before it opens.
 */
import { useId, useRef, useState } from 'react';
import { pageSettings } from 'core/settings/pages';
import { findRecipient } from 'modules/campaigns/christmas/recipients';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './CardItem.module.css';

interface Props {
  /** The account that it comes from. */
  id: string;
  /**
   * Plain text. Each line becomes a paragraph and empty lines fall away, so two lines with a blank
   * one between them give two paragraphs.
   */
  message: string;
}

/** A card in its envelope. It opens like a present, with a few bars of a song. */
export function CardItem({ id, message }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const song = useRef<HTMLAudioElement>(null);
  // Names the dialog after the sender, whose name stands at its foot. Several cards share a page,
  // so each needs an id of its own.
  const titleId = useId();
  // A sender who isn't in the staff list leaves both undefined; the message can still be read,
  // without a name.
  const { name, image } = findRecipient(id) ?? {};
  // Playing starts within the click itself, since browsers may refuse sound that no gesture has
  // asked for.
  const open = () => {
    setIsOpen(true);
    song.current!.play().catch(() => {}); // the card is worth reading in silence too
  };
  return (
    <li className={styles.MessageItem}>
      <div className={styles.Content}>
        <p className={styles.Name}>{name}</p>
        <Button size="S" invertedBorder onClick={open}>
          Open message
        </Button>
      </div>
      {/* oxlint-disable-next-line jsx-a11y/media-has-caption -- music */}
      <audio ref={song} preload="none" src={pageSettings.christmasSong} />
      <Modal show={isOpen} aria-labelledby={titleId} overlayClassName={styles.WrappingPaper} onClose={() => setIsOpen(false)}>
        <ModalBody className={styles.Body}>
          <span className={styles.Sticker}>
            <HeartIcon width={48} height={48} fill="var(--brand)" />
          </span>
          <div className={styles.Text}>
            {message
              .split('\n')
              .filter(Boolean)
              .map((line, i) => (
                <p key={i}>{line}</p>
              ))}
          </div>
          <div className={styles.Bottom}>
            <Avatar size={80} url={image} />
            <p id={titleId} className={styles.SenderName}>
              {name}
            </p>
          </div>
        </ModalBody>
      </Modal>
    </li>
  );
}
