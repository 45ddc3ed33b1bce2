/**
 * Builds a PDF of one page by hand, as a string that becomes bytes at the very end. Texts have
 * their backslashes and parentheses escaped, since these would otherwise end or change a PDF
 * string, and then go into the drawing commands of the page. Five objects are written one after
 * the other while their positions are noted, and the table of positions and the trailer close the
 * file. Positions and lengths are counted in characters, which is right only because the last step
 * writes one byte for each.
 */
const inPdf = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A page with a heading and lines below it, in a font that every reader has. */
export function pdfOf(title: string, lines: readonly string[]) {
  const write = (text: string, size: number) => `/F1 ${size} Tf (${inPdf(text)}) Tj 0 -28 Td`;
  // Starts near the top left of the page, 56 points from the left and 760 from the bottom. Each
  // text then moves 28 points down, so the heading stands at 760, the first line at 732 and the
  // second at 704. Nothing is wrapped: a line is as long as its text.
  const page = `BT 56 760 Td ${write(title, 22)} ${lines.map((line) => write(line, 12)).join(' ')} ET`;
  // The order is fixed: an object's number is its place in this list plus one, and references such
  // as `4 0 R` count on it. An object put in between would shift all those after it.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const starts = objects.map((object, i) => {
    // Has to be taken before the object is appended, as the table needs the place where it begins.
    // The first one starts at 9, right after the header line.
    const start = file.length;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    // An entry has to be exactly 20 bytes long, as readers find entries by counting; hence the
    // padding and the space before the line break.
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  // The table isn't part of `file` yet, so its length is the very position where the table will
  // start. The size is 6 for five objects, because the table opens with an entry for number 0.
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(`${file}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.join('')}${end}`, 'latin1');
}
