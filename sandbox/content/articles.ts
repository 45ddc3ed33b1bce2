/*
 * Turns text sheets and the lines of `destinations` into documents, in English and in German. A
 * sheet whose first name is `info` becomes an information page, any other an article, and each
 * destination line a page about a country. Blocks of lines become slices according to the mark
 * with which their first line begins. Documents of both languages are gathered before
 * `withTranslations` links them, since it finds partners only within the list it gets.
 */
import type { ContentDocument, ContentSlice, TravelSafelyData } from 'core/records/content';
import type { InformationData } from 'core/records/information';
import { capitalized } from 'core/text/capitalized';
import { PLACES } from '../data/places';
import { plain } from '../market/ids';
import { findHost } from '../market/market';
import { nameOfPlace, tableOf } from '../market/texts';
import { once } from '../once';
import { documentOf, pictureAddress, withTranslations } from './documents';
import { heading, paragraphs, prose, textBlock } from './rich-text';
import { linesOf, sheetsOf, type Sheet } from './sheets';
import { articleSlices, chat, repeated, slice } from './slices';

const LANGUAGES = ['en', 'de'] as const;
type Language = (typeof LANGUAGES)[number];

/**
 * This and `beforeColon` split at the first ": ", so a value may contain another one. The line
 * must have one: without it, each of them would cut off a character.
 */
const afterColon = (line: string) => line.slice(line.indexOf(': ') + 2);
const beforeColon = (line: string) => line.slice(0, line.indexOf(': '));

/** What a block is, by how its lines begin. */
function sliceOf(lines: readonly string[]): ContentSlice[] {
  // Only the first line decides, except that a heading is taken off and the rest is judged anew:
  // "## Money" followed by "- Cash: rarely" gives a subtitle and then a list.
  const [first = ''] = lines;
  if (first.startsWith('## ')) {
    const title = slice('subtitle', { title: heading(first.slice(3)) });
    return lines.length > 1 ? [title, ...sliceOf(lines.slice(1))] : [title];
  }
  // The number of an item is a single digit, here as in the test for ordered lists below.
  const texts = lines.map((line) => line.replace(/^(-|\d\.) /, ''));
  if (first.startsWith('- ')) {
    return [
      repeated(
        'list',
        texts.map((line) => ({ key: beforeColon(line), value: afterColon(line) })),
      ),
    ];
  }
  if (/^\d\. /.test(first)) {
    const items = texts.map((line) => {
      // The first sentence becomes the title: "Stay calm. Call your host." gives "Stay calm." and
      // "Call your host." A line of one sentence is all title, with an empty text.
      const [, title = line, text = ''] = /^(.+?[.?!]) (.+)$/.exec(line) ?? [];
      return { list_title: title, list_text: text };
    });
    return [repeated('ordered_list', items)];
  }
  if (/^[<>] /.test(first)) return [chat(lines)];
  return [slice('text', { text: paragraphs(lines) })];
}

/** Pictures, authors and marks stand in the English sheet only. */
const english = sheetsOf('en');

function articleOf({ names: [, uid = ''], facts: [title = '', intro = ''], blocks }: Sheet, language: Language) {
  // The place among all English sheets, information pages included, so the numbers of articles may
  // have gaps. Each article needs an English sheet with the same uid, or the next line throws.
  const order = english.findIndex(({ names }) => names[1] === uid);
  const { names, facts } = english[order]!;
  // The third fact reads "picture | description" and must be there, while the author in the fourth
  // may be missing.
  const [picture = '', alt = ''] = facts[2]!.split(' | ');
  const author = facts[3]?.replace('by ', '');
  const data: TravelSafelyData = {
    category: 'article',
    order,
    step: 1,
    title: heading(title),
    meta_title: title,
    intro,
    image: pictureAddress(`${picture}.jpg`),
    image_alt: alt,
    hightlighted: names.includes('highlighted'),
    publisher_id: author && findHost(plain(author))?.record.id,
    body: blocks.flatMap(sliceOf),
  };
  return documentOf('travel_safely', uid, data, language);
}

/** What comes before the first heading, picture or talk stands in one field, the rest in blocks. */
function informationOf({ names: [, uid = ''], facts: [title = '', description = ''], blocks }: Sheet, language: Language) {
  // With two plain blocks before a "## " block, `start` is 2: those two become `content`, and the
  // heading and all after it `body`.
  const start = blocks.findIndex(([first]) => /^(##|!|[<>]|Q|quote|film|by) /.test(first!));
  // Without any mark all blocks are prose; a -1 passed on to `slice` would split off the last one.
  const end = start < 0 ? blocks.length : start;
  const data: InformationData = {
    title: heading(title),
    pagetitle: title,
    description,
    content: prose(blocks.slice(0, end).flat()),
    body: blocks.slice(end).flatMap(articleSlices),
  };
  return documentOf('info_page', uid, data, language);
}

/**
 * The keys of `list` are shown as labels and pass through lines of the form "- key: value", so
 * they can't contain ": ".
 */
const DESTINATION_TEXTS = {
  en: {
    status: 'open to travelers',
    before: 'Before you go',
    known: 'Good to know',
    list: { Entry: 'No test and no certificate is asked for.', Masks: 'Welcome everywhere, needed in hospitals only.' },
    emergency: 'Emergency number',
    ask: 'Your host lives there. Ask whatever the rules leave open.',
  },
  de: {
    status: 'offen für Reisende',
    before: 'Bevor du losfährst',
    known: 'Gut zu wissen',
    list: {
      Einreise: 'Verlangt wird weder ein Test noch ein Nachweis.',
      Masken: 'Überall gern gesehen, nötig nur in Krankenhäusern.',
    },
    emergency: 'Notruf',
    ask: 'Dein Host lebt dort. Frag ihn, was die Regeln offenlassen.',
  },
} as const;

/** "country; emergency number; intro in English; intro in German" */
function destinationOf(line: string, order: number, language: Language) {
  // The intros must stand in the order of `LANGUAGES`, whose index picks one, and no field may
  // contain "; ".
  const [uid = '', emergency = '', ...intros] = line.split('; ');
  // The first place in the country lends its header picture, so each country listed needs at least
  // one place.
  const place = PLACES.find(({ country }) => plain(country) === uid)!;
  const name = capitalized(nameOfPlace(uid, tableOf(language)));
  const texts = DESTINATION_TEXTS[language];
  const data: TravelSafelyData = {
    category: 'destination',
    order,
    step: 1,
    title: heading(name),
    meta_title: name,
    intro: intros[LANGUAGES.indexOf(language)],
    image: pictureAddress(`${place.slug}/header.jpg`),
    image_alt: name,
    body: [
      slice('covid-19_status', { status: [textBlock(texts.status)] }),
      ...sliceOf([
        `## ${texts.before}`,
        ...Object.entries({ ...texts.list, [texts.emergency]: emergency }).map(([key, value]) => `- ${key}: ${value}`),
      ]),
      ...sliceOf([`## ${texts.known}`, texts.ask]),
    ],
  };
  return documentOf('travel_safely', uid, data, language);
}

/**
 * Destinations count from 0 again, apart from the articles; `category` tells the two kinds with
 * the same type apart.
 */
const documentsIn = (language: Language): ContentDocument[] => [
  ...sheetsOf(language).map((sheet) => (sheet.names[0] === 'info' ? informationOf : articleOf)(sheet, language)),
  ...linesOf('destinations').map((line, i) => destinationOf(line, i, language)),
];

/** Articles, what holds in each country, and pages about the product. */
export const articleDocuments = once(() => withTranslations(LANGUAGES.flatMap(documentsIn)));
