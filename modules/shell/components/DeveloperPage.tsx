import type { ReactNode } from 'react';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import styles from './DeveloperPage.module.css';

interface Props {
  title: string;
  /** What to do with the rows. */
  explanation: string;
  /** In place of rows. */
  nothing: string;
  /** Each a list item. */
  rows: readonly ReactNode[];
}

/** A list of switches for those who work on the program. Search engines stay away. */
export const DeveloperPage = ({ title, explanation, nothing, rows }: Props) => (
  <Page column="narrow" lang="en" title={title} heading={title}>
    <Head>
      <meta name="robots" content="noindex, nofollow" />
    </Head>
    {rows.length > 0 ? (
      <>
        <p>{explanation}</p>
        <ul className={styles.Rows}>{rows}</ul>
      </>
    ) : (
      <p>
        <span role="img" aria-label="sad emoji">
          😞
        </span>{' '}
        {nothing}
      </p>
    )}
  </Page>
);
