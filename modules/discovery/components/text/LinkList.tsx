import { BlockTitle } from './BlockTitle';
import styles from './LinkList.module.css';

export interface TitledLink {
  title: string;
  url: string;
}

/** Links of the content service are written by people: anything but an address to visit leads nowhere. */
const isVisitable = (url: string) => /^(https?:|mailto:|tel:|[/?#]|[^:]*$)/i.test(url);

/** Plain links, under a title where there is one. Following one loads the page anew. */
export const LinkList = ({ title, links }: { title?: string; links: readonly TitledLink[] }) => (
  <>
    {title && <BlockTitle>{title}</BlockTitle>}
    <ul className={styles.List}>
      {links.map((link, index) => (
        <li key={`${link.title}-${index}`} className={styles.ListItem}>
          <a className={styles.Link} href={isVisitable(link.url) ? link.url : undefined}>
            {link.title}
          </a>
        </li>
      ))}
    </ul>
  </>
);
