import type { ComponentType } from 'react';
import type { Examples } from 'modules/ui/examples';
import { ExampleSheet } from '../ExampleSheet';
import type { IconProps } from '../Icon';

/** Every icon of this folder that is one drawing; the families have a sheet of their own. */
const files = import.meta.glob<Record<string, ComponentType<IconProps>>>(
  ['./*.tsx', '!./*.*.tsx', '!./{Category,Eye,LearningCenter,Number,PlaceKind,Social,TransportMode}Icon.tsx'],
  { eager: true },
);
const icons = Object.values(files).flatMap((exported) => Object.entries(exported));

const examples: Examples = {
  title: 'Icons',
  cases: {
    'Default size and 32 pixels': (
      <ExampleSheet icons={Object.fromEntries(icons.map(([name, Drawing]) => [name, (size) => <Drawing {...size} />]))} />
    ),
  },
};
export default examples;
