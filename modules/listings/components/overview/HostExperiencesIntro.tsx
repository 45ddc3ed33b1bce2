/*
 * Renders the header of the page with the host's experiences: the page's heading, a picture, a
 * greeting with the first name from the account, and a sentence that explains the page. That
 * sentence depends on what useHostRecommendations reports.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { hostSettings } from 'core/settings/hosts';
import { useAccount } from 'modules/auth/use-account';
import { useHostRecommendations } from 'modules/listings/use-host-recommendations';
import { useHeadingId } from 'modules/page/components/PageBody';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './HostExperiencesIntro.module.css';

function textFor({ hasRecommendations, hasExperiences }: Record<'hasRecommendations' | 'hasExperiences', boolean>) {
  // Recommendations are looked at first: without them hasExperiences makes no difference. With
  // them, a host who has experiences reads about both, and one who has none is invited to join.
  if (!hasRecommendations) return 'Here you can see the details of all the experiences you offer.';
  return hasExperiences
    ? 'Here you can see all the details of your experiences and our Tavendi Originals Recommendations for you'
    : 'Here you can join and see the detail of all our Tavendi Originals recommendations for you';
}

/** Says hello, and what the page is for. */
export function HostExperiencesIntro() {
  const { account } = useAccount();
  // One size goes to the element and to the crop, so the picture is cut to exactly what is shown.
  const picture = useIsMobile() ? { width: 83, height: 96 } : { width: 104, height: 120 };
  return (
    <PageContainer component="header">
      <h1 id={useHeadingId()} className={styles.Heading}>
        Your Experiences
      </h1>
      <div className={styles.Welcome}>
        <Image src={hostSettings.wavingPicture} alt="Waving guy" {...picture} options={{ ...picture, crop: 'fill' }} />
        <div>
          <h2 className={styles.Hello}>Welcome, {account?.firstName}!</h2>
          <p>{textFor(useHostRecommendations())}</p>
        </div>
      </div>
    </PageContainer>
  );
}
