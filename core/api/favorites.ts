import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Favorites, NewFavorite } from 'core/records/favorites';
import { readList } from './read-experience';

/** The first fifty saved experiences of the account. */
export const fetchFavorites = () =>
  apiClient(withQueryValues(address`/api/v3/experiences/favorites`, { include: 'experience', per_page: 50 }))
    .get<Favorites>()
    .then(readList);

/** Saves an experience or forgets it, and tells whether that worked. */
export async function setFavorite(experienceId: string, isFavorite: boolean) {
  try {
    if (isFavorite) {
      // After a log-in the page may be loaded anew at once, in the language of the guest.
      await apiClient(address`/api/v3/experiences/favorites`, { keepalive: true }).post({ experienceId } satisfies NewFavorite);
    } else {
      await apiClient(address`/api/v3/experiences/favorites/${experienceId}`).delete();
    }
    return true;
  } catch {
    return false;
  }
}
