import { useWindowSize } from 'core/browser/use-window-size';
import { settings } from 'core/settings';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import styles from './ArticleVideo.module.css';

/** The browser takes the first that fits, so the widest windows stand first. */
const WIDTHS = [
  { from: 750, width: 1024 },
  { from: 500, width: 720 },
  { from: 0, width: 480 },
];
const FORMATS = ['mp4', 'webm', 'ogg'];

interface Props {
  /** On the media server, without an ending. */
  videoPath?: string;
  poster?: string;
}

/** A film within an article. */
export function ArticleVideo({ videoPath, poster }: Props) {
  const posterWidth = useWindowSize().width > 400 ? 600 : 400;
  return (
    <div className={styles.VideoContainer}>
      <AspectRatio aspectRatio="16:9">
        {(className) => (
          // oxlint-disable-next-line jsx-a11y/media-has-caption -- editors' films have no subtitles
          <video controls playsInline className={className} poster={pictureUrl(poster, { width: posterWidth, crop: 'scale' })}>
            {WIDTHS.map(({ from, width }) =>
              FORMATS.map((format) => (
                <source
                  key={`${width} ${format}`}
                  src={`${settings.films}c_scale,q_auto,w_${width}/${videoPath}.${format}`}
                  type={`video/${format}`}
                  media={`(min-width:${from}px)`}
                />
              )),
            )}
          </video>
        )}
      </AspectRatio>
    </div>
  );
}
