/*
 * Shows a list of pictures in a fullscreen modal, one list item with a lazily loaded `Image` for
 * each. The place to start from comes as text from the address and is turned into a number for the
 * carousel. Closing goes through the browser history, with `page` as the way out when there is
 * nothing to go back to.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useBreakpoint } from 'modules/ui/responsive';
import { Carousel } from './Carousel';
import { Image } from './Image';
import { Modal, ModalBody } from '../layers/Modal';
import styles from './PictureCarousel.module.css';
import type { GridPicture } from './PictureGrid';

interface Props {
  /**
   * The `src` of each is its key in the list, so no two may be the same.
   */
  pictures: readonly GridPicture[];
  /** The place of the first picture to show, as the address has it. */
  startFrom: string | null;
  /** Where closing leads when the pictures' address was opened directly. */
  page: string;
}

/**
 * Pixels to ask for at each breakpoint. Only a width is given, without height or crop, so that the
 * whole picture comes in its own proportions: on `sm` the address gets `w_640`.
 */
const WIDTHS = { xs: 400, sm: 640, md: 1024, lg: 1024, xl: 1024 };

/** All pictures of a page, one to a screen. */
export function PictureCarousel({ pictures, startFrom, page }: Props) {
  const { t } = useTranslation();
  const width = WIDTHS[useBreakpoint()];
  // `startFrom` can be missing or no number at all: '3' starts at the fourth picture, while null
  // and 'x' both parse to NaN and fall back to 0.
  return (
    <Modal
      show
      fullscreen
      className={styles.Modal}
      overlayClassName={styles.ModalOverlay}
      aria-label={t('Common.Labels.photos')}
      onClose={() => browserHistory.goBack(page)}
    >
      <ModalBody className={styles.ModalBody}>
        <Carousel
          isInverted
          scrollTo={parseInt(startFrom ?? '', 10) || 0}
          className={styles.Carousel}
          containerClassName={styles.CarouselContainer}
          previousButtonClassName={styles.Previous}
          nextButtonClassName={styles.Next}
        >
          {pictures.map(({ src, alt }, index) => (
            <li key={src} className={styles.ListItem}>
              <Image
                loading="lazy"
                animate
                draggable={false}
                src={src}
                alt={alt || `${index + 1} / ${pictures.length}`}
                options={{ width }}
                className={styles.Picture}
              />
            </li>
          ))}
        </Carousel>
      </ModalBody>
    </Modal>
  );
}
