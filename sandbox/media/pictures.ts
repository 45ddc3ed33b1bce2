import type { Wanted } from './address';
import { face, NOBODY } from './faces';
import { logo } from './logos';
import { draw, STROKES } from './pen';
import { scene, type Subject } from './scenes';
import { frame } from './scenes/film';
import type { Drawing } from './stage';
import { subjectOf } from './subjects';

/** Portraits and wordmarks: one drawing, whatever the crop. */
function markOf(id: string, { kind }: Subject): Drawing | undefined {
  const [name, folder = ''] = id.split('/').toReversed();
  if (kind === 'face') return { width: 64, height: 64, drawn: name.startsWith('default') ? NOBODY : face(name) };
  if (kind !== 'logo') return undefined;
  const owner = id.startsWith('website/') ? 'tavendi' : folder; // of a file that is only called "logo"
  const { width, drawn } = logo(name === 'logo' ? owner : name);
  return { width, height: 140, drawn: STROKES + drawn };
}

/** The picture of an id as SVG, at the asked size and crop. */
export function picture({ kind, id, width, height, fits, radius, veil }: Wanted): string {
  const subject = kind === 'video' ? subjectOf('poster') : subjectOf(id);
  const mark = markOf(id, subject);
  const whole = mark ? mark.width / mark.height : 1.5;
  let w = width ?? (height ? height * whole : 900);
  let h = height ?? w / whole;
  if (fits && w / h > whole) w = h * whole;
  else if (fits) h = w / whole;
  const drawing = mark ?? (subject.kind === 'film' ? frame(0, w / h) : scene(subject, w / h));

  const crop = subject.kind === 'logo' ? 'meet' : 'slice';
  const corner = Math.min(radius, w / 2, h / 2);
  const size = draw`width="${w}" height="${h}"`;
  const view = draw`<svg ${size} viewBox="0 0 ${drawing.width} ${drawing.height}" preserveAspectRatio="xMidYMid ${crop}">${drawing.drawn}</svg>`;
  const veiled = view + (veil ? draw`<rect ${size} opacity="${veil}"/>` : '');
  const cut = corner
    ? draw`<clipPath id="corners"><rect ${size} rx="${corner}"/></clipPath><g clip-path="url(#corners)">${veiled}</g>`
    : veiled;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${cut.replace(/ d="[^"]+"/g, (d) => d.replaceAll(' -', '-'))}</svg>`;
}
