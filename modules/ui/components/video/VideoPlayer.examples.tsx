/*
 * Shows the player in three set-ups that share one film and one size.
 */
import type { Examples } from 'modules/ui/examples';
import { filmSources } from './film-address';
import { VideoPlayer } from './VideoPlayer';

const film = '/cloudinary/video/upload/v1234567890/hosts/giulia.mp4';
/**
 * For a host's film just the ending differs: giulia.webm, giulia.mp4, giulia.ogv. The player
 * derives the subtitles from the first.
 */
const sources = filmSources(film, true).map((source) => <source key={source.type} {...source} />);
/**
 * Because there is a name, playing an example sends reports too, under "example".
 */
const common = {
  videoName: 'example',
  poster: '/cloudinary/image/upload/w_830,h_467,c_fill/faces/giulia.jpg',
  width: 830,
  height: 467,
};

const examples: Examples = {
  title: 'Video player',
  cases: {
    'With subtitles': (
      <VideoPlayer {...common} tryFetchSubtitles>
        {sources}
      </VideoPlayer>
    ),
    'Silent, again and again': (
      <VideoPlayer {...common} autoplay loop muted>
        {sources}
      </VideoPlayer>
    ),
    "With the browser's own controls": (
      <VideoPlayer {...common} controls>
        {sources}
      </VideoPlayer>
    ),
  },
};
export default examples;
