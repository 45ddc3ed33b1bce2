import { DEFAULT_AVATAR_URLS } from 'core/constants/build-values';

/** Whether a photo is only what people without one get. */
export const isDefaultAvatar = (photo: string) => photo.endsWith('default-user') || DEFAULT_AVATAR_URLS.includes(photo);
