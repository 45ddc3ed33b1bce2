/*
 * Draws a section with numbered promises and, below them, cards that lead to further reading. Both
 * come from constant lists, whose entries supply the translation keys or parts of them. A card
 * with a url opens an outside page in a new tab; the others link to an article on this site.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { helpArticle } from 'core/navigation/help-article';
import { settings } from 'core/settings';
import { StoryCard } from 'modules/homescreen/components/blocks/StoryCard';
import { Link } from 'modules/ui/components/buttons/Link';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import styles from './UspArticles.module.css';

/**
 * Their order here gives the numbers shown beside them.
 */
const PROMISES = ['USP.USPBlock.USP1Title', 'USP.USPBlock.USP2Title', 'USP.USPBlock.Title3'] as const;

/**
 * The order matters, as pictures are found by position and not by name: the first card takes
 * "usp-article-1-1", the third "usp-article-3-1". Moving a card gives it another picture. The name
 * is part of the translation keys, so "rules" needs both "TravelSafely.Cards.rulesTitle" and
 * "TravelSafely.Cards.rulesText".
 */
const CARDS = [
  { name: 'rules', alt: 'Woman with facemask', article: 'general-safety-information' },
  { name: 'about', alt: 'Man an woman next to a statue with facemasks', article: 'about-tavendi' },
  { name: 'cancelling', alt: 'Big bag on floor', url: helpArticle('cancellation-policy-for-guests') },
] as const;

/** What every tour promises, and where to read more of it. */
export function UspArticles() {
  const { t, rich } = useTranslation();
  // An element and not a string, so that this one word can be highlighted inside the translated
  // title that rich puts together.
  const always = <span className={styles.Highlighted}>{t('HomePage.UspList.titleAlways')}...</span>;
  const more = t('ExperiencePage.Button.readMore');
  return (
    <PageContainer component="section">
      <p className={styles.SafetyText}>{t('USP.USPBlock.SubTitle')}</p>
      <SectionHeader>{rich('HomePage.UspList.desktopTitle', { always })}</SectionHeader>
      <ol className={styles.Promises}>
        {PROMISES.map((promise, i) => (
          <li key={promise}>
            <span className={styles.Number}>{i + 1}</span> {t(promise)}
          </li>
        ))}
      </ol>
      <div className={styles.Cards}>
        <CardRow>
          {CARDS.map((card, i) => {
            const title = t(`TravelSafely.Cards.${card.name}Title`);
            // All cards show the same words on their links. The label adds the title of the card,
            // so that someone who hears the links read out can tell them apart.
            const name = `${withColon(more)} ${title}`;
            return (
              <StoryCard
                key={card.name}
                image={`${settings.pictures}website/travel-safely/usp-article-${i + 1}-1`}
                alt={card.alt}
                title={title}
                link={
                  'url' in card ? (
                    <ExternalAnchor href={card.url} target="_blank" aria-label={name}>
                      {more}
                    </ExternalAnchor>
                  ) : (
                    <Link to={`/travel-safely/articles/${card.article}/`} aria-label={name}>
                      {more}
                    </Link>
                  )
                }
              >
                <p>{t(`TravelSafely.Cards.${card.name}Text`)}</p>
              </StoryCard>
            );
          })}
        </CardRow>
      </div>
    </PageContainer>
  );
}
