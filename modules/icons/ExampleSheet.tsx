import type { ReactNode } from 'react';

/** For the example files: drawings in a grid, each over its name, at the default size and 32 pixels high. */
export function ExampleSheet({ icons }: { icons: Record<string, (size: { width?: number; height?: number }) => ReactNode> }) {
  const drawings = Object.entries(icons);
  return (
    <div
      style={{
        display: 'grid',
        gridTemplateColumns: 'repeat(auto-fill, minmax(136px, 1fr))',
        gap: '24px 16px',
        width: drawings.length * 152,
        maxWidth: '100%',
      }}
    >
      {drawings.map(([name, draw]) => (
        <figure key={name} style={{ margin: 0, fontSize: 12, lineHeight: '16px' }}>
          <div style={{ display: 'flex', alignItems: 'center', gap: 16, height: 48, fill: 'var(--ink)' }}>
            {draw({})}
            {draw({ width: 32, height: 32 })}
          </div>
          <figcaption>{name}</figcaption>
        </figure>
      ))}
    </div>
  );
}
