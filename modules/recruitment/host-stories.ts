/*
 * Holds the fixed list of hosts presented to newcomers, each built from a name and a tagline.
 */
import { settings } from 'core/settings';

/** Hosts who tell newcomers that it can be done. */
export interface HostStory {
  id: string;
  firstName: string;
  /** With the initial of the last name. */
  fullName: string;
  personal_title: string;
  photo: string;
  pretty_url: string;
}

/**
 * The name has to be two words with one space: 'First Last' gives the id `first-last`, the full
 * name 'First L.' and the picture `faces/first-last.jpg`, so a changed name needs a renamed
 * picture.
 */
const story = (name: string, personal_title: string): HostStory => {
  const [firstName = '', lastName = ''] = name.split(' ');
  const pretty_url = name.toLowerCase().replace(' ', '-');
  const photo = `${settings.pictures}faces/${pretty_url}.jpg`;
  return { id: pretty_url, firstName, fullName: `${firstName} ${lastName.charAt(0)}.`, personal_title, photo, pretty_url };
};

export const HOST_STORIES = [
  story('Irene Falco', 'Names the weeds'),
  story('Selin Arslan', 'Eats on two continents'),
  story('Noemi Ferrante', 'The market first'),
  story('Ginevra Poli', 'The countryside begins at the bus stop'),
];
