import { createAvatar } from '@dicebear/core';
import * as personas from '@dicebear/personas';
import { box, dot, draw, hash, randomOf } from './pen';

const names = (list: string) => new Set(list.split(' '));
/** First names whose ending misleads. */
const MEN = names(
  'alvise andre andrea antoine bence daichi daniele davide duarte emanuele emre enrique etienne felipe gabriele gareth george giuseppe harry henri henry hiroshi jamie jeremy jesse jordi jorge jose keith kenji kofi leslie levi luca mike mustafa nicola noah ollie pete philippe pierre rafi ravi remi samuele sanjay sasha simone somchai steve tancredi theo timothy toni ugo wei ze',
);
const WOMEN = names(
  'abigail agnes annelies anong anouk astrid beatriz birgit bronwyn carmen carol dagmar doris eleanor elif elin ellen empar esther fleur gwen harriet haruko heather helen huong ines ingrid iris isabel itzel janet jess jill joan joy karen karin kathleen ketut kim kirsten lian linh lois margaret margaux mariam maryam megan miriam nieves nong noor nour pilar ploy rachel raquel rocio rosario selin sharon siobhan soledad susan tamsin tess thu tomoko yasmin yuko zeynep',
);

/** `noor`, `noor-van-dijk`; or, where a name says nothing, `guest-12-f` and `guest-12-m`. */
function isWoman(name: string): boolean {
  const hint = /-([fm])$/.exec(name)?.[1];
  if (hint) return hint === 'f';
  const [first] = name
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^a-z]+/);
  return !MEN.has(first) && (WOMEN.has(first) || /([aeiy]|ah|th)$/.test(first));
}

const GROUNDS = ['#fde3d3', '#dceefa', '#e6f2e4', '#f9dfe6', '#fbeccb', '#e8e1f5', '#d9efec'];
const CLOTHES = ['2f7f86', 'e86a5a', 'f2b84b', '5b4a8e', '3f6f9a', 'e71575', '6f9a5a', 'fff3e4'];

type Cuts = personas.Options['hair'];
/** None of these falls over an eye. */
const YOUNG: Record<'women' | 'men', Cuts> = {
  women: ['long', 'bobCut', 'curlyBun', 'straightBun', 'curly', 'extraLong', 'pigtails'],
  men: ['shortCombover', 'buzzcut', 'fade', 'shortComboverChops', 'curlyHighTop', 'bunUndercut'],
};
const OLD: typeof YOUNG = {
  women: ['long', 'bobCut', 'straightBun', 'curly'],
  men: ['shortCombover', 'buzzcut', 'shortComboverChops', 'balding'],
};

const BLACK = ['362c47', '4b3040'];
const GREY = 'd9d5e0';
/** Skin, and the hair that goes with it. */
const LOOKS = {
  light: { skin: ['f6cdb8', 'eeb4a4', 'e5a07e'], hair: ['362c47', '4b3040', '6c4545', '8a5240', 'd9a066', 'c9674a'] },
  fair: { skin: ['f6cdb8', 'eeb4a4', 'e9b08e'], hair: BLACK },
  brown: { skin: ['d78774', 'c47a62', 'b16a5b'], hair: BLACK },
  dark: { skin: ['92594b', '7f4d42', '6f463d'], hair: BLACK },
};
const KINDS = Object.keys(LOOKS) as (keyof typeof LOOKS)[];

/** A bust on its ground, 64 high; a wider picture shows more of the ground. */
const portrait = (width: number, ground: string, bust: string) =>
  box(0, 0, width, 64, ground) + draw`<g transform="translate(${(width - 64) / 2} 0)">${bust}</g>`;

/** Somebody who hasn't sent a picture yet. */
const nobody = (width: number) =>
  portrait(width, '#f1e6ef', '<g fill="#c9aec4"><circle cx="32" cy="26" r="11"/><path d="M10 64Q10 42 32 42T54 64Z"/></g>');

type Mouth = NonNullable<personas.Options['mouth']>[number];

/** One person from the chest up, within 64 by 64. The same name always has the same face; "kofi-mensah--dark-grey" says more of it. */
export function bust(name: string, mouth?: Mouth): string {
  const r = randomOf(`face/${name}`);
  const hints = name.split('--')[1]?.split('-') ?? [];
  const woman = isWoman(name);
  const isOld = hints.includes('grey') || (hints.length === 0 && r.chance(0.12));
  const { skin, hair } = LOOKS[KINDS.find((kind) => hints.includes(kind)) ?? r.pick(KINDS)];
  const drawn = createAvatar(personas, {
    seed: name,
    body: ['squared', 'rounded', 'checkered'],
    hair: woman ? (isOld ? OLD.women : YOUNG.women) : isOld ? OLD.men : YOUNG.men,
    facialHair: ['beardMustache', 'goatee', 'shadow', 'walrus'],
    facialHairProbability: woman ? 0 : 45,
    eyes: ['open', 'open', 'happy', 'glasses'],
    mouth: mouth ? [mouth] : ['smile', 'bigSmile', 'bigSmile'],
    nose: ['mediumRound', 'smallRound'],
    clothingColor: CLOTHES,
    hairColor: isOld ? [GREY] : hair,
    skinColor: skin,
  })
    .toString()
    // Blending costs paint, and leaves dark skin ashen where a picture has no backdrop.
    .replace(/<[^>]+mix-blend-mode:overlay[^>]+>/g, (tag) => {
      const plain = tag.replace(' style="mix-blend-mode:overlay"', '');
      return plain.includes('fill="#fff"') ? plain.replace(/opacity="[^"]+"/, 'opacity=".09"') : plain;
    });
  return `<svg width="64" height="64">${drawn}</svg>`;
}

/** Somebody who says hello: sleeve, palm and four fingers beside a bust. */
const waving = () =>
  bust('leo--light', 'bigSmile').replace('<svg ', '<svg x="-6" ') +
  draw`<g transform="rotate(12 52 46)"><path d="M46 68V48H57V70Z" fill="#e86a5a"/><g fill="#f6cdb8"><rect x="47" y="34" width="9.500" height="15" rx="4"/><path d="M47.500 37V28M50 36V26M52.500 36V26M55 37V28M48 43L43.500 38" stroke="#f6cdb8" stroke-width="2.200" stroke-linecap="round"/></g></g>`;

/** The portrait of one person. */
export function face(name: string, width = 64): string {
  if (/^(default|nobody|somebody)/.test(name)) return nobody(width);
  const ground = GROUNDS[hash(name) % GROUNDS.length]!;
  if (name === 'waving-guy') return portrait(width, ground, dot(32, 30, 25, '#ffffff', 0.4) + waving());
  return portrait(width, ground, dot(32, 30, 25, '#ffffff', 0.4) + bust(name));
}
