import { settings } from 'core/settings';

/** Whether a photo is only what people without one get. */
export const isDefaultAvatar = (photo: string) =>
  photo.endsWith('default-user') || [settings.defaultAvatar, settings.olderDefaultAvatar].some((one) => one === photo);
