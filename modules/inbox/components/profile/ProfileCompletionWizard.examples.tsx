/*
 * Shows the wizard for an account that lacks one thing at a time, and for one that is given
 * without any change.
 */
import type { Account } from 'core/records/account';
import type { Examples } from 'modules/ui/examples';
import { ProfileCompletionWizard } from './ProfileCompletionWizard';

/**
 * The base of all cases. A field that the profile steps newly ask for has to be filled in here
 * too, or it turns up in each case.
 */
const full: Account = {
  id: 'emma',
  firstName: 'Emma',
  lastName: 'Lindqvist',
  lastName_full: 'Lindqvist',
  email: 'emma@example.com',
  phone: '+46701740605',
  photo: '/cloudinary/image/upload/faces/emma.jpg',
  gender: 'woman',
  day_of_birth: '1991-05-02',
  address: { country: 'Sweden' },
  languages: [{ language_code: 'en' }],
};
/**
 * The changes are spread last, so an explicit undefined or null replaces the value of the base.
 */
const lacking = (missing: Partial<Account>) => <ProfileCompletionWizard account={{ ...full, ...missing }} />;

export default {
  title: 'ProfileCompletionWizard',
  cases: {
    names: lacking({ lastName_full: '' }),
    phone: lacking({ phone: undefined }),
    info: lacking({ gender: null }),
    photo: lacking({ photo: undefined }),
    details: lacking({ languages: [] }),
    'nothing is missing any more': lacking({}),
  },
} satisfies Examples;
