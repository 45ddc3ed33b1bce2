import { hostSettings } from 'core/settings/hosts';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { Strong } from 'modules/ui/components/text/Strong';
import { ArticleParagraph } from './ArticleText';
import styles from './ContributorThanks.module.css';

/** Thanks a host whose tips are in an article, and asks others for theirs. */
export const ContributorThanks = ({ contributor }: { contributor?: string }) => (
  <ArticleParagraph className={styles.Text}>
    <Strong weight="semi-bold">Many thanks to {contributor} for sharing these insights!</Strong> Do you have some tips to share
    with other hosts? Send them to use{' '}
    <ExternalAnchor href={hostSettings.hostTipsForm} target="_blank" className={styles.Link}>
      here.
    </ExternalAnchor>
  </ArticleParagraph>
);
