/*
 * Draws the facts of a tour as a list of icons and texts. The caller decides which facts appear
 * and in which order; the block drops those without a value and hands the rest to TourAttribute,
 * which picks the icon and the wording by name.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { FamilyFriendlyLabel } from 'modules/experience/components/card/FamilyFriendlyLabel';
import { Fact, FactList } from 'modules/experience/components/sections/FactList';
import { toPictogram } from 'modules/experience/pictogram';
import { CategoryIcon } from 'modules/icons/components/CategoryIcon';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import { HourglassIcon } from 'modules/icons/components/HourglassIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { formatSubCategory } from 'modules/search/catalogue/display-names';

/**
 * The name decides the type of the value. An undefined text may be passed as it is, so callers
 * needn't check first.
 */
type Attribute =
  | { name: 'highDemand'; value: boolean }
  | { name: 'duration' | 'transport' | 'subCategory' | 'meetingPoint'; value?: string };

interface Props {
  /** What has no value is left out. */
  attributes: readonly Attribute[];
  /**
   * Adds its label after all the attributes, wherever they come from.
   */
  isFamilyFriendly?: boolean;
}

const SIZE = { width: 20, height: 20 };

/** Facts of a tour, in the order in which they are given. */
export const TourAttributesBlock = ({ attributes, isFamilyFriendly }: Props) => (
  <FactList>
    {attributes.map((attribute) => attribute.value && <TourAttribute key={attribute.name} {...attribute} />)}
    {isFamilyFriendly && (
      <li>
        <FamilyFriendlyLabel />
      </li>
    )}
  </FactList>
);

/**
 * Gets only attributes with a truthy value, which is what the assertions on value below rely on. A
 * highDemand of false never reaches it, so that case needs no check.
 */
function TourAttribute({ name, value }: Attribute) {
  const { t } = useTranslation();
  switch (name) {
    case 'highDemand':
      return <Fact icon={<HeartIcon {...SIZE} />}>Highly demanded tour</Fact>;
    case 'duration':
      return <Fact icon={<HourglassIcon width={16} height={19} />}>{value}</Fact>;
    case 'transport': {
      // Makes the last part of the translation key: "Public Transport" becomes "public-transport".
      const key = value!.toLowerCase().replace(' ', '-');
      return (
        <Fact icon={<TransportModeIcon {...SIZE} name={value!} />}>
          Transportation: {t(`Experience.Transport.${key}`, undefined, value!)}
        </Fact>
      );
    }
    case 'subCategory':
      // The raw value picks the icon, while the text is formatted for reading.
      return <Fact icon={<CategoryIcon {...SIZE} category={toPictogram(value!)} />}>{formatSubCategory(value)}</Fact>;
    case 'meetingPoint':
      return <Fact icon={<MarkerIcon width={15} height={18} />}>Experience starts at: {value}</Fact>;
  }
}
