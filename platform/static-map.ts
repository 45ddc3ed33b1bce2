/*
 * Builds the address of a map picture from settings and a place, without requesting anything.
 * createStaticMap joins the parts in the order overlay, location, size; each part brings its own
 * leading slash, so one that is left out leaves no gap.
 */
import { serviceSettings } from 'core/settings/services';

interface Picture {
  lat: number;
  lon: number;
  zoom?: number;
  width: number;
  height: number;
}

/** Addresses of map pictures. The service takes the longitude before the latitude. */
export class StaticMapBuilder {
  readonly mapAccessToken = serviceSettings.staticMap.token;
  readonly mapId = serviceSettings.staticMap.id;
  readonly mapBoxUrl = `${serviceSettings.staticMap.origin}/v4/${this.mapId}`;
  readonly color = 'E71575';
  readonly sizeLimit = 1280;
  /**
   * Read once, when the builder is made; a builder kept while the window moves to another screen
   * keeps its suffix.
   */
  readonly dprOption = window.devicePixelRatio > 1 ? '@2x' : '';
  readonly options = { marker: { name: 'pin-s', color: this.color } };

  constructor(readonly overlay: string) {}

  makeMarker(lat: number, lon: number) {
    const { name, color } = this.options.marker;
    return `/${name}+${color}(${lon},${lat})`;
  }

  getOverlay(lat: number, lon: number) {
    // Any overlay other than "marker" gives a map without a pin.
    return this.overlay === 'marker' ? this.makeMarker(lat, lon) : '';
  }

  getMapLocation(lat: number, lon: number, zoom = 13) {
    return `/${lon},${lat},${zoom}`;
  }

  getMapSizeAndFormat(width: number, height: number) {
    // Each side is cut by itself, so the proportions can change: 2560 by 1000 becomes 1280 by
    // 1000.
    const [across, down] = [width, height].map((side) => Math.min(side, this.sizeLimit));
    return `/${across}x${down}${this.dprOption}.png`;
  }

  createStaticMap({ lat, lon, zoom, width, height }: Picture) {
    const picture = this.getOverlay(lat, lon) + this.getMapLocation(lat, lon, zoom) + this.getMapSizeAndFormat(width, height);
    return `${this.mapBoxUrl}${picture}?access_token=${this.mapAccessToken}`;
  }
}
