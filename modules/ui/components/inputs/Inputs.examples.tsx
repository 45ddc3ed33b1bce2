/*
 * Builds a set of named cases for the text fields, the select and the picture drop zone, plain as
 * well as with a hint or an error. Most fields start from a `defaultValue` or empty and keep what
 * is typed by themselves; only `Message` holds its text in state.
 */
import { useState, type ComponentProps } from 'react';
import type { Examples } from 'modules/ui/examples';
import { AutoGrowTextArea } from './AutoGrowTextArea';
import { Button } from '../buttons/Button';
import { Input } from './Input';
import { InputGroup } from './InputGroup';
import { LabelledSelect } from './LabelledSelect';
import { PasswordInput } from './PasswordInput';
import { PictureDropZone } from './PictureDropZone';
import { TextInput } from './TextInput';

/**
 * `props` is spread last, so `initialRows` and `error` reach the text area, and a `value` or
 * `onChange` given here would replace the state's.
 */
function Message(props: ComponentProps<typeof AutoGrowTextArea>) {
  const [text, setText] = useState('Hi Noor, is the tour fine for a two-year-old?');
  return (
    <AutoGrowTextArea aria-label="Message" value={text} onChange={(event) => setText(event.currentTarget.value)} {...props} />
  );
}

/**
 * `onPicture` returns a promise that rejects after 1000 ms, so an accepted picture takes the zone
 * from "busy" to "failed" and the button ends up at "Try again". The select with `value=""`
 * ignores what is picked, since its handler stores nothing, and so keeps showing the placeholder.
 * In the form, the password field is named "second" in place of the default "password".
 */
export default {
  title: 'Inputs',
  cases: {
    'Input: label above on narrow screens only': <Input labelName="First name" placeholder="First name" />,
    'Input with a label everywhere': (
      <Input labelName="E-mail" type="email" alwaysShowLabel defaultValue="emma@tavendi.example" />
    ),
    'Input with an error': (
      <Input labelName="E-mail" placeholder="E-mail" defaultValue="emma@" error="Bitte gib eine gültige E-Mail-Adresse ein" />
    ),
    'Input with a hint': <Input labelName="Last name" hint="This stays private." alwaysShowLabel defaultValue="Ferri" />,
    PictureDropZone: (
      <PictureDropZone name="example" onPicture={() => new Promise((_, fail) => setTimeout(fail, 1000))}>
        {({ status, choose }) => (
          <Button size="S" invertedBorder isLoading={status === 'busy'} onClick={choose}>
            {status === 'failed' ? 'Try again' : 'Add an image'}
          </Button>
        )}
      </PictureDropZone>
    ),
    LabelledSelect: (
      <LabelledSelect labelName="Country" defaultValue="it">
        <option value="it">Italy</option>
        <option value="nl">The Netherlands</option>
      </LabelledSelect>
    ),
    'LabelledSelect, nothing chosen yet': (
      <LabelledSelect
        labelName="Country"
        placeholderOption="Select country"
        value=""
        onChange={() => {}}
        error="Please choose one"
      />
    ),
    PasswordInput: <PasswordInput showAsteriks autoComplete="new-password" />,
    'PasswordInput with an error': <PasswordInput alwaysShowLabel error="At least 8 characters" />,
    'InputGroup, in a form': (
      <form>
        <InputGroup>
          <Input labelName="E-mail" placeholder="E-mail" />
          <PasswordInput name="second" />
        </InputGroup>
        <Button gradient fullWidth>
          Log in
        </Button>
      </form>
    ),
    TextInput: <TextInput aria-label="Nickname" placeholder="Nickname" />,
    'TextInput with an error': <TextInput aria-label="IBAN" defaultValue="NL00" error />,
    'TextInput, disabled': <TextInput aria-label="Country" defaultValue="Italy" disabled />,
    AutoGrowTextArea: <Message initialRows={3} />,
    'AutoGrowTextArea with an error': <Message initialRows={3} error />,
  },
} satisfies Examples;
