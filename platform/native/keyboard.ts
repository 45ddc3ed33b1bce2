/** Sets what the keyboard does to the page, as far as the phone lets it. */
function setMode(isSimple: boolean) {
  const plugin = window.phone?.keyboard;
  plugin?.disableScroll?.(isSimple);
  plugin?.hideFormAccessoryBar?.(isSimple);
}

const useLongFormKeyboard = () => setMode(false);

export const keyboard = {
  /** For one field at the foot of the screen: the page stays where it is. */
  useSimpleKeyboard: () => setMode(true),
  /** For forms: the page scrolls, and a bar leads from field to field. */
  useLongFormKeyboard,
  resetKeyboard: useLongFormKeyboard,
};
