/*
 * Lets the host tick and add what the price includes and what it doesn't. The selected items and
 * the text still in both fields live in the values of the step, so that checking and saving can
 * count text that was never added. Each `ItemsList` keeps only its rows, and reports typing,
 * ticking and adding through the handlers that `propsOf` makes for its list. The rows outlast the
 * selection: an item that is unticked stays there to be ticked again.
 */
import { useState, type SyntheticEvent } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { Button } from 'modules/ui/components/buttons/Button';
import { FancyCheckbox, type SwitchEvent } from 'modules/ui/components/inputs/FancyCheckbox';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { OfferStep } from '../frame/OfferStep';
import { StepError } from '../frame/StepError';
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

/**
 * The keys of the step's values. The offer itself calls the second list `notIncluded`.
 */
type ListName = 'included' | 'excluded';
interface ListValues extends Record<ListName, string[]> {
  /** What stands in the fields and wasn't added yet. */
  typed: Record<ListName, string>;
}

/** Who goes on without having added what was typed meant it all the same. */
const listOf = ({ typed, ...lists }: ListValues, name: ListName) => [...lists[name], ...(typed[name] ? [typed[name]] : [])];

/** The first one of equals goes. */
const without = (list: readonly string[], item: string) => list.filter((_one, i) => i !== list.indexOf(item));

export function IncludedStep() {
  const { t } = useTranslation();
  // An offer may lack either list, which then counts as empty.
  const { included = [], notIncluded = [] } = useOfferForm().offer.trip_details;
  const step = useOfferStep<ListValues>({
    name: 'included-excluded',
    page: 'Included page',
    start: { included, excluded: notIncluded, typed: { included: '', excluded: '' } },
    // Text that is still in the field counts: an empty list with 'Meal' typed gives ['Meal'] and
    // passes. The excluded list may stay empty.
    problemOf: (values) => listOf(values, 'included').length === 0 && t('PersonalizedOfferForm.IncludedPage.emptyError'),
    save: (values) => offerFlux().actions.offerrequest.updateOfferLists(listOf(values, 'included'), listOf(values, 'excluded')),
  });
  const { values, change } = step;

  /** The handlers of one list, with what they are called in analytics. */
  const propsOf = (name: ListName) => ({
    selected: values[name],
    typed: values.typed[name],
    // Passes on the text of the other list as well, since both share the one `typed` value and
    // would otherwise lose it.
    onType: (text: string) => change({ typed: { ...values.typed, [name]: text } }),
    onToggle({ target }: SwitchEvent) {
      Analytics.track('Create offer', `Toggle ${name}`, target.name);
      // The name of the checkbox is the item itself. Unticking takes out one of equals: ['Meal',
      // 'Meal'] becomes ['Meal'], and both rows stay ticked until the next click.
      change({ [name]: target.checked ? [...values[name], target.name] : without(values[name], target.name) });
    },
    onAdd(item: string) {
      Analytics.track('Create offer', `Add new ${name}`, item);
      // Adds the item and empties the field in one change. If the text stayed behind, `listOf`
      // would count it a second time.
      change({ [name]: [...values[name], item], typed: { ...values.typed, [name]: '' } });
    },
  });

  return (
    <OfferStep {...step.frame} title={t('PersonalizedOfferForm.InlcudedPage.title', { br: '\n' })}>
      <ItemsList
        title={t('PersonalizedOfferForm.InlcudedPage.included')}
        offered={[...new Set([...included, ...DEFAULT_INCLUDED_ITEMS])]}
        {...propsOf('included')}
      />
      <StepError>{step.error}</StepError>
      <ItemsList title={t('PersonalizedOfferForm.InlcudedPage.notIncluded')} offered={notIncluded} {...propsOf('excluded')} />
    </OfferStep>
  );
}

interface ListProps {
  title: string;
  /** Read once: what the host adds comes after them. */
  offered: readonly string[];
  /**
   * Decides which rows are ticked; an item in here twice ticks every row with its words.
   */
  selected: readonly string[];
  typed: string;
  onType: (text: string) => void;
  onToggle: (event: SwitchEvent) => void;
  onAdd: (item: string) => void;
}

function ItemsList({ title, offered, selected, typed, onType, onToggle, onAdd }: ListProps) {
  const { t } = useTranslation();
  // The function runs on the first render only, so later changes to `offered` or `selected` don't
  // reorder or drop rows. Selected items that aren't offered come last: ['Meal'] offered with
  // ['Meal', 'Boat'] selected gives ['Meal', 'Boat'].
  const [items, setItems] = useState(() => [...offered, ...selected.filter((item) => !offered.includes(item))]);

  function add(event: SyntheticEvent) {
    // Keeps the browser from sending the form and loading the page anew. Enter in the field and a
    // click on the button both end up here.
    event.preventDefault();
    if (!typed) return;
    // The row is kept here and the selection in the step, so both have to be told; without `onAdd`
    // the new row would stand there unticked.
    setItems([...items, typed]);
    onAdd(typed);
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
          value={typed}
          onChange={({ target }) => onType(target.value)}
        />
        <Button
          invertedBorder
          type="submit"
          data-test-id="custom-item-button"
          aria-label={`${t('PersonalizedOfferForm.InlcudedPage.add')}: ${title}`}
        >
          {t('PersonalizedOfferForm.InlcudedPage.add')}
        </Button>
      </form>
    </section>
  );
}
