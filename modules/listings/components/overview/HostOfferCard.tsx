/*
 * Shows a tour that the host has submitted, with its status and the buttons to publish, unpublish,
 * edit or delete it. Publishing and deleting run through the same change from useHostOfferChange,
 * so they share one error message and one loading state. The status comes in as a prop, and the
 * card keeps no copy of it. Editing opens another page and changes nothing here.
 */
import { HostListingStatus } from 'core/constants/host-status';
import { openExternalPage } from 'core/navigation/external-pages';
import type { HostListing } from 'core/records/listing';
import { hostSettings } from 'core/settings/hosts';
import { shorten } from 'modules/listings/itinerary-texts';
import { useHostOfferChange } from 'modules/listings/use-host-offers';
import { Button } from 'modules/ui/components/buttons/Button';
import { onSinglePress } from 'modules/ui/components/buttons/on-single-press';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Card } from 'modules/ui/components/layout/Card';
import { Image } from 'modules/ui/components/pictures/Image';
import cards from './Cards.module.css';
import styles from './HostOfferCard.module.css';
import { HostOfferMenu } from './HostOfferMenu';

interface Props extends Pick<HostListing, 'id' | 'title' | 'status'> {
  image?: string;
  /**
   * Shown as a second mark beside the status, which it doesn't replace.
   */
  inReview: boolean;
}

const PICTURE = { width: 104, height: 144 };
const { NEW, PUBLISHED, UNPUBLISHED, DELETED } = HostListingStatus;
/**
 * A status that isn't listed here is shown by its raw value.
 */
const LABELS = { [NEW]: 'New', [PUBLISHED]: 'Published', [UNPUBLISHED]: 'Unpublished', [DELETED]: 'Deleted' };

/** One of the tours that the host has submitted. */
export function HostOfferCard({ id, image, title, status, inReview }: Props) {
  // Bound to this tour's id; what varies from call to call is the status to change to.
  const change = useHostOfferChange(id);
  // Decides both the button's text and the status it asks for. A NEW tour offers "Publish" and
  // runs PUBLISHED; a PUBLISHED one offers "Unpublish" and runs UNPUBLISHED. The two have to stay
  // in step. The menu for deleting appears for NEW and UNPUBLISHED, so a published tour must be
  // unpublished before it can be deleted from here.
  const isPublished = status === PUBLISHED;
  const turn = isPublished ? 'Unpublish' : 'Publish';
  return (
    <Card as="li" noHover className={cards.Card}>
      {image ? (
        <Image loading="lazy" src={image} {...PICTURE} options={{ ...PICTURE, crop: 'fill' }} className={cards.Picture} />
      ) : (
        <span className={cards.Picture} />
      )}
      <div className={styles.Details}>
        <h3 className={cards.Title}>{shorten(title).replace(/\s+\.{3}$/, '...')}</h3>
        <p className={styles.Marks}>
          <span className={styles.Status} data-status={status}>
            {LABELS[status] ?? status}
          </span>
          {inReview && <span className={styles.InReview}>In review</span>}
        </p>
        <ValidationError error={change.error} />
        <div className={styles.Buttons}>
          <Button
            size="S"
            invertedBorder
            aria-label={`${turn}: ${title}`}
            isLoading={change.isRunning}
            onClick={onSinglePress(() => void change.run(isPublished ? UNPUBLISHED : PUBLISHED))}
          >
            {turn}
          </Button>
          <Button
            size="S"
            plain
            aria-label={`Edit: ${title}`}
            onClick={() => void openExternalPage(`${hostSettings.listingEditor}#id=${id}`)}
          >
            Edit
          </Button>
        </div>
      </div>
      {(status === UNPUBLISHED || status === NEW) && <HostOfferMenu title={title} onDelete={() => void change.run(DELETED)} />}
    </Card>
  );
}
