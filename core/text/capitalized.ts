/** The text with a capital letter in front. */
export const capitalized = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);
