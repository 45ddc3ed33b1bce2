/*
 * Holds the programme of the Christmas week as plain data, a group for each day from Monday to
 * Friday. The entry helper builds the entries and completes their picture addresses from the
 * settings, once, when the module is loaded. The texts stand here in English and don't pass
 * through the translator.
 */
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';

export interface ScheduleEntry {
  title: string;
  text: string;
  /** When, in words; may be empty. */
  date: string;
  image: string;
  /**
   * The entry helper sets neither of the two button fields. An entry with a button spreads the
   * helper's result and adds both, as the playlist does.
   */
  buttonText?: string;
  buttonUrl?: string;
}

/**
 * Takes just the last part of the picture's address: 'vienna-music' ends up as
 * website/christmas/vienna-music below the pictures address.
 */
const entry = (title: string, text: string, date: string, picture: string): ScheduleEntry => ({
  title,
  text,
  date,
  image: `${settings.pictures}website/christmas/${picture}`,
});

/**
 * The order is the one written here, as times are free text that nothing in this module sorts by:
 * on Monday an entry for 1PM follows one for 4PM.
 */
export const CHRISTMAS_SCHEDULE: readonly { day: string; entries: readonly ScheduleEntry[] }[] = [
  {
    day: 'Monday - Music',
    entries: [
      {
        ...entry('Office playlist', 'One song from home, by each of us. No skipping.', 'Full Day', 'vienna-music'),
        buttonText: 'See Playlist',
        buttonUrl: pageSettings.christmasPlaylist.page,
      },
      entry('Carols, more or less', 'Bas has a guitar. The rest of us have opinions.', '4PM - 5PM', 'prague-evening'),
      entry('Guess the host', 'Ten hosts hum a song from their city. Who is where?', '1PM', 'lisbon-night'),
      entry('Lights on', 'Somebody gets to press the button. Draw a lot at the coffee machine.', '5PM', 'amsterdam-canal'),
    ],
  },
  {
    day: 'Tuesday - Taste',
    entries: [
      entry('Dumplings with Tomasz', 'Bring an apron and a grandmother’s trick.', '12PM - 2PM', 'krakow-kitchen'),
      entry('Cookie exchange', 'A dozen in, a dozen out. Nuts get a label.', '3PM', 'berlin-coffee'),
    ],
  },
  {
    day: 'Wednesday - Giving',
    entries: [
      entry('Coats for the shelter', 'Leave what no longer fits at the front door. Pim drives.', 'Until noon', 'paris-street'),
    ],
  },
  {
    day: 'Thursday - Thanks',
    entries: [
      entry('Write a card', 'To somebody who made your year easier. The form is below.', 'Whenever you like', 'kyoto-table'),
    ],
  },
  {
    day: 'Friday - Together',
    entries: [
      entry('Breakfast in your warmest sweater', 'The ugliest one wins the good chair for a month.', '9AM', 'florence-breakfast'),
      entry('A year in pictures', 'Fenna has found them all. Yes, that one too.', '11AM', 'barcelona-museum'),
      entry('Skating', 'There are chairs to hold on to.', '2PM - 4PM', 'amsterdam-garden'),
      entry('Dinner', 'One long table. Partners and children are expected.', '', 'rome-dinner'),
    ],
  },
];
