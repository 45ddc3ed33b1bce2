import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { FamilyFriendlyLabel } from 'modules/experience/components/card/FamilyFriendlyLabel';
import { CategoryIcon } from 'modules/icons/components/CategoryIcon';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import { HourglassIcon } from 'modules/icons/components/HourglassIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { formatSubCategory } from 'modules/places/display-names';
import styles from './TourAttributesBlock.module.css';

type Attribute =
  | { name: 'highDemand'; value: boolean }
  | { name: 'duration' | 'transport' | 'subCategory' | 'meetingPoint'; value?: string };

interface Props {
  /** What has no value is left out. */
  attributes: readonly Attribute[];
  isFamilyFriendly?: boolean;
}

const SIZE = { width: 20, height: 20 };

/** Facts of a tour, in the order in which they are given. */
export const TourAttributesBlock = ({ attributes, isFamilyFriendly }: Props) => (
  <ul className={styles.Attributes}>
    {attributes.map((attribute) => attribute.value && <TourAttribute key={attribute.name} {...attribute} />)}
    {isFamilyFriendly && (
      <li>
        <FamilyFriendlyLabel />
      </li>
    )}
  </ul>
);

function TourAttribute({ name, value }: Attribute) {
  const { t } = useTranslation();
  const row = (icon: ReactNode, text: ReactNode) => (
    <li className={styles.Attribute}>
      <span className={styles.Icon}>{icon}</span>
      {text}
    </li>
  );
  switch (name) {
    case 'highDemand':
      return row(<HeartIcon {...SIZE} />, 'Highly demanded tour');
    case 'duration':
      return row(<HourglassIcon width={16} height={19} />, value);
    case 'transport': {
      const key = value!.toLowerCase().replace(' ', '-');
      return row(
        <TransportModeIcon {...SIZE} name={value!} />,
        `Transportation: ${t(`Experience.Transport.${key}`, undefined, value!)}`,
      );
    }
    case 'subCategory':
      return row(<CategoryIcon {...SIZE} category={value!} />, formatSubCategory(value));
    case 'meetingPoint':
      return row(<MarkerIcon width={15} height={18} />, `Experience starts at: ${value}`);
  }
}
