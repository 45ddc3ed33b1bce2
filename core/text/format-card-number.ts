/** The digits of a card number in groups, as far as it has been typed. The gaps say after how many digits a group ends. */
export function formatCreditCard(input: string, gaps: readonly number[]) {
  let text = '';
  let spaces = 0;
  for (const [index, char] of [...input].entries()) {
    if (!/\d/.test(char)) continue;
    text += char;
    const gap = gaps[spaces];
    if (index === input.length - 1 || gap === undefined || gap + spaces !== text.length) continue;
    text += ' ';
    spaces++;
  }
  return text;
}
