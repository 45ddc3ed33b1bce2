/*
 * Sets the sustainability page's title and the details shown when it is shared, borrowing the
 * picture and its alternative text from one of the goals.
 */
import { Head } from 'modules/page/components/Head';
import { ShareHead } from 'modules/page/components/ShareHead';
import { SUSTAINABILITY_GOALS } from 'modules/campaigns/sustainability/goals';

const TITLE = 'Our road to better travel';
const DESCRIPTION =
  'Tourism leaves its mark on the earth, on its cities and on the people who live there, and we answer for our part of it. We vow to let the world travel with care for people, the environment and purpose.';

export function SustainabilityHead() {
  // The goal with this id has to stay in the list: without it, find returns undefined and the
  // destructuring throws.
  const { image, imageAlt } = SUSTAINABILITY_GOALS.find(({ id }) => id === 'maximize-local-benefits')!;
  return (
    <>
      <Head>
        <title>{`Tavendi - ${TITLE}`}</title>
      </Head>
      <ShareHead title={TITLE} description={DESCRIPTION} image={image.replace('.png', '')} alt={imageAlt} gravity="faces" />
    </>
  );
}
