export interface Review {
  id: string;
  rating: number;
  /** The best possible rating. */
  scale: number;
  title: string;
  comment: string;
  /** In the asked language; empty when there is no translation. */
  title_translated?: string;
  comment_translated?: string;
  /** "yyyy-MM-ddTHH:mm:ss" */
  created: string;
  guest_id: string;
  guest_name: string;
  guest_picture: string;
  host_id: string;
  host_name: string;
  host_picture: string;
  host_title: string;
  host_pretty_url: string;
  /** The full id. */
  experience_id: string;
  experience_title: string;
  experience_title_translated?: string;
}

export interface NewReview {
  title: string;
  comment: string;
  trip_id: string;
  rating: number;
}

/** What the analysis of a review finds. */
export interface ReviewSentiment {
  is_positive_review: boolean;
}

/** Where an experience can be reviewed on another platform, if anywhere. */
export interface ReviewLink {
  link?: string;
}
