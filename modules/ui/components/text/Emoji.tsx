/** A small picture in a text, with the words that take its place for who can't see it. */
export const Emoji = ({ label, children }: { label: string; children: string }) => (
  <span role="img" aria-label={label}>
    {children}
  </span>
);
