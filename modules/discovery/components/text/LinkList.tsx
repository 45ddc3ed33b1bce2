import { linkHref } from 'core/content/link-target';
import { OutsideLink } from 'modules/ui/components/buttons/OutsideLink';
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
          <OutsideLink rel={undefined} className={styles.Link} href={linkHref(link.url)}>
            {link.title}
          </OutsideLink>
        </li>
      ))}
    </ul>
  </>
);
