/*
 * Turns the fields of an experience into a row of facts, each an icon with a few words. All are
 * shown whatever their value, except the family label, which needs its flag.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { DurationIcon, LanguagesIcon, PrivacyIcon } from 'modules/experience/components/sections/fact-icons';
import { Fact, FactList } from 'modules/experience/components/sections/FactList';
import { toPictogram } from 'modules/experience/pictogram';
import { CategoryIcon } from 'modules/icons/components/CategoryIcon';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import { VideoCameraIcon } from 'modules/icons/components/VideoCameraIcon';
import { inviteLabel } from 'modules/online/group-texts';
import { getOnlineHost } from 'modules/experience/online-host';
import { LiveFrom } from '../card/LiveFrom';

/** What an online experience is in a few words. */
export function ExperienceDetails({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  // The category is used in two forms: subCategoryFormatted picks the pictogram, subCategory is
  // the text beside it.
  const { area, subCategory, subCategoryFormatted, is_family_friendly, prettyDuration, maxPeople } = experience;
  // Group size is told as people here, not as friends: 6 gives "Private group up to 6 people", the
  // guest included. For 1, inviteLabel counts 0 friends and answers "Private experience", so its
  // wording about friends isn't reached from here. Languages are joined by commas in the order the
  // host helper gives them.
  return (
    <section>
      <FactList>
        <Fact icon={<VideoCameraIcon width={20} height={14} fill="currentcolor" />}>
          <LiveFrom area={area} />
        </Fact>
        <Fact icon={<DurationIcon />}>{prettyDuration}</Fact>
        {is_family_friendly && (
          <Fact icon={<HeartIcon width={20} height={18} fill="none" stroke="currentColor" strokeWidth={1.5} />}>
            {t('FamilyFriendly.label')}
          </Fact>
        )}
        <Fact icon={<PrivacyIcon />}>{maxPeople > 1 ? `Private group up to ${maxPeople} people` : inviteLabel(maxPeople)}</Fact>
        <Fact icon={<CategoryIcon category={toPictogram(subCategoryFormatted)} />}>{subCategory}</Fact>
        <Fact icon={<LanguagesIcon />}>{getOnlineHost(experience).spokenLanguages.join(', ')}</Fact>
      </FactList>
    </section>
  );
}
