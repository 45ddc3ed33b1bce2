/*
 * Draws the head of a search for hosts: a photo with the title on it and a description, sized by
 * breakpoint. The answer's own words go first, then default texts that name the place. While the
 * answer is awaited the defaults are held back, so the visitor does not read one title and then
 * see it swapped.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { LocalsPageContent } from 'core/records/host';
import { settings } from 'core/settings';
import { placeNameOf } from 'modules/locals/place-name';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import { ReadMoreText } from 'modules/ui/components/text/ReadMoreText';
import { useBreakpoint } from 'modules/ui/responsive';
import styles from './LocalSearchHeader.module.css';

/**
 * Keyed by the names that useBreakpoint returns. Each size serves twice, as the drawn size and as
 * the crop asked of the image.
 */
const HEADER_IMAGE_SIZES = {
  xs: { width: 769, height: 360 },
  sm: { width: 1024, height: 480 },
  md: { width: 1200, height: 422 },
  lg: { width: 1600, height: 480 },
  xl: { width: 1920, height: 480 },
};

interface Props {
  filterObject: LocalsSearchFilters;
  /** The answer's own words, where it has some. */
  content: LocalsPageContent;
  /** The answer's words may still come: nothing stands here that they would replace. */
  isWaiting: boolean;
}

/** Which place the hosts are at home in. */
export function LocalSearchHeader({ filterObject, content, isWaiting }: Props) {
  const { t } = useTranslation();
  const breakpoint = useBreakpoint();
  const size = HEADER_IMAGE_SIZES[breakpoint];
  // Being empty while waiting, location switches off both defaults below through &&. Words that
  // content already has are shown all the same.
  const location = isWaiting ? '' : placeNameOf(filterObject);
  const title = content.headerTitle || (location && t('LocalSearch.Header.titleBase', { location }));
  const description = content.headerDescription || (location && t('LocalSearch.Header.descriptionBase', { location }));
  const image = content.headerImage === '' ? settings.defaultPlacePicture : content.headerImage;
  // Needed in both layouts below, so the description carries the same key wherever it is drawn.
  const descriptionKey = content.headerDescriptionKeys[0] ?? 'LocalSearch.Header.descriptionBase';
  // On the narrowest screens the description leaves the photo and goes below it, shortened by
  // ReadMoreText.
  const isNarrow = breakpoint === 'xs';
  // Without an image, photo is undefined and the words are drawn without one. ReadMoreText is
  // keyed by its text, so a new description starts with a fresh component and not with what was
  // unfolded for the old one.
  return (
    <>
      <WordsOnPhoto
        className={styles.Header}
        photo={image ? { ...size, animate: true, src: image, options: { ...size, crop: 'fill' } } : undefined}
      >
        <PageContainer className={styles.TextContainer}>
          <p className={styles.Title} data-translatekey={content.headerTitleKeys[0] ?? 'LocalSearch.Header.titleBase'}>
            {title}
          </p>
          {!isNarrow && (
            <p className={styles.Description} data-translatekey={descriptionKey}>
              {description}
            </p>
          )}
        </PageContainer>
      </WordsOnPhoto>
      {isNarrow && (
        <PageContainer className={styles.Bottom} data-translatekey={descriptionKey}>
          <ReadMoreText
            key={description}
            text={description}
            maxLimit={64}
            onReadMoreButton={() => Analytics.track('Local search', 'Click', 'Read more')}
          />
        </PageContainer>
      )}
    </>
  );
}
