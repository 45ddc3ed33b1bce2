import { Emoji } from 'modules/ui/components/text/Emoji';

/** In place of figures that could not be read. */
export const PerformanceFailed = () => (
  <p role="alert">
    An error occurred while getting your stats <Emoji label="Sad face">😞</Emoji>
    <br />
    Please try again later.
  </p>
);
