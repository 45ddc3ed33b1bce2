/*
 * Follows the document's head while Head components mount, change and unmount.
 */
import { render } from '@testing-library/react';
import { expect, it } from 'vitest';

it('writes each tag once to the start of the head, records last, also over those of an earlier run', async () => {
  // The head must be filled before the import, since the module reads the title as it loads; hence
  // the dynamic import.
  document.head.innerHTML = '<meta charset="utf-8"><title data-page>Old</title><meta data-page name="robots"><style></style>';
  const { Head } = await import('./Head');
  const tags = () => [...document.head.children].map((tag) => tag.textContent || tag.getAttribute('name') || tag.localName);
  const frame = (
    <Head>
      <title>Tavendi</title>
    </Head>
  );
  const { rerender, unmount } = render(
    <>
      {frame}
      <Head>
        <script type="application/ld+json">{'{}'}</script>
        <title>Rome</title>
        <meta name="description" content="All of Rome" />
      </Head>
    </>,
  );
  // The later title wins but keeps the first one's position. The old robots tag goes, as no
  // mounted page has it.
  expect(tags()).toEqual(['meta', 'Rome', 'description', '{}', 'style']);
  rerender(frame);
  expect(tags()).toEqual(['meta', 'Tavendi', 'style']);
  unmount();
  expect(tags()).toEqual(['meta', 'Old', 'style']);
});
