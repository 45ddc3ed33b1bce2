import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './ArticleAuthor.module.css';

interface Props {
  /** Such as "Written by". */
  intro?: string;
  /** With what the author is known for. */
  name: string;
  image?: string;
}

/** Who wrote an article. */
export const ArticleAuthor = ({ intro, name, image }: Props) => (
  <div className={styles.Author}>
    <Avatar size={64} url={image} />
    <div>
      <Strong weight="semi-bold">{intro}</Strong>
      <p>{name}</p>
    </div>
  </div>
);
