/*
 * Gathers sample links, each under the caption of its case. They cover links within the program,
 * given by path, and links out of it, given by full address, both with the look of a button and
 * without it.
 */
import type { Examples } from 'modules/ui/examples';
import { ExternalLink } from './ExternalLink';
import { ExternalLinkButton } from './ExternalLinkButton';
import { LinkButton } from './LinkButton';
import { NavigationButton } from './NavigationButton';
import { SmallEditButton } from './SmallEditButton';

/**
 * `satisfies` checks the shape against `Examples` while the exported type keeps the literal
 * captions as keys.
 */
export default {
  title: 'Links',
  cases: {
    'to a page, as a button': <LinkButton to="/experiences/italy/rome/">See all in Rome</LinkButton>,
    'with a border': (
      <LinkButton to="/host/" invertedBorder size="L">
        Alle Erlebnisse und privaten Führungen in dieser Stadt ansehen
      </LinkButton>
    ),
    'out of the program, as a button': (
      <ExternalLinkButton href="mailto:hello@tavendi.example" gradient>
        Write to us
      </ExternalLinkButton>
    ),
    'out of the program, in a text': (
      <p>
        Read our{' '}
        <ExternalLink url="https://support.tavendi.example/cancellation" elementType="a">
          cancellation policy
        </ExternalLink>
        .
      </p>
    ),
    'to a page, without a look of its own': <NavigationButton to="/host/">Become a host</NavigationButton>,
    'to a step of a form': <SmallEditButton link="/host/offer/pricing/" />,
  },
} satisfies Examples;
