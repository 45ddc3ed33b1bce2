import { platformTests } from './device';

/** Opens a place in the device's own maps; from a browser, on the maps page that fits the device. */
export function openInExternalMaps(lat: number, lng: number) {
  const place = `${lat},${lng}`;
  const isIos = platformTests.isIos();
  if (platformTests.isAppBuild()) {
    window.location.href = isIos ? `maps:?q=${place}` : `geo:${place}?q=${place}`;
    return;
  }
  const site = isIos ? 'https://maps.apple.com/' : 'https://www.google.com/maps';
  window.open(`${site}?daddr=${place}`, '_blank', 'noopener,noreferrer');
}
