import type { HostListing } from 'core/records/listing';
import { HOST_IDS } from './accounts';

/** What hosts have submitted besides what the marketplace offers of them. */
export const DRAFTS: Readonly<Record<string, readonly Omit<HostListing, 'id'>[]>> = {
  [HOST_IDS.giulia]: [
    {
      title: 'Gnocchi on Thursday, as the week demands',
      status: 'NEW',
      is_under_review: true,
      photos: ['/cloudinary/image/upload/rome/kitchen-7.jpg'],
    },
    {
      title: 'Coffee standing up',
      status: 'UNPUBLISHED',
      is_under_review: false,
      photos: ['/cloudinary/image/upload/rome/cafe-4.jpg'],
    },
    { title: 'Rome by vespa, with my cousin', status: 'DELETED', is_under_review: false, photos: [] },
  ],
};
