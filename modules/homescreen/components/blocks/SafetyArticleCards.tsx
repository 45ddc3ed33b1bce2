/*
 * Draws the editors' safety articles as a row of story cards, each linking to its own page by uid.
 * The props decide two things only: whether highlighted articles are kept, and where "See all"
 * leads. The skeleton row is exported because the destination cards wait for the same kind of
 * content.
 */
import { useTravelSafelyArticles } from 'core/content/use-travel-safely-articles';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { ContentDocument, TravelSafelyData } from 'core/records/content';
import { settings } from 'core/settings';
import { Loaded } from 'modules/page/components/Loaded';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { StoryCard, StorySkeleton } from './StoryCard';

/**
 * A complete address, since an article's own image is passed to the card unchanged and this has to
 * stand in for it.
 */
const NO_PICTURE = `${settings.pictures}website/fallback-picture.jpg`;

interface Props {
  /** With the articles that other pages show by themselves. */
  showHighlighted?: boolean;
  /** "See all" then leads to everything about travelling safely. */
  isHomepage?: boolean;
}

/** What editors have written about travelling safely. */
export function SafetyArticleCards({ showHighlighted, isHomepage }: Props) {
  const { t } = useTranslation();
  return (
    <Section
      title={t('Homepage.SafetyArticleCards.title')}
      subtitle={t('Homepage.SafetyArticleCards.text')}
      seeAll={
        <Link to={isHomepage ? '/travel-safely/' : '/travel-safely/articles/'}>{t('UserEnvironment.Experiences.seeAll')}</Link>
      }
    >
      <Loaded from={useTravelSafelyArticles('article')} skeleton={<StoryRowSkeleton />} empty={null}>
        {(articles) => (
          <CardRow>
            {articles
              .filter(({ data }) => showHighlighted || !data.hightlighted)
              .map((article) => (
                <SafetyArticleCard key={article.uid} article={article} />
              ))}
          </CardRow>
        )}
      </Loaded>
    </Section>
  );
}

/**
 * Three placeholders in the same CardRow that the finished cards use, so the row keeps its shape
 * when the content replaces them.
 */
export const StoryRowSkeleton = () => (
  <CardRow>
    <StorySkeleton />
    <StorySkeleton />
    <StorySkeleton />
  </CardRow>
);

function SafetyArticleCard({ article: { uid, data } }: { article: ContentDocument<TravelSafelyData> }) {
  const { t } = useTranslation();
  // Editors may leave fields empty, and an empty string counts as missing here, unlike with the
  // alt text below, where an empty string is kept and marks the picture as decorative.
  const title = data.meta_title || 'Some useful article';
  // The visible text is the same on every card. The label therefore adds the article's title after
  // a colon, so that links read out of context can be told apart.
  const read = t('Homepage.SafetyArticleCards.link');
  return (
    <StoryCard
      image={data.image || NO_PICTURE}
      alt={data.image_alt ?? ''}
      title={title}
      link={
        <Link to={`/travel-safely/articles/${uid}/`} aria-label={`${withColon(read)} ${title}`}>
          {read}
        </Link>
      }
    >
      <p>{data.intro || 'Here comes an intro'}</p>
    </StoryCard>
  );
}
