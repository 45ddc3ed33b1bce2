/*
 * Presents the ambassador role on a page of its own: a photo with the title, a lead, three lists
 * of texts, and a button to the survey both above and below the lists. All wording comes from
 * translations, while the photo and the survey's address come from the settings. The component
 * keeps no state of its own; only the window's width and the language change what it draws.
 */
import { useWindowSize } from 'core/browser/use-window-size';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import { hostSettings } from 'core/settings/hosts';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import styles from './BecomeAnAmbassadorPage.module.css';

/**
 * Read once when the module loads, so both have to be in the settings by then.
 */
const { ambassadors, ambassadorSurvey } = hostSettings.recruitment;

/**
 * The lists and their texts appear in the order given here, whatever the keys say: among the
 * skills, `four` stands before `three`. The keys also identify the items for React, so none may
 * occur twice in a list. Each text is translated with the same `rewardValue`, so a new one can use
 * that placeholder without further code.
 */
const LISTS: readonly { title: TextKey; texts: readonly TextKey[] }[] = [
  {
    title: 'BecomeAnAmbassador.skills.title',
    texts: [
      'BecomeAnAmbassador.skills.one.text',
      'BecomeAnAmbassador.skills.two.text',
      'BecomeAnAmbassador.skills.four.text',
      'BecomeAnAmbassador.skills.three.text',
    ],
  },
  {
    title: 'BecomeAnAmbassador.benefits.title',
    texts: [
      'BecomeAnAmbassador.benefits.one.text',
      'BecomeAnAmbassador.benefits.two.text',
      'BecomeAnAmbassador.benefits.three.text',
      'BecomeAnAmbassador.benefits.four.text',
    ],
  },
  {
    title: 'BecomeAnAmbassador.responsibilities.title',
    texts: [
      'BecomeAnAmbassador.responsibilities.one.text',
      'BecomeAnAmbassador.responsibilities.two.text',
      'BecomeAnAmbassador.responsibilities.three.text',
      'BecomeAnAmbassador.responsibilities.four.text',
    ],
  },
];

/** Wins photographers who visit hosts and find new ones. */
export default function BecomeAnAmbassadorPage() {
  const { t } = useTranslation();
  // The same size goes to the photo and to its crop options, so the picture is requested in the
  // proportions it is drawn in. Below 992 pixels that is a flat band of 992 × 320, from there on
  // 1200 × 600, which is 2:1.
  const size = useWindowSize().width < 992 ? { width: 992, height: 320 } : { width: 1200, height: 600 };
  // One text serves as the page's title and as the label of both buttons, so a new translation
  // changes all three.
  const apply = t('BecomeAnAmbassador.button');
  return (
    <Page column="none" title={apply}>
      <Head>
        <meta name="description" content={`${t('BecomeAnAmbassador.title')} ${t('BecomeAnAmbassador.subtitle')}`} />
      </Head>
      <WordsOnPhoto
        className={styles.Header}
        photo={{ ...size, src: ambassadors, options: { ...size, crop: 'fill', gravity: 'center', quality: 80 } }}
      >
        <h1>{t('BecomeAnAmbassador.title')}</h1>
        <p>{t('BecomeAnAmbassador.subtitle')}</p>
      </WordsOnPhoto>
      <PageContainer component="section" className={styles.Lead}>
        <p>{t('BecomeAnAmbassador.lead.one')}</p>
        <p>{t('BecomeAnAmbassador.lead.two')}</p>
        <p>{t('BecomeAnAmbassador.lead.three')}</p>
        <ExternalLinkButton gradient target="_blank" href={ambassadorSurvey}>
          {apply}
        </ExternalLinkButton>
      </PageContainer>
      <section className={styles.Role}>
        <PageContainer>
          <h2 className={styles.Title}>{t('BecomeAnAmbassador.skillsList.title')}</h2>
          {LISTS.map(({ title, texts }) => (
            <div key={title}>
              <h3>{t(title)}</h3>
              <ul>
                {texts.map((text) => (
                  <li key={text}>{t(text, { rewardValue: '€30' })}</li>
                ))}
              </ul>
            </div>
          ))}
        </PageContainer>
      </section>
      <PageContainer component="section" className={styles.Lead}>
        <h2 className={styles.Title}>{t('BecomeAnAmbassador.ContactUs.title')}</h2>
        <p className={styles.Contact}>{t('BecomeAnAmbassador.ContactUs.text')}</p>
        <ExternalLinkButton gradient target="_blank" href={ambassadorSurvey}>
          {apply}
        </ExternalLinkButton>
      </PageContainer>
      <PushDown />
    </Page>
  );
}
