/*
 * Lays out a band with a heading, a list of promises and an optional link, and fills it with three
 * translated promises that hold for every experience. Promises is the layout alone and takes its
 * texts from whoever uses it; UspBlock supplies the texts, the ticks and the link to a help
 * article. As UspBlock has no props, memo keeps it from being drawn again merely because its
 * parent is.
 */
import { memo, type ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { helpArticle } from 'core/navigation/help-article';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Tick } from 'modules/ui/components/text/Tick';
import styles from './UspBlock.module.css';

/**
 * Worked out once, when the module loads, and so the same for every reader.
 */
const COVID_ARTICLE = helpArticle('coronavirus-information-for-guests');

const CovidLink = () => (
  <ExternalAnchor className={styles.CovidLink} href={COVID_ARTICLE} target="_blank">
    {useTranslation().t('USP.USPBlock.covidLink')} <ChevronIcon width={7} height={12} />
  </ExternalAnchor>
);

interface PromisesProps {
  subTitle: string;
  title: string;
  titleEnd: string;
  /** Leads to more about them. */
  link?: ReactNode;
  /** Each a `Tick`. */
  children: ReactNode;
}

/** A band of promises, beside their heading where there is room. */
export function Promises({ subTitle, title, titleEnd, link, children }: PromisesProps) {
  // The link is drawn in one of two places, never both: under the heading on wide screens, after
  // the promises on mobile. There it comes last in the document too, not just to the eye.
  const isMobile = useIsMobile();
  return (
    <section className={styles.UspBlock}>
      <PageContainer className={styles.Columns}>
        <div>
          <p className={styles.SubTitle}>{subTitle}</p>
          <h2 className={styles.Title}>
            {title} <span>{titleEnd}</span>
          </h2>
          {!isMobile && link}
        </div>
        <ul className={styles.Points}>{children}</ul>
        {isMobile && link}
      </PageContainer>
    </section>
  );
}

/** What every experience promises. */
export const UspBlock = memo(function UspBlock() {
  // The numbers below are declared as const so that the keys built from them keep exact types: 1
  // gives USP.USPBlock.USP1Title and USP.USPBlock.USP1Text. A fourth promise needs both of its
  // texts under the same pattern.
  const { t } = useTranslation();
  return (
    <Promises
      subTitle={t('USP.USPBlock.SubTitle')}
      title={t('USP.USPBlock.TitleStart')}
      titleEnd={t('USP.USPBlock.TitleEnd')}
      link={<CovidLink />}
    >
      {([1, 2, 3] as const).map((number) => (
        <Tick key={number} title={t(`USP.USPBlock.USP${number}Title`)}>
          {t(`USP.USPBlock.USP${number}Text`)}
        </Tick>
      ))}
    </Promises>
  );
});
