const FORMATS = [
  { type: 'video/webm', ending: 'webm' },
  { type: 'video/mp4', ending: 'mp4' },
  { type: 'video/ogg', ending: 'ogv' },
];

/** The same film in every format. Films of hosts lie side by side; others are made to fit by the media server. */
export function filmSources(url: string, isHostVideo = false) {
  const [before, path = ''] = url.split('upload');
  return FORMATS.map(({ type, ending }) => ({
    type,
    src: isHostVideo ? `${url.replace('.mp4', '')}.${ending}` : `${before}upload/w_960,f_${ending},q_auto${path}.${ending}`,
  }));
}

/** Subtitles lie beside the film, as a text without a version. There is no size or format to make it fit to. */
export const subtitlesOf = (url: string) =>
  url
    .replace('/video/', '/raw/')
    .replace(/\/upload\/([a-z]{1,2}_[^/]+\/)+/, '/upload/')
    .replace(/\/v\d{10}\//, '/')
    .replace('.mp4', '.vtt')
    .replace('.ogv', '.vtt')
    .replace('.webm', '.vtt');
