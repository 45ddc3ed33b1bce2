/*
 * Fills the place of something that a host hasn't added yet with a picture, a text and a link to
 * the dialog for adding it.
 */
import { Analytics } from 'core/analytics/analytics';
import { LICENSE_CATEGORY } from 'modules/profile/use-licenses';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Image } from 'modules/ui/components/pictures/Image';
import { toDialog } from './license-page';
import styles from './Licenses.module.css';

interface Props {
  image: string;
  title: string;
  text: string;
  caption: string;
  /** By which presses are reported. */
  name: string;
  /** The dialog that fills the place. */
  path: string;
}

/**
 * Texts and path come from the caller, so one layout serves several places. The press is reported
 * under the given name, not the translated caption.
 */
export const LicenseEmptyState = ({ image, title, text, caption, name, path }: Props) => (
  <div className={styles.Empty}>
    <Image src={image} width={128} height={88} options={{ width: 128, quality: 'auto' }} className={styles.Picture} />
    <div>
      <h4>{title}</h4>
      <p>{text}</p>
    </div>
    <LinkButton {...toDialog(path)} size="S" onClick={() => Analytics.track(LICENSE_CATEGORY, 'Click button', name)}>
      {caption}
    </LinkButton>
  </div>
);
