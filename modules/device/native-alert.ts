/** Tells something that the visitor has to see before going on. */
export const showNativeAlert = (title: string, message: string) => window.alert(`${title}\n\n${message}`);
