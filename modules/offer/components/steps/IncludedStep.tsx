import { useState, type SyntheticEvent } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { Button } from 'modules/ui/components/buttons/Button';
import { FancyCheckbox, type SwitchEvent } from 'modules/ui/components/inputs/FancyCheckbox';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { OfferStep } from '../frame/OfferStep';
import styles from './Steps.module.css';

/** Offered to every host, and stored as they are: the guest may read another language. */
const DEFAULT_INCLUDED_ITEMS = [
  'Entrance tickets',
  'Travel insurance',
  'Meal',
  'Transport costs',
  'Driver',
  'Equipment',
  'A/C car',
];

/** The first one of equals goes. */
const without = (list: readonly string[], item: string) => list.filter((_one, i) => i !== list.indexOf(item));

export function IncludedStep() {
  const { t, rich } = useTranslation();
  const { included = [], notIncluded = [] } = useOfferForm().offer.trip_details;
  const step = useOfferStep({
    name: 'included-excluded',
    page: 'Included page',
    start: { included, excluded: notIncluded },
    problemOf: (values) => values.included.length === 0 && t('PersonalizedOfferForm.IncludedPage.emptyError'),
    save: (values) => offerFlux().actions.offerrequest.updateOfferLists(values.included, values.excluded),
  });
  const { values, change } = step;

  /** The handlers of one list, with what they are called in analytics. */
  const listOf = (name: 'included' | 'excluded') => ({
    selected: values[name],
    onToggle({ target }: SwitchEvent) {
      Analytics.track('Create offer', `Toggle ${name}`, target.name);
      change({ [name]: target.checked ? [...values[name], target.name] : without(values[name], target.name) });
    },
    onAdd(item: string) {
      Analytics.track('Create offer', `Add new ${name}`, item);
      change({ [name]: [...values[name], item] });
    },
  });

  return (
    <OfferStep {...step.frame} title={rich('PersonalizedOfferForm.InlcudedPage.title', { br: <br /> })}>
      <ItemsList
        title={t('PersonalizedOfferForm.InlcudedPage.included')}
        offered={[...new Set([...included, ...DEFAULT_INCLUDED_ITEMS])]}
        {...listOf('included')}
      />
      <div role="alert">{step.error && <FieldError>{step.error}</FieldError>}</div>
      <ItemsList title={t('PersonalizedOfferForm.InlcudedPage.notIncluded')} offered={notIncluded} {...listOf('excluded')} />
    </OfferStep>
  );
}

interface ListProps {
  title: string;
  /** Read once: what the host adds comes after them. */
  offered: readonly string[];
  selected: readonly string[];
  onToggle: (event: SwitchEvent) => void;
  onAdd: (item: string) => void;
}

function ItemsList({ title, offered, selected, onToggle, onAdd }: ListProps) {
  const { t } = useTranslation();
  const [items, setItems] = useState(() => [...offered, ...selected.filter((item) => !offered.includes(item))]);
  const [newItem, setNewItem] = useState('');

  function add(event: SyntheticEvent) {
    event.preventDefault();
    if (!newItem) return;
    setItems([...items, newItem]);
    onAdd(newItem);
    setNewItem('');
  }

  return (
    <section className={styles.ListContainer}>
      <h3>{title}</h3>
      {items.length > 0 && (
        <ul>
          {items.map((item, i) => (
            // A host may add the same words twice.
            <li key={`${item}${items.indexOf(item) === i ? '' : i}`}>
              <span>{item}</span>
              <FancyCheckbox name={item} aria-label={item} checked={selected.includes(item)} onClick={onToggle} />
            </li>
          ))}
        </ul>
      )}
      <form className={styles.ListInputContainer} onSubmit={add}>
        <TextInput
          data-test-id="custom-item-editor"
          aria-label={`${title}: ${t('PersonalizedOfferForm.InlcudedPage.placeholder')}`}
          placeholder={t('PersonalizedOfferForm.InlcudedPage.placeholder')}
          value={newItem}
          onChange={({ target }) => setNewItem(target.value)}
        />
        <Button invertedBorder type="submit" data-test-id="custom-item-button">
          {t('PersonalizedOfferForm.InlcudedPage.add')}
        </Button>
      </form>
    </section>
  );
}
