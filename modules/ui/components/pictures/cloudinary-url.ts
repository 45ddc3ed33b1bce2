/** How the media server is to deliver a picture or a video. */
export interface CloudinaryOptions {
  width?: number;
  height?: number;
  crop?: 'thumb' | 'fill' | 'scale';
  c?: CloudinaryOptions['crop'];
  /** Which part of the picture stays when it is cropped. */
  gravity?: 'faces' | 'face' | 'center' | 'north' | 'south' | 'auto';
  g?: CloudinaryOptions['gravity'];
  zoom?: number;
  /** "max" makes a circle, "8:8:0:0" names each corner. */
  radius?: number | string;
  dpr?: number | string;
  quality?: number | string;
  q?: CloudinaryOptions['quality'];
  fetch_format?: 'jpg' | 'mp4' | 'ogg' | 'webm';
  f?: CloudinaryOptions['fetch_format'];
  background?: string;
  opacity?: number;
  /** A transformation in the server's own words, such as "ar_5:1". */
  raw?: string;
  /** Pictures never follow the window: each comes in the one size that is asked for. */
  responsive?: false;
}

/** The server's words for the options. */
const WORDS = {
  width: 'w',
  height: 'h',
  crop: 'c',
  c: 'c',
  gravity: 'g',
  g: 'g',
  zoom: 'z',
  radius: 'r',
  dpr: 'dpr',
  quality: 'q',
  q: 'q',
  fetch_format: 'f',
  f: 'f',
  background: 'b',
  opacity: 'o',
} satisfies Record<keyof Omit<CloudinaryOptions, 'raw' | 'responsive'>, string>;

/** The address of the same picture or video in another form. Throws when it doesn't lie on the media server. */
export function createCloudinaryUrl(url: string, { raw, ...options }: CloudinaryOptions = {}) {
  const [, before, file] = /^(.*?\/(?:image|video)\/upload\/)(.+)$/.exec(url) ?? [];
  if (!file) throw new Error(`Not on the media server: ${url}`);
  const words = Object.entries(WORDS).flatMap(([name, word]) => {
    const value = options[name as keyof typeof WORDS];
    return value === undefined ? [] : [`${word}_${value}`];
  });
  const transformation = [...words, raw].filter(Boolean).join(',');
  return transformation ? `${before}${transformation}/${file}` : url;
}

/** Where a picture is fetched from: in the wanted form from the media server, as it is from anywhere else. */
export function pictureUrl(src: string | null | undefined, options?: CloudinaryOptions) {
  if (!src?.includes('cloudinary')) return src || undefined;
  try {
    return createCloudinaryUrl(src, options);
  } catch (failure) {
    console.error(failure);
    return src;
  }
}
