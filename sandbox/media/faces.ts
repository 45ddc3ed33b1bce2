import { createAvatar } from '@dicebear/core';
import * as personas from '@dicebear/personas';
import { dot, randomOf } from './pen';

const names = (list: string) => new Set(list.split(' '));
/** First names whose ending misleads. */
const MEN = names(
  'alvise andre andrea antoine bence daichi daniele davide duarte emanuele emre enrique etienne felipe gabriele gareth george giuseppe harry henri henry hiroshi jamie jeremy jesse jordi jorge jose keith kenji kofi leslie levi luca mike mustafa nicola noah ollie pete philippe pierre rafi ravi remi samuele sanjay sasha simone somchai steve tancredi theo timothy toni ugo wei ze',
);
const WOMEN = names(
  'abigail agnes annelies anong anouk astrid beatriz birgit bronwyn carmen carol dagmar doris eleanor elif elin ellen empar esther fleur gwen harriet haruko heather helen huong ines ingrid iris isabel itzel janet jess jill joan joy karen karin kathleen ketut kim kirsten lian linh lois margaret margaux maryam megan miriam nieves nong noor nour pilar ploy rachel raquel rocio rosario selin sharon siobhan soledad susan tamsin tess thu tomoko yasmin yuko zeynep',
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
const HAIR = ['362c47', '362c47', '4b3040', '6c4545', '8a5240', 'd9a066', 'c9674a', 'd9d5e0'];
const SKIN = ['f6cdb8', 'eeb4a4', 'e5a07e', 'd78774', 'b16a5b', '92594b', '6f463d'];

/** The portrait of one person, 64 by 64; the same name always has the same face. */
export function face(name: string): string {
  const r = randomOf(`face/${name}`);
  const woman = isWoman(name);
  const ground = r.pick(GROUNDS);
  const drawn = createAvatar(personas, {
    seed: name,
    hair: woman
      ? ['long', 'bobCut', 'pigtails', 'curlyBun', 'bobBangs', 'straightBun', 'extraLong', 'curly', 'sideShave']
      : ['shortCombover', 'curlyHighTop', 'buzzcut', 'fade', 'shortComboverChops', 'bunUndercut'],
    facialHair: ['beardMustache', 'goatee', 'shadow', 'walrus'],
    facialHairProbability: woman ? 0 : 45,
    eyes: ['open', 'open', 'happy', 'glasses'],
    mouth: ['smile', 'bigSmile', 'bigSmile'],
    nose: ['mediumRound', 'smallRound'],
    clothingColor: CLOTHES,
    hairColor: HAIR,
    skinColor: SKIN,
  })
    .toString()
    // Blending costs paint, and leaves dark skin ashen where a picture has no backdrop.
    .replace(/<[^>]+mix-blend-mode:overlay[^>]+>/g, (tag) => {
      const plain = tag.replace(' style="mix-blend-mode:overlay"', '');
      return plain.includes('fill="#fff"') ? plain.replace(/opacity="[^"]+"/, 'opacity=".09"') : plain;
    });
  return `<rect width="64" height="64" fill="${ground}"/>${dot(32, 30, 25, '#ffffff', 0.4)}${drawn}`;
}

/** Somebody who hasn't sent a picture yet. */
export const NOBODY =
  '<rect width="64" height="64" fill="#f1e6ef"/><g fill="#c9aec4"><circle cx="32" cy="26" r="11"/><path d="M10 64Q10 42 32 42T54 64Z"/></g>';
