export interface Picture {
  url: string;
  title?: string;
}

/** A film in the sizes that the media server holds. A missing size is absent or an empty text. */
export interface Film {
  small_video_url?: string;
  medium_video_url?: string;
  large_video_url?: string;
  enable_subtitles?: boolean;
}
