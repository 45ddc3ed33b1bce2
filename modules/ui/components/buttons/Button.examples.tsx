/*
 * Shows the button's looks, sizes and states, followed by its round, back and help relatives. The
 * cases are static: no handler is passed, so loading and disabled stay as they are set here.
 */
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import type { Examples } from 'modules/ui/examples';
import { BackButton } from './BackButton';
import { Button } from './Button';
import { HelpButton } from './HelpButton';
import { RoundButton } from './RoundButton';

/**
 * The box of 260 pixels shows how a long label copes with little room. While loading, the label
 * stays in the button beside the dots, which are white on the filled look but not on the bordered
 * one. The round buttons turn their boolean into a string, as a key can't be a boolean.
 */
export default {
  title: 'Button',
  cases: {
    default: <Button>Book now</Button>,
    gradient: <Button gradient>Book with Noor</Button>,
    inverted: <Button inverted>Find out more</Button>,
    'inverted, with a border': <Button invertedBorder>Ask a question</Button>,
    plain: <Button plain>Clear</Button>,
    small: <Button size="S">Select</Button>,
    large: (
      <Button size="L" gradient>
        Search
      </Button>
    ),
    'full width': (
      <Button gradient fullWidth>
        Weiter zur Bezahlung
      </Button>
    ),
    'a long text': (
      <div style={{ width: 260 }}>
        <Button fullWidth>Verfügbarkeit prüfen und Anfrage an Noor senden</Button>
      </div>
    ),
    'loading, as wide as before': <Button isLoading>Book with Noor</Button>,
    'loading, with a border': (
      <Button invertedBorder isLoading>
        Save
      </Button>
    ),
    disabled: <Button disabled>Save</Button>,
    BackButton: <BackButton />,
    HelpButton: <HelpButton label="What is this?" isOpen={false} />,
    'RoundButton, flat and raised': (
      <div style={{ display: 'flex', gap: 12 }}>
        {[false, true].map((raised) => (
          <RoundButton key={`${raised}`} raised={raised} label="Close">
            <CloseIcon width={12} height={12} />
          </RoundButton>
        ))}
      </div>
    ),
  },
} satisfies Examples;
