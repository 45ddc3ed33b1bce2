import clsx from 'clsx';
import { settings } from 'core/settings';
import styles from './VersionNumber.module.css';

interface Props {
  /** It follows other rows; alone, it keeps to the corner. */
  hasContent: boolean;
  isMobile?: boolean;
}

/** The version of the program, small, for people who report something. */
export const VersionNumber = ({ hasContent, isMobile }: Props) => (
  <div
    className={clsx(
      styles.versionNumber,
      !hasContent && styles['versionNumber--empty'],
      isMobile && styles['versionNumber--mobile'],
    )}
  >
    v{settings.version}
  </div>
);
