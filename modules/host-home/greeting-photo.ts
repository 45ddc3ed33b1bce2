import { hostSettings } from 'core/settings/hosts';

/** The countries of each continent that has a photo of its own. All others are greeted with Europe's. */
const COUNTRIES = {
  asia: 'AE AF BD BH BN BT CC CN CX HK ID IL IN IO IQ IR JO JP KG KH KP KR KW LA LB LK MM MN MO MV MY NP OM PH PK PS QA SA SG SY TH TJ TL TM TW UZ VN XD XE XS YE',
  'south-america': 'AR BO BR CL CO EC FK GF GY PE PY SR UY VE',
  'north-america':
    'AG AI AN AW BB BL BM BQ BS BZ CA CR CU CW DM DO GD GL GP GT HN HT JM KN KY LC MF MQ MS MX NI PA PM PR SV SX TC TT US VC VG VI',
  oceania: 'AS AU CK FJ FM GU KI MH MP NC NF NR NU NZ PF PG PN PW SB TK TO TV UM VU WF WS XX',
  africa:
    'AO BF BI BJ BW CD CF CG CI CM CV DJ DZ EG EH ER ET GA GH GM GN GQ GW KE KM LR LS LY MA MG ML MR MU MW MZ NA NE NG RE RW SC SD SH SL SN SO SS ST SZ TD TG TN TZ UG YT ZA ZM ZW',
};

const CONTINENTS = Object.entries(COUNTRIES).flatMap(([continent, codes]) =>
  codes.split(' ').map((code) => [code, continent] as const),
);
const continentOf = new Map(CONTINENTS);

/** Where a host welcomes the day: a scene of the host's continent, drawn for narrow or for wide windows. */
export const getGreetingPhoto = (isSmall: boolean, countryCode: string | undefined) =>
  hostSettings.greetingPhotos
    .replace('{continent}', continentOf.get(countryCode ?? '') ?? 'europe')
    .replace('{size}', isSmall ? 'xs' : 'lg');
