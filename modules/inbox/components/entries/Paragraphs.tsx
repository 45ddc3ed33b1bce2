/** A written text, one paragraph for each of its lines. Empty lines are dropped. */
export const Paragraphs = ({ text }: { text?: string | null }) =>
  (text ?? '')
    .split('\n')
    .filter((line) => line.trim())
    // oxlint-disable-next-line react/no-array-index-key -- the same line may stand there twice
    .map((line, i) => <p key={i}>{line}</p>);
