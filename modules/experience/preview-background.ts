import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';

/** A few pixels of a photo, drawn large behind it: they are there long before the photo itself. */
export const previewBackground = (url: string) => ({
  backgroundImage: `url(${JSON.stringify(pictureUrl(url, { width: 28, height: 16, crop: 'fill', quality: 'auto' }))})`,
  backgroundSize: 'cover',
});
