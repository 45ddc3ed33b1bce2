/*
 * Offers a partner's cities in a plain select on mobile and in a searchable one elsewhere. Both
 * write to the same state, so the choice survives a change between the two layouts. The parent
 * hears of it only through the button: choosing "Rome" changes nothing outside until the press
 * calls onFilter("Rome").
 */
import { useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from 'modules/ui/components/buttons/Button';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { SearchableSelect } from 'modules/ui/components/inputs/SearchableSelect';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './CitySelector.module.css';

interface Props {
  /**
   * The names serve as option values and as React keys, so they must be distinct, and none may be
   * empty, as "" stands for all cities.
   */
  cities: readonly string[];
  /** Called with "" for all cities. */
  onFilter: (city: string) => void;
}

/** Chooses one of the partner's cities. The list follows when the button is pressed. */
export function CitySelector({ cities, onFilter }: Props) {
  const { t } = useTranslation();
  // Starts at "", so pressing the button without a choice asks for all cities. The searchable
  // select reports a list, of which the first entry counts; an empty list falls back to "" as
  // well.
  const [city, setCity] = useState('');
  const label = t('UserEnvironment.BookingData.city');
  const all = t('Partners.Landing.allCities');
  return (
    <Section title={t('Partners.Landing.title')}>
      <div className={styles.Filter}>
        {useIsMobile() ? (
          <LabelledSelect labelName={label} value={city} onChange={({ target }) => setCity(target.value)}>
            <option value="">{all}</option>
            {cities.map((name) => (
              <option key={name}>{name}</option>
            ))}
          </LabelledSelect>
        ) : (
          <SearchableSelect
            name="city"
            labelName={label}
            options={[{ label: all, value: '' }, ...cities.map((name) => ({ label: name, value: name }))]}
            chosen={[city]}
            onChange={([chosen = '']) => setCity(chosen)}
          />
        )}
        <Button gradient className={styles.Apply} onClick={() => onFilter(city)}>
          {t('SearchPage.SearchHeader.filter')}
        </Button>
      </div>
    </Section>
  );
}
