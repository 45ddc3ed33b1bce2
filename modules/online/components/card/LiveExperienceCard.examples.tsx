/*
 * Shows the online card in its standard, large and horizontal looks. Each case asks
 * ExampleFromRome for an experience that passes `isOnline` and renders the card with it, so the
 * looks differ only in the props given to `card`.
 */
import type { Experience } from 'core/records/experience';
import { ExampleFromRome } from 'modules/experience/components/card/ExampleFromRome';
import type { Examples } from 'modules/ui/examples';
import { LiveExperienceCard } from './LiveExperienceCard';

const isOnline = ({ experienceType }: Experience) => experienceType === 'online';
const card = (look: { layout?: 'horizontal'; size?: 'large' }) => (
  <ExampleFromRome which={isOnline}>
    {(experience) => <LiveExperienceCard experience={experience} analyticsCategory="Examples" {...look} />}
  </ExampleFromRome>
);

export default {
  title: 'LiveExperienceCard',
  cases: { standard: card({}), large: card({ size: 'large' }), 'beside its words': card({ layout: 'horizontal' }) },
} satisfies Examples;
