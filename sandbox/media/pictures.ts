import type { Wanted } from './address';
import { face } from './faces';
import { logo } from './logos';
import { draw, STROKES } from './pen';
import { scene, type Subject } from './scenes';
import { filmNameOf, frame } from './scenes/film';
import type { Drawing } from './stage';
import { subjectOf } from './subjects';

/** Portraits and wordmarks are never cropped to a detail: beside a face there is more of its ground. */
function markOf(id: string, { kind }: Subject, shape: number): Drawing | undefined {
  const [name, folder = ''] = id.split('/').toReversed();
  if (kind === 'face') {
    const wide = 64 * Math.max(1, shape);
    return { width: wide, height: 64, drawn: face(name, wide) };
  }
  if (kind !== 'logo') return undefined;
  const owner = id.startsWith('website/') ? 'tavendi' : folder; // of a file that is only called "logo"
  const isPartners = id.startsWith('b2b/'); // where each file is named after its use
  const { width, drawn } = logo(name === 'logo' || isPartners ? owner : name, name.endsWith('in-bar'));
  return { width, height: 92, drawn: STROKES + drawn };
}

/** The picture of an id as SVG, at the asked size and crop. */
export function picture({ kind, id, width, height, fits, radius, veil }: Wanted): string {
  const subject = kind === 'video' ? subjectOf('poster') : subjectOf(id);
  const mark = markOf(id, subject, width && height ? width / height : 1);
  const whole = mark ? mark.width / mark.height : 1.5;
  let w = width ?? (height ? height * whole : 900);
  let h = height ?? w / whole;
  if (fits && w / h > whole) w = h * whole;
  else if (fits) h = w / whole;
  const drawing = mark ?? (subject.kind === 'film' ? frame(filmNameOf(id), 0, w / h) : scene(subject, w / h));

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
