/*
 * Draws one category of topics as a card with tickable boxes. The topics come from
 * `EXPERTISE_TYPES`, filtered by category, and what is ticked is worked out on each render from
 * `selected`. The card holds no state: a click goes up through `onToggle`, and the box changes
 * once the parent passes a new selection.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostExpertiseEntry } from 'core/records/portfolio';
import { ArtIcon } from 'modules/icons/components/ArtIcon';
import { FoodTourIcon } from 'modules/icons/components/FoodTourIcon';
import { HistoryIcon } from 'modules/icons/components/HistoryIcon';
import { MagicWandIcon } from 'modules/icons/components/MagicWandIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { EXPERTISE_TYPES, isExpertiseSelected, type ExpertiseCategory } from 'modules/profile/expertise-types';
import { useExpertiseName } from 'modules/profile/use-expertise-name';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './ExpertiseCategoryCard.module.css';

/**
 * Typed as a full `Record`, so a category added to `ExpertiseCategory` without an icon here fails
 * the type check.
 */
const ICONS: Record<ExpertiseCategory, ReactNode> = {
  Art: <ArtIcon width={17} height={17} />,
  FoodDrinks: <FoodTourIcon width={21} height={13} />,
  SpecialTourTypes: <MagicWandIcon width={16} height={17} />,
  History: <HistoryIcon fill="currentColor" width={14} height={19} />,
  LocalCulture: <MarkerIcon width={14} height={18} />,
};

interface Props {
  category: ExpertiseCategory;
  selected: readonly HostExpertiseEntry[];
  onToggle: (entry: HostExpertiseEntry) => void;
  /** Topics of the host's own, and the way to add one. */
  children?: ReactNode;
}

/** Topics of one kind. A kind with a single topic is that topic. */
export function ExpertiseCategoryCard({ category, selected, onToggle, children }: Props) {
  const { t } = useTranslation();
  const nameOf = useExpertiseName();
  const types = EXPERTISE_TYPES.filter((type) => type.category === category);
  // Takes only `type` and `what` from its argument. Entries of `EXPERTISE_TYPES` carry more, such
  // as `category` and `hasInfo`, and that stays out of what `onToggle` receives.
  const box = ({ type, what }: HostExpertiseEntry, label: ReactNode) => (
    <Checkbox
      key={type}
      value={type}
      checked={isExpertiseSelected(selected, { type, what })}
      onChange={() => onToggle({ type, what })}
    >
      {label}
    </Checkbox>
  );
  const heading = (text: string) => (
    <h4 className={styles.Title}>
      <span className={styles.Icon}>{ICONS[category]}</span>
      {text}
    </h4>
  );
  // With exactly one topic, the heading itself becomes the label of that topic's box and no list
  // follows. With two or more, this is undefined: the heading is plain text and each topic gets a
  // box below it.
  const only = types.length === 1 ? types[0] : undefined;
  // One selected topic is enough to highlight the card, so with three topics of which one is
  // ticked it is already marked.
  const isSelected = types.some((type) => isExpertiseSelected(selected, type));
  return (
    <section className={clsx(styles.Card, isSelected && styles.Selected, only && styles.Single)}>
      {only ? box(only, heading(nameOf(only))) : heading(t(`HostProfile.Expertise.${category}`))}
      <p className={styles.Text}>{t(`HostProfile.Expertise.${category}Text`)}</p>
      {!only &&
        types.map((type) =>
          box(
            type,
            <>
              {nameOf(type)}
              {type.hasInfo && (
                <small className={styles.Info}> {t(`HostProfile.ExpertiseInfo.${type.type}`, undefined, '')}</small>
              )}
            </>,
          ),
        )}
      {children}
    </section>
  );
}
