/*
 * Takes keywords from a text field and lists those already added as removable tags. Both the list
 * and the unfinished text belong to the parent, so that text not yet added can still be counted
 * when the parent applies its filters. Enter and the plus button take the same path: hand over the
 * text, then empty the field.
 */
import clsx from 'clsx';
import { useId, type KeyboardEvent } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { PlusIcon } from 'modules/icons/components/PlusIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import styles from './KeywordSearch.module.css';

interface Props {
  keywords: readonly string[];
  /** Not added yet. */
  typed: string;
  /**
   * Must feed the text back through typed, or the controlled field would not change.
   */
  onType: (text: string) => void;
  onKeywordAdd: (text: string) => void;
  /**
   * Keywords also serve as React keys for the tags, so the list must not hold duplicates.
   */
  onKeywordRemove: (keyword: string) => void;
}

/** Words that the experiences should be about. */
export function KeywordSearch({ keywords, typed: text, onType: setText, onKeywordAdd, onKeywordRemove }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Ties the label to its field with an id that stays unique if the component is rendered more
  // than once.
  const id = useId();
  // In useMoreFilters both calls set state within one event, so the new keyword and the emptied
  // field arrive in the same render.
  const add = () => {
    onKeywordAdd(text);
    setText('');
  };
  const onKeyUp = (event: KeyboardEvent) => {
    // An Enter in the empty field passes through untouched, as there is nothing to add.
    if (event.key !== 'Enter' || !text) return;
    event.preventDefault();
    // Keeps an Enter that has added a keyword from also reaching key-up handlers further up.
    event.stopPropagation();
    add();
  };
  return (
    <div>
      <label htmlFor={id} className={styles.Title}>
        {t('UserEnvironment.Filters.keywords')}
      </label>
      <div className={styles.Field}>
        <SearchIcon width={20} height={20} className={styles.Icon} />
        <input
          id={id}
          name="keywords"
          autoComplete="off"
          // A phone's keyboard would cover the other filters.
          // oxlint-disable-next-line jsx-a11y/no-autofocus
          autoFocus={!isMobile}
          className={styles.Input}
          placeholder={t('UserEnvironment.Filters.keywordsPlaceholder')}
          value={text}
          onChange={({ target }) => setText(target.value)}
          onKeyUp={onKeyUp}
        />
        <button
          type="button"
          aria-label={t('SearchPage.KeywordFilter.add')}
          className={clsx(styles.KeywordAddButton, !text && styles.KeywordAddButtonNoShow)}
          onClick={add}
        >
          <PlusIcon width={18} height={18} />
        </button>
      </div>
      {keywords.length > 0 && (
        <ul className={styles.Tags}>
          {keywords.map((keyword) => (
            <li key={keyword}>
              <button type="button" className={styles.Tag} onClick={() => onKeywordRemove(keyword)}>
                {keyword}
                <CrossIcon width={8} height={8} />
              </button>
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}
