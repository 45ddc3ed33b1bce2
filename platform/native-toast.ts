interface Toast {
  message: string;
  duration?: string;
  position?: string;
  offsetY?: number;
}

/** Shows a short message as the phone itself does; in a browser there is none. */
export const showNativeToast = ({ message, duration = 'short', position = 'bottom', offsetY = -40 }: Toast) =>
  window.phone?.toast?.show({ message, duration, position, addPixelsY: offsetY });
