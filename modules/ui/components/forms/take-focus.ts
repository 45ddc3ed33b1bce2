/** A `ref` for what somebody has asked for, such as the first field of a form: they can type at once, or go on from there. */
export const takeFocus = (field: HTMLElement | null) => field?.focus({ preventScroll: true });
