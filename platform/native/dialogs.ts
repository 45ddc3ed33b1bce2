/** The phone's own dialogs. */
export const phoneDialogs = {
  alert: (title: string, message: string, button: string) =>
    new Promise<void>((closed) => window.phone!.dialogs.alert(message, closed, title, button)),
  /** Whether the first of the two buttons was pressed. */
  confirm: (title: string, message: string, buttons: [yes: string, no: string]) =>
    new Promise<boolean>((resolve) => window.phone!.dialogs.confirm(message, (button) => resolve(button === 1), title, buttons)),
};
