/*
 * Lays the page out in two columns, with breadcrumbs, media, host and sections in the text column
 * and the booking box in an aside. The text itself comes from OnlineSections, shared with the
 * narrow page, so changes to the content belong there and only the frame is decided here. Unlike
 * the narrow page it doesn't follow playback, because nothing beside the film has to give way to
 * it.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { capitalized } from 'core/text/capitalized';
import { slugify } from 'core/text/slugify';
import layout from 'modules/experience/components/page/DesktopExperiencePage.module.css';
import { InactiveBlock } from 'modules/experience/components/page/InactiveBlock';
import { ShareIcon } from 'modules/icons/components/ShareIcon';
import { getOnlineHost } from 'modules/experience/online-host';
import { shareExperience } from 'modules/online/share-experience';
import { Breadcrumbs } from 'modules/page/components/Breadcrumbs';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { OnlineBookBlock } from '../book-block/OnlineBookBlock';
import { OtherExperiences } from '../sections/OtherExperiences';
import { TavendiLiveBanner } from '../sections/TavendiLiveBanner';
import styles from './OnlineExperiencePage.module.css';
import { OnlineMedia } from './OnlineMedia';
import { OnlineSections } from './OnlineSections';

/** The page of an online experience in windows from 992 pixels. The booking box goes along with the text. */
export default function OnlineExperiencePage({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  // Two forms of the category are needed: subCategory is the text to read, subCategoryFormatted
  // the form for addresses.
  const { title, subCategory, subCategoryFormatted } = experience;
  // Supplies the photo and first name under the title; both are read from this one result.
  const host = getOnlineHost(experience);
  // Goes from the general to the particular, and the last entry has no path because it is the page
  // itself. The middle path prefers the formatted category: 'cooking-class' gives
  // /online/cooking-class/. Since || is used, an empty string falls back to the slug of the
  // readable text just as a missing value does.
  const trail = [
    { text: 'Online experiences', path: '/online/' },
    { text: capitalized(subCategory), path: `/online/${subCategoryFormatted || slugify(subCategory)}/` },
    { text: title },
  ];
  // The booking column holds one of two things: the inactive block when
  // wasPublishedIsStillApproved is true, otherwise the booking block. Keep it a choice between the
  // two, so that an inactive experience offers no booking here.
  return (
    <>
      <PageContainer className={layout.Page}>
        <div className={layout.Text}>
          <Breadcrumbs paths={trail} />
          <header>
            <div className={styles.Media}>
              <OnlineMedia experience={experience} />
              <button type="button" className={styles.Share} onClick={() => shareExperience(experience, 'Experience page')}>
                {t('Common.Labels.share')} <ShareIcon width={15} height={19} />
              </button>
            </div>
            <h1 className={styles.Title}>{title}</h1>
            <div className={styles.Host}>
              <Avatar size={80} url={host.photo} />
              <p>{t('ExperiencePage.BookBlock.withHost', { hostName: host.firstName })}</p>
            </div>
          </header>
          <OnlineSections experience={experience} introClass={layout.Intro} />
        </div>
        <aside className={layout.Booking}>
          <div className={layout.Box}>
            {experience.wasPublishedIsStillApproved ? <InactiveBlock /> : <OnlineBookBlock experience={experience} />}
          </div>
        </aside>
      </PageContainer>
      <TavendiLiveBanner />
      <OtherExperiences />
    </>
  );
}
