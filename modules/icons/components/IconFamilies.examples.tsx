/*
 * Lays out a sheet of examples for the icons that choose their drawing by a prop. Lists of names,
 * written as plain strings, go through one helper that turns each name into an entry with its own
 * draw function. That function translates the name into the prop its icon expects: a string, a
 * number, a flag or a time.
 */
import type { ReactNode } from 'react';
import type { Examples } from 'modules/ui/examples';
import { ExampleSheet } from '../ExampleSheet';
import { CategoryIcon } from './CategoryIcon';
import { ChevronIcon } from './ChevronIcon';
import { ClockIcon } from './ClockIcon';
import { EyeIcon } from './EyeIcon';
import { FullscreenIcon } from './FullscreenIcon';
import { LearningCenterIcon } from './LearningCenterIcon';
import { NumberIcon } from './NumberIcon';
import { PlaceKindIcon } from './PlaceKindIcon';
import { SocialIcon } from './SocialIcon';
import { SpeakerIcon } from './SpeakerIcon';
import { ThumbIcon } from './ThumbIcon';
import { TransportModeIcon } from './TransportModeIcon';

/**
 * Names are split at single spaces, so a doubled space would add an entry with an empty name.
 */
const modes = 'walking publicTransport bike car boat motor tukTuk airplane directions';
const lessons =
  'calendar cutlery eiffelTower fallingStar graph handHeart handshake hierarchy movie pencil skyline smileyFace tree';
const places = 'tram taxi subway train hotel cafe museum hospital store';
const networks = 'facebook instagram youtube twitter pinterest messenger';
const categories =
  'food-tour wine-tasting beer-tasting workshop fishing night-tour yoga-class day-tour multi-day-trip skip-the-line home-dinners cooking-classes sport photo-tour trekking wildlife-tour shopping-tour city-tour history course music other';

/**
 * Both sides may be absent; spreading an empty size gives the icon no size props at all.
 */
interface Size {
  width?: number;
  height?: number;
}

/**
 * The names become object keys: a repeated name shows once, and whole numbers are listed in
 * ascending order wherever they stand in the string.
 */
function sheet(names: string, draw: (name: string, size: Size) => ReactNode) {
  return <ExampleSheet icons={Object.fromEntries(names.split(' ').map((name) => [name, (size) => draw(name, size)]))} />;
}

const examples: Examples = {
  title: 'Icon families',
  cases: {
    TransportModeIcon: sheet(modes, (name, size) => <TransportModeIcon name={name} {...size} />),
    CategoryIcon: sheet(categories, (name, size) => <CategoryIcon category={name} {...size} />),
    LearningCenterIcon: sheet(lessons, (name, size) => <LearningCenterIcon name={name} {...size} />),
    PlaceKindIcon: sheet(places, (name, size) => <PlaceKindIcon name={name as 'tram'} {...size} />),
    SocialIcon: sheet(networks, (name, size) => <SocialIcon name={name} {...size} />),
    NumberIcon: sheet('1 2 3 4 5', (name, size) => <NumberIcon number={Number(name)} {...size} />),
    ChevronIcon: sheet('left right top bottom', (name, size) => <ChevronIcon direction={name} {...size} />),
    ThumbIcon: sheet('up down', (name, size) => <ThumbIcon direction={name} {...size} />),
    ClockIcon: sheet('9:15 12:00 18:30 23:45', (name, size) => {
      // '9:15' becomes the strings '9' and '15'; they are passed on without being turned into
      // numbers.
      const [hour, minutes] = name.split(':');
      return <ClockIcon hour={hour} minutes={minutes} {...size} />;
    }),
    'EyeIcon, always given a size': sheet('16 20 24', (name) => <EyeIcon width={Number(name)} height={Number(name)} />),
    SpeakerIcon: sheet('on muted', (name, size) => <SpeakerIcon muted={name === 'muted'} {...size} />),
    FullscreenIcon: sheet('enter leave', (name, size) => <FullscreenIcon fullscreen={name === 'leave'} {...size} />),
  },
};
export default examples;
