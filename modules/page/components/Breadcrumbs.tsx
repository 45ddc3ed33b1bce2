import clsx from 'clsx';
import { addressOf } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { Head, toJsonLd } from './Head';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './Breadcrumbs.module.css';

export interface Crumb {
  text: string;
  /** Missing for the page on screen. */
  path?: string;
}

interface Props {
  /** From the widest to the narrowest. */
  paths: readonly Crumb[];
  className?: string;
  /** Tells search engines only. */
  structuredDataOnly?: boolean;
}

/** The trail as search engines read it: a schema.org BreadcrumbList, without the page itself. */
export function buildBreadcrumbList(paths: readonly Crumb[], page: string, origin: string) {
  const itemListElement = paths
    .filter(({ path }) => path)
    .map(({ text, path }, index) => ({ '@type': 'ListItem', position: index + 1, name: text, item: origin + addressOf(path!) }))
    .filter(({ item }) => !item.includes(origin + page));
  return { '@context': 'https://schema.org', '@type': 'BreadcrumbList', itemListElement };
}

/** The trail as people see it. */
export const Trail = ({ paths, className }: Pick<Props, 'paths' | 'className'>) => (
  <ol className={clsx(styles.Breadcrumbs, className)}>
    {paths.map(({ text, path }, index) => (
      <li key={index}>{path && index < paths.length - 1 ? <Link to={path}>{text}</Link> : text}</li>
    ))}
  </ol>
);

/** Where a page stands. A trail of one leads nowhere and isn't shown. */
export function Breadcrumbs({ paths, className, structuredDataOnly }: Props) {
  const { pathname } = useLocation();
  if (paths.length < 2) return null;
  return (
    <>
      <Head>
        <script type="application/ld+json">{toJsonLd(buildBreadcrumbList(paths, pathname, window.location.origin))}</script>
      </Head>
      {!structuredDataOnly && <Trail paths={paths} className={className} />}
    </>
  );
}
