/*
 * Builds what hosts have told of their work: an empty portfolio, a plain one that suits any host,
 * and a map with the filled-in ones of two hosts. Small helpers unfold short arguments into the
 * record shapes, and run again at each call, so every caller gets objects of its own to edit. A
 * host who has told nothing has no entry in the map, so a lookup gives undefined.
 */
import type { HostLicensePermission, PortfolioLists, WeekdayCode } from 'core/records/portfolio';
import { HOST_IDS } from './accounts';

/** What a host tells of their work. */
export interface Portfolio extends PortfolioLists {
  permissions: HostLicensePermission[];
}

/**
 * A function and not a constant, because the arrays can be changed: hosts sharing them would see
 * each other's entries. Spread first, it also supplies the sections that a portfolio leaves out.
 */
export const emptyPortfolio = (): Portfolio => ({
  expertise: [],
  languages: [],
  'transport-modes': [],
  'hosting-hours': [],
  licenses: [],
  permissions: [],
});

const speaking = (...codes: string[]) => codes.map((language_code) => ({ language_code }));
/**
 * One entry per day, all with the same hours, so days with other hours need a second call. The
 * weekday sits inside an object of the same name, as in { weekday: { weekday: 'SA' } }.
 */
const hosting = (from: string, to: string, ...days: WeekdayCode[]) => days.map((weekday) => ({ weekday: { weekday }, from, to }));
/**
 * For ways that need no size or explanation; a boat for 9 is written out in full instead.
 */
const going = (...types: string[]) => types.map((type) => ({ type, size: null, what: null }));
/**
 * Without pictures the photos are an empty array, and null as the date means that none is given.
 */
const license = (number: number, permitId: string, expirationDate: string | null, ...pictures: string[]) => {
  // Padding to 12 digits keeps the shape of a UUID: 3 becomes a last group of 000000000003. The
  // number has to differ for each licence written here.
  const licenseId = `11ce0000-0000-4000-8000-${String(number).padStart(12, '0')}`;
  const photos = pictures.map((url, at) => ({ id: `${licenseId.slice(0, -1)}${at + 5}`, url }));
  return { licenseId, permitId, expirationDate, photos };
};

/** What any host could say, for one who has nothing else to tell. */
export const plainPortfolio = (): Portfolio => ({
  expertise: [{ type: 'LocalCuisine', what: 'Local Cuisine' }],
  languages: speaking('en'),
  'transport-modes': going('Walking'),
  'hosting-hours': hosting('10:00', '18:00', 'SA', 'SU'),
  licenses: [license(4, '', null)],
  permissions: [{ type: 'MoveAroundFreely' }],
});

/** Giulia has two sections left to fill in, Noor none; Aylin and Rafael have told nothing yet. */
export const createPortfolios = () =>
  new Map<string, Portfolio>([
    [
      HOST_IDS.giulia,
      {
        ...emptyPortfolio(),
        languages: speaking('it', 'en', 'es'),
        'hosting-hours': [...hosting('10:00', '21:00', 'MO', 'TU', 'WE', 'TH', 'SU'), ...hosting('10:00', '22:00', 'FR', 'SA')],
        licenses: [license(1, 'RM-GT-20418', '2029-05-31', '/cloudinary/image/upload/rome/header.jpg'), license(2, '', null)],
        permissions: [
          { type: 'MoveAroundFreely' },
          { type: 'ExplainCulturalSites' },
          { type: 'Other', details: 'Cook for guests' },
        ],
      },
    ],
    [
      HOST_IDS.noor,
      {
        expertise: [
          { type: 'LocalCuisine', what: 'Local Cuisine' },
          { type: 'Beer', what: 'Beer' },
          { type: 'StreetArt', what: 'Street art' },
          { type: 'Other', what: 'Houseboats' },
        ],
        languages: speaking('nl', 'en'),
        'transport-modes': [
          ...going('Walking', 'Bike'),
          { type: 'Boat', size: 9, what: null },
          { type: 'Other', size: null, what: 'Cargo bike' },
        ],
        'hosting-hours': hosting('09:00', '17:00', 'TU', 'WE', 'TH', 'FR', 'SA'),
        licenses: [license(3, 'AMS-0417', null, '/cloudinary/image/upload/amsterdam/header.jpg')],
        permissions: [{ type: 'SailABoat' }],
      },
    ],
  ]);
