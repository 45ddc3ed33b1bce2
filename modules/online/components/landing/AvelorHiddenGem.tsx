/*
 * Shows a host's face, linked to the profile, beside a short text and a photo of the place it
 * tells of. Everything is fixed in the code except the size of the large photo, which depends on
 * whether the screen is a mobile one. Both pictures load lazily and with low priority, so they do
 * not compete with what is at the top of the page.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { settings } from 'core/settings';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Avelor.module.css';

const FACE = { width: 150, height: 150 };
/**
 * The slug becomes part of the profile's path. The photo is joined to settings.pictures without a
 * slash between them, so that setting has to end in one.
 */
const HOST = { name: 'Duarte', slug: 'duarte-pinheiro', photo: 'faces/duarte-pinheiro--light.jpg' };

/** A host adds a place to what the airline's magazine told of a city. */
export function AvelorHiddenGem() {
  // Goes into the picture options only. The element on the page gets its class from AspectRatio,
  // so changing these numbers changes the picture asked for, not the frame.
  const photo = useIsMobile() ? { width: 600, height: 400 } : { width: 900, height: 600 };
  return (
    <PageContainer component="section" className={styles.Columns}>
      <Link to={`/host/${HOST.slug}/`} className={styles.Host}>
        <Image
          animate
          loading="lazy"
          fetchPriority="low"
          src={settings.pictures + HOST.photo}
          alt=""
          {...FACE}
          options={{ ...FACE, crop: 'thumb' }}
        />
        <span>
          From <b>{HOST.name}</b>
        </span>
      </Link>
      <div>
        <p>Welcome! You may have read in AVELOR’s magazine about the seven hills of Lisbon.</p>
        <p>Here is one more place for your next trip, where even my neighbours hardly ever go.</p>
        <AspectRatio aspectRatio="16:9" className={styles.Place}>
          {(child) => (
            <Image
              animate
              loading="lazy"
              fetchPriority="low"
              className={child}
              src={`${settings.pictures}lisbon/garden-2.jpg`}
              alt="A garden above the roofs of Lisbon"
              options={{ ...photo, crop: 'fill' }}
            />
          )}
        </AspectRatio>
        <p>
          Behind the old water tower there is a garden with four benches and one lemon tree. In the evening somebody brings a
          guitar. Quite often that’s me.
        </p>
        <p>See you in Lisbon!</p>
      </div>
    </PageContainer>
  );
}
