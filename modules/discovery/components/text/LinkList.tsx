import { linkHref } from 'core/content/link-target';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { BlockTitle } from './BlockTitle';
import styles from './LinkList.module.css';

export interface TitledLink {
  title: string;
  url: string;
}

/** Plain links, under a title where there is one. Following one loads the page anew. */
export const LinkList = ({ title, links }: { title?: string; links: readonly TitledLink[] }) => (
  <>
    {title && <BlockTitle>{title}</BlockTitle>}
    <ul className={styles.List}>
      {links.map((link, index) => (
        <li key={`${link.title}-${index}`}>
          <ExternalAnchor rel={undefined} className={styles.Link} href={linkHref(link.url)}>
            {link.title}
          </ExternalAnchor>
        </li>
      ))}
    </ul>
  </>
);
