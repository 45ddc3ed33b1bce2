/*
 * Draws a partner's page from one record of `B2B_PARTNERS`, found by a part of the path; a path
 * that names no partner gets the not-found page. The outer component does the lookup alone, so
 * that the inner one can call its hooks with a partner that surely exists. Experiences are loaded
 * once, by the partner's id, and that one result serves both the city selector and the list. Texts
 * for the head, pictures and colours come from the record, so another partner needs no code here.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { B2B_PARTNERS, type B2BPartner } from 'modules/experience/partners';
import { useCompanyExperiences } from 'modules/experience/use-company-experiences';
import { Head } from 'modules/page/components/Head';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { ShareHead } from 'modules/page/components/ShareHead';
import { AppDownloadBlock } from 'modules/ui/components/app/AppDownloadBlock';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Strong } from 'modules/ui/components/text/Strong';
import { useBreakpoint } from 'modules/ui/responsive';
import type { SizeClass } from 'modules/ui/size-class';
import { B2BLandingHeader } from '../components/partners/B2BLandingHeader';
import { BrandedExperienceList } from '../components/partners/BrandedExperienceList';
import { BrandVideoBlock } from '../components/partners/BrandVideoBlock';
import { CitySelector } from '../components/partners/CitySelector';
import { PartnerUspBlock } from '../components/partners/PartnerUspBlock';
import styles from './B2BLandingPage.module.css';

const PAGE_SIZES: Record<SizeClass, number> = { xs: 8, sm: 12, md: 16, lg: 16, xl: 16 };

/** What a partner company has chosen for its people, in its colours. The last part of the path names the partner. */
export default function B2BLandingPage() {
  // Counts on a slash at the end: `/x/acme/` splits into `''`, `x`, `acme` and `''`, and the last
  // but one is `acme`. Without that slash `x` would be looked up instead.
  const key = useLocation().pathname.split('/').at(-2);
  const partner = B2B_PARTNERS.find(({ companyId }) => companyId === key);
  return partner ? <PartnerLanding partner={partner} /> : <NotFoundPage />;
}

function PartnerLanding({ partner }: { partner: B2BPartner }) {
  const { companyId, name, meta, background, logo, logoInBar, logoForWhite, brandColor, usps } = partner;
  const { t } = useTranslation();
  // The size of a page follows the breakpoint: 8 on `xs`, 12 on `sm`, 16 from `md` on. The same
  // call returns `filter` and `fetchNextPage`, so a second call of the hook for the list would cut
  // it off from the selector.
  const experiences = useCompanyExperiences({ pageSize: PAGE_SIZES[useBreakpoint()], companyId });
  const { cities, filter, hasNextPage, fetchNextPage } = experiences;
  const nothing = (
    <PageContainer bottomSpacing>
      <Strong>{t('Partners.Landing.noResults')}</Strong>
    </PageContainer>
  );
  return (
    <Page column="none" className={styles.Page}>
      <Head>
        <title>{meta.title}</title>
        <meta name="robots" content="noindex, nofollow" />
      </Head>
      <ShareHead {...meta} image={background} gravity="faces" />
      <B2BLandingHeader background={background} logo={logo} name={name} />
      <PartnerUspBlock usps={usps} />
      <CitySelector cities={cities} onFilter={filter} />
      <Loaded from={experiences} empty={nothing}>
        {(shown) => (
          <BrandedExperienceList
            experiences={shown}
            hasNextPage={hasNextPage}
            onNextPage={fetchNextPage}
            logoInBar={logoInBar}
            logo={logoForWhite}
            brandColor={brandColor}
          />
        )}
      </Loaded>
      <BrandVideoBlock />
      <PageContainer>
        <AppDownloadBlock page={companyId} isCompact />
      </PageContainer>
    </Page>
  );
}
