import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './ArticleAuthor.module.css';

interface Props {
  /** Such as "Written by". */
  author_intro?: string;
  first_name?: string;
  personal_title?: string;
  image?: string;
}

/** Who wrote an article. */
export const ArticleAuthor = ({ author_intro: intro, first_name: name, personal_title: title, image }: Props) => (
  <div className={styles.Author}>
    <Avatar size={64} url={image} />
    <div>
      <Strong weight="semi-bold">{intro}</Strong>
      <p>
        {name}, {title}
      </p>
    </div>
  </div>
);
