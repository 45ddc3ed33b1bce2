import { settings } from 'core/settings';

const NO_PICTURE = 'website/homepage-categories/walking_tours';

/** Where the picture of a place lies. The backend names it by its id, and a few by their whole address. */
export const placePicture = (image?: string | null, otherwise = NO_PICTURE) =>
  /^(https?:)?\//.test(image ?? '') ? image! : settings.pictures + (image || otherwise);
