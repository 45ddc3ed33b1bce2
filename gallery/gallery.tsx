/*
 * Shows the example files as one page: a section for each, sorted by title, with a list of links
 * on top. The glob gathers the files by their path, so a new one needs no entry here. The services
 * are composed first, then the translator is awaited, and only then is the page rendered.
 */
import '@fontsource-variable/figtree/wght.css';
import 'modules/ui/tokens.css';
import 'modules/ui/base.css';
import { createRoot } from 'react-dom/client';
import { firstValueFrom } from 'rxjs';
import { Translator } from 'core/i18n/translator';
import { composeServices } from 'modules/shell/start/composition';
import type { Examples } from 'modules/ui/examples';
import styles from './gallery.module.css';

/** Every shared component in every state, on the development server's /gallery/. `?only=Button` shows one. */
const files = import.meta.glob<Examples>('/modules/**/*.examples.tsx', { eager: true, import: 'default' });
const only = new URLSearchParams(window.location.search).get('only');
/**
 * The title is filter, order, React key and link target at once, so no two files may share one.
 * `accessibilityFaults` also names a component by the id of the section around it.
 */
const sets = Object.values(files)
  .filter(({ title }) => !only || title === only)
  .sort((a, b) => a.title.localeCompare(b.title));

const Gallery = () => (
  <main className={styles.Gallery}>
    <h1>Gallery</h1>
    <nav className={styles.Index} aria-label="Components">
      {sets.map(({ title }) => (
        <a key={title} href={`#${title}`}>
          {title}
        </a>
      ))}
    </nav>
    {sets.map(({ title, cases }) => (
      <section key={title} id={title}>
        <h2 className={styles.Title}>{title}</h2>
        <div className={styles.Cases}>
          {Object.entries(cases).map(([name, view]) => (
            <div key={name} className={styles.Case}>
              <p className={styles.Name}>{name}</p>
              {view}
            </div>
          ))}
        </div>
      </section>
    ))}
  </main>
);

composeServices();
// Waiting for the translator's first value keeps the examples from being rendered before it is
// there.
void firstValueFrom(Translator.get()).then(() => createRoot(document.getElementById('reactContainer')!).render(<Gallery />));
