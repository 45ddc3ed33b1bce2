/*
 * Lets hosts pick their areas of expertise and add topics in their own words. The hook ties the
 * form to the 'expertise' part of the portfolio, and the component draws the result. Ticking a
 * box, unticking it and adding a topic all pass through `toggle`, which tracks the click and then
 * puts a new list into the form's values. The cards and the own topics are both drawn from that
 * one list.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostExpertiseEntry } from 'core/records/portfolio';
import { logDispatch } from 'core/store/log-dispatch';
import { isExpertiseSelected, toggleExpertise, type ExpertiseCategory } from 'modules/profile/expertise-types';
import { keyOfChoice } from 'modules/profile/key-of-choice';
import { usePortfolioForm } from 'modules/profile/use-portfolio-form';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { Strong } from 'modules/ui/components/text/Strong';
import { AddOwnOption } from '../choices/AddOwnOption';
import { FormIntro } from '../frame/FormIntro';
import { SaveBar } from '../frame/SaveBar';
import { ExpertiseCategoryCard } from './ExpertiseCategoryCard';
import styles from './ExpertiseForm.module.css';

const CATEGORY = 'Expertise form';
/**
 * Sets the place of each card on wide and narrow screens alike, and a category left out of it gets
 * no card. The first category of a column is also its React key, so no column may be empty.
 */
const COLUMNS: readonly (readonly ExpertiseCategory[])[] = [
  ['Art', 'FoodDrinks', 'SpecialTourTypes'],
  ['History', 'LocalCulture'],
];

export const useExpertiseForm = () =>
  usePortfolioForm('expertise', {
    category: CATEGORY,
    action: 'SET_EXPERTISES',
    // `open` and `pack` are each other's inverse: one wraps the stored list as form values, the
    // other takes it out again. A field added to one needs its counterpart in the other.
    open: (expertises) => ({ expertises }),
    pack: ({ expertises }) => expertises,
    keyOf: keyOfChoice,
  });

export function ExpertiseForm({ form }: { form: ReturnType<typeof useExpertiseForm> }) {
  const { t } = useTranslation();
  const { expertises } = form.values;

  function toggle(entry: HostExpertiseEntry) {
    // Asks about the selection before it changes, so the label names what the click is about to
    // do: an entry that is selected now is tracked as 'Remove option'.
    Analytics.track(CATEGORY, isExpertiseSelected(expertises, entry) ? 'Remove option' : 'Add option', entry.type);
    logDispatch('SET_EXPERTISE');
    form.change({ expertises: toggleExpertise(expertises, entry) });
  }
  // Own topics are the entries of type 'Other', told apart by `what`. Their boxes are always
  // checked because unticking one takes it out of the list, and its box goes with it. Adding has
  // to look first whether the topic is there: `toggle` would remove it, so typing "Surfing" a
  // second time must do nothing.
  const ownTopics = (
    <>
      {expertises
        .filter(({ type }) => type === 'Other')
        .map((topic) => (
          <Checkbox key={topic.what} id={`own ${topic.what}`} value={topic.what} checked onChange={() => toggle(topic)}>
            {topic.what}
          </Checkbox>
        ))}
      <AddOwnOption
        text={t('HostProfile.Expertise.other')}
        placeholder={t('HostProfile.Expertise.otherHint')}
        addText={t('HostProfile.Expertise.add')}
        onAdd={(what) => isExpertiseSelected(expertises, { type: 'Other', what }) || toggle({ type: 'Other', what })}
      />
    </>
  );

  return (
    <form {...form.props}>
      <FormIntro title={t('HostProfile.Expertise.question')}>
        <Paragraph>{t('HostProfile.Expertise.hint')}</Paragraph>
      </FormIntro>
      <p className={styles.Note}>
        <Strong weight="semi-bold" color="razzmatazz">
          {t('HostProfile.Expertise.note')}
        </Strong>{' '}
        {t('HostProfile.Expertise.preselected')}
      </p>
      <h3 className={styles.Heading}>{t('HostProfile.Expertise.select')}</h3>
      <div className={styles.Columns}>
        {COLUMNS.map((categories) => (
          <div key={categories[0]} className={styles.Column}>
            {categories.map((category) => (
              <ExpertiseCategoryCard key={category} category={category} selected={expertises} onToggle={toggle}>
                {category === 'LocalCulture' && ownTopics}
              </ExpertiseCategoryCard>
            ))}
          </div>
        ))}
      </div>
      <SaveBar form={form} text={t('HostProfile.Frame.saveSelection')} />
    </form>
  );
}
