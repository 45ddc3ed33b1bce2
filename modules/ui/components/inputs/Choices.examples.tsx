/*
 * Builds a set of named cases that show the choice inputs in their various looks. `Checkbox`,
 * `FancyCheckbox`, the radio buttons, `RangeSlider` and `SearchableSelect` get their value from
 * outside, so small wrapper components hold it in state and hand it back after a press. Cases
 * drawn without a wrapper and with a fixed `checked` stay as they are. `NrOfPeopleSelector` needs
 * no wrapper, because it keeps its own counts.
 */
import { useState } from 'react';
import type { Examples } from 'modules/ui/examples';
import { Checkbox } from './Checkbox';
import { FancyCheckbox } from './FancyCheckbox';
import { NrOfPeopleSelector } from './NrOfPeopleSelector';
import { RadioBox } from './RadioBox';
import { RadioButton } from './RadioButton';
import { RangeSlider } from './RangeSlider';
import { SearchableSelect } from './SearchableSelect';

function Interests() {
  const [chosen, setChosen] = useState(['Food tours']);
  // Works from the latest list and returns a new array, so that React sees a change. Toggling
  // "Food tours" in ['Food tours'] gives [], and toggling it again puts it at the end.
  const toggle = (interest: string) =>
    setChosen((before) => (before.includes(interest) ? before.filter((one) => one !== interest) : [...before, interest]));
  return (
    <>
      {['Food tours', 'Kinderfreundliche Erlebnisse mit öffentlichen Verkehrsmitteln'].map((interest) => (
        <Checkbox key={interest} value={interest} checked={chosen.includes(interest)} onChange={() => toggle(interest)}>
          {interest}
        </Checkbox>
      ))}
    </>
  );
}

function Switch({ name }: { name: string }) {
  // The name also decides the first state: "on" starts checked, any other name starts off.
  const [isOn, setIsOn] = useState(name === 'on');
  // `target.checked` is already the wanted state, not the present one, so it is stored as it comes
  // and not negated.
  return <FancyCheckbox name={name} checked={isOn} aria-label={name} onClick={({ target }) => setIsOn(target.checked)} />;
}

function Hours() {
  const [hours, setHours] = useState(2.5);
  return <RangeSlider aria-label="Hours" min={0} max={12} step={0.5} value={hours} onChange={setHours} />;
}

function Days({ size }: { size?: 'S' }) {
  const [day, setDay] = useState('today');
  // The size is part of the name to keep the two examples apart: they become "dayundefined" and
  // "dayS". With one shared name the browser would treat all four buttons as a single group.
  return ['today', 'tomorrow'].map((choice) => (
    <label key={choice} style={{ display: 'flex', alignItems: 'center', gap: 12 }}>
      <RadioButton
        size={size}
        name={`day${size}`}
        value={choice}
        checked={day === choice}
        onClick={(event) => setDay(event.currentTarget.value)}
      />
      {choice}
    </label>
  ));
}

function Meals({ size }: { size?: 'S' }) {
  const [meal, setMeal] = useState('Lunch');
  // `onChange` takes the choice from the closure, so these boxes need no `value`, unlike the
  // buttons in `Days`.
  return (
    <div style={{ display: 'grid', gap: 12 }}>
      {['Lunch', 'Ein Abendessen mit mehreren Gängen'].map((choice) => (
        <RadioBox key={choice} size={size} name={`meal${size}`} checked={meal === choice} onChange={() => setMeal(choice)}>
          {choice}
        </RadioBox>
      ))}
    </div>
  );
}

const LANGUAGES = ['English', 'Français', 'Deutsch', 'Español', 'Nederlands', 'Italiano', 'Ελληνικά', '日本語'];

function Languages({ first, ...rest }: { first: string[]; isMulti?: boolean; error?: string }) {
  const [chosen, setChosen] = useState(first);
  // Each label doubles as its value, so the strings in `first` must be spelled exactly as in
  // `LANGUAGES`.
  const options = LANGUAGES.map((label) => ({ label, value: label }));
  return (
    <SearchableSelect
      {...rest}
      name="languages"
      labelName="What do you speak?"
      placeholder="Select languages"
      {...{ options, chosen }}
      onChange={setChosen}
    />
  );
}

/**
 * The text in `value` becomes the id of a `Checkbox`, so it has to differ between the boxes on a
 * page. `readOnly` tells React that a fixed `checked` without `onChange` is intended. The full
 * group has 18 + 2 = 20 people, so both plus buttons are drawn as idle, while the selector without
 * initial values starts at 4 adults of 6.
 */
export default {
  title: 'Choices',
  cases: {
    Checkbox: <Interests />,
    'Checkbox, some of its kind chosen': (
      <Checkbox value="indeterminate" checked={false} readOnly indeterminate>
        Outdoors
      </Checkbox>
    ),
    'Checkbox, disabled': (
      <>
        <Checkbox value="disabled" checked={false} disabled readOnly>
          Not to be had
        </Checkbox>
        <Checkbox value="disabled, checked" checked disabled readOnly>
          Always on
        </Checkbox>
      </>
    ),
    FancyCheckbox: (
      <div style={{ display: 'flex', gap: 16 }}>
        <Switch name="off" />
        <Switch name="on" />
      </div>
    ),
    RadioButton: <Days />,
    'RadioButton, small': <Days size="S" />,
    'RadioButton, missing': <RadioButton name="missing" value="yes" checked={false} error aria-label="Yes" />,
    RadioBox: <Meals />,
    'RadioBox, small': <Meals size="S" />,
    RangeSlider: <Hours />,
    NrOfPeopleSelector: (
      <div style={{ width: 280 }}>
        <NrOfPeopleSelector maxPeople={6} onApply={() => {}} />
      </div>
    ),
    'NrOfPeopleSelector, full': (
      <div style={{ width: 280 }}>
        <NrOfPeopleSelector nrOfAdultsInitialValue={18} nrOfChildrenInitialValue={2} maxPeople={20} />
      </div>
    ),
    SearchableSelect: <Languages first={['Deutsch']} />,
    'SearchableSelect for several': <Languages isMulti first={['English', 'Ελληνικά', 'Nederlands']} />,
    'SearchableSelect with an error': <Languages isMulti first={[]} error="Field is required" />,
  },
} satisfies Examples;
