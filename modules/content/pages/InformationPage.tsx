/*
 * Shows one editorial page, found by the uid in the address and the current language. The loaded
 * document feeds the head, the running text and the slices below it, while a skeleton or the
 * not-found page stands in when there is no document to draw. The account plays no part in the
 * loading; it only tells the slices whether an admin is looking.
 */
import { toArticleSlices } from 'core/content/article-slices';
import { answerOrFailure, getInformationPage } from 'core/content/cms-service';
import { uidFromPath } from 'core/content/links';
import { lineOf } from 'core/content/rich-text';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ArticleSlices } from '../components/articles/ArticleSlices';
import { InformationPageHead } from '../components/InformationPageHead';
import { MarkupView } from '../components/MarkupView';
import { Prose } from '../components/Prose';
import styles from './InformationPage.module.css';

const informationPage = question((uid: string, language: string) => answerOrFailure(getInformationPage(uid, language)));

/** About the company, its rules and its help, as editors wrote it. */
export default function InformationPage() {
  const { language } = useTranslation();
  // Nobody needs to be signed in: without an account the admin flag below becomes false.
  const { account } = useAccount();
  const uid = uidFromPath(useLocation().pathname);
  const page = useLoad(informationPage(uid, language));
  // The page takes its lang from the document that came, not from the language asked for. A
  // document without content still renders, as Prose then gets an empty list.
  return (
    <Loaded isMain from={page} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(document) => (
        <Page lang={document.lang} heading={lineOf(document.data.title)} className={styles.Container}>
          <InformationPageHead uid={uid} document={document} />
          <div data-wio-id={document.id}>
            <Prose text={document.data.content ?? []} drawPreformatted={(markup) => <MarkupView markup={markup} />} />
            <ArticleSlices slices={toArticleSlices(document.data.body)} isAdmin={!!account?.is_admin} />
          </div>
        </Page>
      )}
    </Loaded>
  );
}
