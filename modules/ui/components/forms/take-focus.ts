/** A `ref` for the first field of a form that somebody has asked for: they can type at once. */
export const takeFocus = (field: HTMLElement | null) => field?.focus({ preventScroll: true });
