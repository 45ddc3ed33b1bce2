/** A written text, one paragraph for each of its lines. Empty lines are dropped. */
export const Paragraphs = ({ text }: { text?: string | null }) =>
  (text ?? '')
    .split('\n')
    .filter((line) => line.trim())
    .map((line, i) => <p key={i}>{line}</p>);
