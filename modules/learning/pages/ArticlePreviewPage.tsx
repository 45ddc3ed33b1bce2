/*
 * Shows a single article from the content service, with the preview toolbar above it. The category
 * and id from the address go to articlePreview, which checks the category, fetches the document
 * and reshapes it with toLearningArticle. Loaded then shows either the article or the not-found
 * page.
 */
import { answerOrFailure, getArticleByUid } from 'core/content/cms-service';
import { LEARNING_TYPES } from 'core/content/links';
import { useParams } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { LearningArticleData } from 'core/records/learning';
import { useAccount } from 'modules/auth/use-account';
import { CmsPreviewToolbar } from 'modules/content/components/CmsPreviewToolbar';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { LearningCenterHeader } from '../components/LearningCenterHeader';
import { LearningArticleView } from '../components/reader/LearningArticleView';
import { toLearningArticle } from '../learning-content';

/**
 * Category and id are both arguments, so the same id under another category is another question. A
 * category outside LEARNING_TYPES ends in null before any request is made.
 */
const articlePreview = question(async (category: string, id: string) => {
  // The address may name anything, and what it names becomes part of a query.
  if (!LEARNING_TYPES.includes(category)) return null;
  const document = await answerOrFailure(getArticleByUid<LearningArticleData>(id, 'en', category));
  return document ? toLearningArticle(document) : null;
});

/** One article as its editor will publish it. */
export default function ArticlePreviewPage() {
  const { id = '', category = '' } = useParams();
  // Without an account this is false, so the article is shown as to anybody else.
  const isAdmin = !!useAccount().account?.is_admin;
  const load = useLoad(articlePreview(category, id));
  return (
    <div lang="en">
      <CmsPreviewToolbar v2 />
      <LearningCenterHeader to="/learning-center/" />
      <Loaded from={load} empty={<NotFoundPage />}>
        {(article) => (
          <Page column="narrow" title={article.title}>
            <LearningArticleView article={article} isAdmin={isAdmin} />
          </Page>
        )}
      </Loaded>
    </div>
  );
}
