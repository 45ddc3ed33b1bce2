/** What an address of the media server asks for. */
export interface Wanted {
  readonly kind: 'image' | 'video' | 'raw';
  /** Without version and file ending. */
  readonly id: string;
  /** `jpg`, `webm`, `vtt` …; empty when the address leaves it open. */
  readonly format: string;
  readonly width?: number;
  readonly height?: number;
  /** The whole picture within the box, in place of a crop that fills it. */
  readonly fits: boolean;
  /** Of the corners, in pixels; Infinity makes an oval. */
  readonly radius: number;
  /** How much black lies over the picture, for white words on it. */
  readonly veil: number;
}

const KINDS = ['image', 'video', 'raw'] as const;
const TRANSFORMATION = /^[a-z]{1,3}_[^,]+(,[a-z]{1,3}_[^,]+)*$/;

/** Reads `/cloudinary/<kind>/upload/<transformations>/<version>/<id>.<format>`; undefined when the path is none of ours. */
export function readAddress(path: string): Wanted | undefined {
  let plain: string;
  try {
    plain = decodeURIComponent(path);
  } catch {
    return undefined;
  }
  const [, , name, upload, ...rest] = plain.split('/');
  const kind = KINDS.find((known) => known === name);
  if (!kind || upload !== 'upload' || rest.some((segment) => !segment)) return undefined;
  const asked = new Map<string, string>();
  while (rest.length > 1 && (TRANSFORMATION.test(rest[0]) || /^v\d+$/.test(rest[0])))
    for (const part of rest.shift()!.split(',')) {
      const [key] = part.split('_', 1);
      asked.set(key, part.slice(key.length + 1));
    }
  const [, id, ending = ''] = /^(.*?)(?:\.([a-z0-9]+))?$/i.exec(rest.join('/')) ?? [];
  if (!id) return undefined;
  const pixels = (key: string) => {
    const value = Number(asked.get(key));
    return value >= 1 ? Math.min(value, 5000) : undefined;
  };
  const [across, down = 1] = (asked.get('ar') ?? '').split(':').map(Number);
  const width = pixels('w');
  const height = pixels('h') ?? (width && across > 0 && down > 0 ? (width * down) / across : undefined);
  const format = asked.get('f');
  return {
    kind,
    id,
    format: format && format !== 'auto' ? format : ending.toLowerCase(),
    width,
    height,
    fits: /^(m?fit|limit|l?pad)$/.test(asked.get('c') ?? ''),
    radius: asked.get('r') === 'max' ? Infinity : (pixels('r') ?? 0),
    veil: asked.get('b') === 'black' ? 1 - Math.min(100, Number(asked.get('o') ?? 100)) / 100 || 0 : 0,
  };
}
