export type Gender = 'man' | 'woman' | 'other' | 'not-to-disclose';

/** An account as the backend sends it. Screens read further fields of their own areas. */
export interface Account {
  id: string;
  firstName: string;
  lastName: string;
  lastName_full?: string;
  fullName?: string;
  email: string;
  phone?: string;
  photo?: string;
  gender?: Gender | null;
  /** "yyyy-MM-dd" */
  day_of_birth?: string;
  pretty_url?: string;
  personal_title?: string;
  long_bio?: string;
  preferredLang?: string;
  created_at?: string;
  countryCode?: string;
  address?: { city?: string; country?: string };
  languages?: { language_code: string; level?: number }[];
  hasFacebook?: boolean;
  /** The partner company of a co-branded account. */
  company?: { title: string; logo_url: string };
  /** The hosts that an organizer may act as. */
  puppets?: Pick<Account, 'id' | 'firstName' | 'lastName'>[];
  is_guest?: boolean;
  is_host?: boolean;
  is_organizer?: boolean;
  is_ambassador?: boolean;
  is_admin?: boolean;
  is_puppet?: boolean;
  /** Whoever signed up to host has "host". */
  intention?: string;
  profileIsComplete?: boolean;
  /** The tours of a host. */
  experiences?: { status: string; details?: { address?: { components?: { locality?: string } } } }[];
  extraInfo?: {
    total_published_and_approved_experiences?: number | null;
    total_bookings: number;
    /** "yyyy-MM-dd'T'HH:mm:ss" */
    first_trip_date_as_host?: string;
  };
}

/** All that hosts tell of themselves, as the backend takes it. */
export interface FullProfile {
  details: {
    firstName: string;
    lastName: string;
    fullName: string;
    email: string;
    long_bio: string;
    personalTitle: string;
    day_of_birth: string;
    gender: string;
    /** Their codes. */
    languages: string[];
  };
  phone: string;
}
