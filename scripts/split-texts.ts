import { readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const PART = /^(.*\/resources\/\w+\.i18n\.json)\?(named|others)$/;
const PLACEHOLDER = /\\\$\\\{(?:[^{}]|\{[^{}]*\})*\\\}/g;
const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Tells the keys that the program's code names, whole or as a template: `Group.${name}.title`. */
function readNames() {
  const files = ['core', 'modules', 'platform']
    .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`))
    .filter((file) => /(?<!\.test|\.examples)\.tsx?$/.test(file));
  const code = files.map((file) => readFileSync(file, 'utf8')).join('\n');
  const whole = new Set(code.match(/[\w-]+(\.[\w-]+)+/g));
  const templates = [...code.matchAll(/`([A-Z]\w*\.[^`]*\$\{[^`]*)`/g)].map(([, text]) =>
    escaped(text!).replace(PLACEHOLDER, '.+'),
  );
  const built = new RegExp(`^(${templates.join('|')})$`);
  return (key: string) => {
    const name = key.replace(/_one$/, ''); // its sibling for one comes along
    return whole.has(name) || built.test(name);
  };
}

/**
 * Each table of texts reaches browsers in two parts: `?named` has what the program's code names, and `?others` what only the
 * backend may ask for. The development server needn't tell them apart.
 */
export function splitTexts(): Plugin {
  let isNamed: (key: string) => boolean = () => true;
  return {
    name: 'split-texts',
    configResolved({ command }) {
      if (command === 'build') isNamed = readNames();
    },
    load(id) {
      const [, file, part] = PART.exec(id) ?? [];
      if (!file) return undefined;
      const table = Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Record<string, string>);
      const code = JSON.stringify(Object.fromEntries(table.filter(([key]) => isNamed(key) === (part === 'named'))));
      return { code, moduleType: 'json' };
    },
  };
}
