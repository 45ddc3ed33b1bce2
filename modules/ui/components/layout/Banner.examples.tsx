/*
 * Sample of a Banner with two buttons, one of them the default.
 */
import type { Examples } from 'modules/ui/examples';
import { Banner } from './Banner';

/**
 * Both buttons need a handler, but a press here leads nowhere.
 */
const nothing = () => {};

const examples: Examples = {
  title: 'Banner',
  cases: {
    'A question': (
      <Banner
        buttons={[
          { label: 'Not now', onClick: nothing },
          { label: 'Yes, please', onClick: nothing, isDefault: true },
        ]}
      >
        Would you like to hear at once when your host writes?
      </Banner>
    ),
  },
};
export default examples;
