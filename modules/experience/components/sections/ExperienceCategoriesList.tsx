/*
 * Turns an experience into a list of facts with icons and, below it, a line of inclusions. City,
 * duration, privacy and the carbon note are shown in each case; subcategory, transport, cuisine
 * and languages depend on the data or on isOriginals. The texts that need a decision are worked
 * out first, so that the markup mostly places them.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { getExperienceDuration } from 'modules/experience/experience-texts';
import type { PageSubject } from 'modules/experience/page-subject';
import { CategoryIcon } from 'modules/icons/components/CategoryIcon';
import { toPictogram } from 'modules/experience/pictogram';
import { FoodTourIcon } from 'modules/icons/components/FoodTourIcon';
import { LeafIcon } from 'modules/icons/components/LeafIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { formatCityName } from 'modules/places/display-names';
import { formatCuisineName, formatSubCategory } from 'modules/search/catalogue/display-names';
import styles from './ExperienceCategoriesList.module.css';
import { Fact, FactList } from './FactList';
import { CityIcon, DurationIcon, InclusionsIcon, LanguagesIcon, PrivacyIcon } from './fact-icons';

/** "Bicycle tour" */
const transportKey = (mode: string) =>
  mode === 'tukTuk' ? 'Experience.TransportMode.tuktuk' : `Experience.Transport.${mode.toLowerCase().replace(' ', '-')}`;

/** The key facts of an experience, and what is included. */
export function ExperienceCategoriesList({ experience, isOriginals, host, city }: PageSubject) {
  const { t } = useTranslation();
  // The defaults let the length checks below go without guards. They replace undefined only, not
  // null.
  const {
    subCategoryFormatted,
    attributes,
    cuisines = [],
    menu = [],
    spokenLanguages,
    included_translated: included = [],
  } = experience;
  // A falsy name leaves out the whole fact, its icon included.
  const subCategory = formatSubCategory(subCategoryFormatted);
  // 'other' is presented as a walking tour in both icon and text; its key becomes
  // Experience.Transport.walkingtour, since transportKey lowers the case. An absent mode and
  // 'notApplicable' pass through here and are dropped in the markup.
  const mode = attributes.transportMode === 'other' ? 'walkingTour' : attributes.transportMode;
  // The presence of courses is what makes an experience a home dinner here; an empty or absent
  // menu makes it a tour.
  const privacy = t(
    menu.length ? 'ExperiencePage.ExperienceDetails.privateHomeDinner' : 'ExperiencePage.ExperienceDetails.privateTour',
  );
  // With isOriginals no single host is named. The same flag adds the fact about spoken languages
  // further down.
  const company = isOriginals
    ? t('ExperiencePage.ExperienceDetails.onlyYouAndYourHost')
    : t('ExperiencePage.ExperienceDetails.onlyYouAndHostName', { hostName: host.firstName });
  // Pick-up comes after the experience's own items: two of them and 'guest-pickup' make three
  // entries. For other meeting options the empty array adds nothing, so joining leaves no stray
  // separator.
  const inclusions = [
    ...included,
    ...(attributes.meetOption === 'guest-pickup' ? [t('ExperiencePage.ExperienceDetails.guestPickUp')] : []),
  ];
  return (
    <section>
      <FactList>
        <Fact icon={<CityIcon />}>{formatCityName(city)}</Fact>
        {subCategory && <Fact icon={<CategoryIcon category={toPictogram(subCategoryFormatted)} />}>{subCategory}</Fact>}
        <Fact icon={<DurationIcon />}>{getExperienceDuration(experience)}</Fact>
        {mode && mode !== 'notApplicable' && (
          <Fact icon={<TransportModeIcon name={mode} />}>{t(transportKey(mode), undefined, mode)}</Fact>
        )}
        {cuisines.length > 0 && (
          <Fact icon={<FoodTourIcon />}>
            {withColon(t('ExperiencePage.ExperienceDetails.cuisine'))} {formatCuisineName(cuisines[0])}
          </Fact>
        )}
        <Fact icon={<PrivacyIcon />}>
          {privacy}. {company}
        </Fact>
        {isOriginals && (
          <Fact icon={<LanguagesIcon />}>
            {withColon(t('ExperiencePage.ExperienceDetails.spokenIn'))} {spokenLanguages.join(', ')}
          </Fact>
        )}
        <Fact icon={<LeafIcon width={20} height={20} />}>{t('ExperiencePage.ExperienceDetails.carbonNeutral')}</Fact>
      </FactList>
      {included.length > 0 && (
        <p className={styles.Inclusions}>
          <InclusionsIcon className={styles.InclusionsIcon} />
          <span>
            <strong>{t('ExperiencePage.ExperienceDetails.inclusions')}</strong> {inclusions.join(' • ')}
          </span>
        </p>
      )}
    </section>
  );
}
