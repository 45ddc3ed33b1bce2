/* The library of the service that finds places, in small: it answers in its maker's shape. */
(() => {
  // Gives null for an error status, but a failed connection still rejects, which is why both
  // callers add a catch.
  const ask = async (path, values) => {
    const answer = await fetch(`/sandbox/places/${path}?${new URLSearchParams(values)}`);
    return answer.ok ? answer.json() : null;
  };

  class AutocompleteService {
    async getPlacePredictions({ input, types = [], componentRestrictions }, callback) {
      const country = componentRestrictions?.country ?? '';
      const found = await ask('suggestions', { input, types: types.join(' '), country }).catch(() => null);
      // Null means the request failed and an empty list that nothing matched; the callback gets
      // null for both, and only the status tells them apart.
      callback(found?.length ? found : null, found ? (found.length ? 'OK' : 'ZERO_RESULTS') : 'UNKNOWN_ERROR');
    }
  }

  class Geocoder {
    async geocode({ placeId }, callback) {
      const found = await ask('place', { id: placeId }).catch(() => null);
      // Here a failed request and an unknown id both end as ZERO_RESULTS.
      if (!found) return callback(null, 'ZERO_RESULTS');
      const { address_components, location } = found;
      callback([{ address_components, geometry: { location: { lat: () => location.lat, lng: () => location.lng } } }], 'OK');
    }
  }

  // Keeps other members of window.google but replaces maps as a whole.
  window.google = { ...window.google, maps: { places: { AutocompleteService }, Geocoder } };
})();
