import clsx from 'clsx';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './ReadLink.module.css';

interface Props {
  /** What there is to read, which stands beside the link. */
  title: string;
  to: string;
  className?: string;
}

export const ReadLink = ({ title, to, className }: Props) => (
  <Link to={to} className={clsx(styles.ReadLink, className)} aria-label={`Read ${title}`}>
    Read <ChevronIcon width={7} height={12} />
  </Link>
);
