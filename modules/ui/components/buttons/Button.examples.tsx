import type { Examples } from 'modules/ui/examples';
import { BackButton } from './BackButton';
import { Button } from './Button';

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
  },
} satisfies Examples;
