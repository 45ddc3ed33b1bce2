import 'leaflet/dist/leaflet.css';
import { circle, circleMarker, control, DomEvent, divIcon, map as createMap, marker, tileLayer } from 'leaflet';
import { serviceSettings } from 'core/settings/services';

export interface Place {
  lat: number;
  lng: number;
}

export type ControlPosition = 'topleft' | 'topright' | 'bottomleft' | 'bottomright';

export interface MapOptions {
  place: Place;
  zoom: number;
  /** Follows a finger or the mouse. */
  isMovable?: boolean;
  zoomControlPosition?: ControlPosition;
  /** A pin in a circle of 50 metres marks the very place, a larger spot says "about here". */
  mark?: 'pin' | 'spot';
  /** Lets the pin be moved, and hears where it was dropped. */
  onDrop?: (place: Place) => void;
  /** Tells what the pin is for, where it can be moved. */
  pinLabel?: string;
}

const PIN = divIcon({
  className: '',
  iconSize: [34, 44],
  iconAnchor: [17, 43],
  html: `<svg viewBox="0 0 34 44" width="34" height="44" aria-hidden="true">
    <ellipse cx="17" cy="42" rx="6" ry="2" opacity=".25"/>
    <path d="M17 1a15.5 15.5 0 0 1 15.5 15.5c0 9.5-9 17.5-15.5 25.5c-6.5-8-15.5-16-15.5-25.5a15.5 15.5 0 0 1 15.5-15.5z" fill="var(--brand)" stroke="var(--paper)" stroke-width="2"/>
    <circle cx="17" cy="16.5" r="5.5" fill="var(--paper)"/>
  </svg>`,
});

/** How far an arrow key moves the pin, in pixels. */
const STEP = 8;
const STEPS: Record<string, [number, number]> = {
  ArrowLeft: [-STEP, 0],
  ArrowRight: [STEP, 0],
  ArrowUp: [0, -STEP],
  ArrowDown: [0, STEP],
};

/** Draws a map into an element. Buttons and two fingers zoom it; the wheel goes on scrolling the page. */
export function drawMap(element: HTMLElement, options: MapOptions) {
  const { place, zoom, isMovable = false, zoomControlPosition = 'topright', mark, onDrop } = options;
  // A map that stays where it is zooms around its middle.
  const zooming = isMovable || 'center';
  const map = createMap(element, {
    center: place,
    zoom,
    dragging: isMovable,
    keyboard: isMovable,
    scrollWheelZoom: false,
    doubleClickZoom: zooming,
    touchZoom: zooming,
    zoomControl: false,
  });
  map.attributionControl.setPrefix(false);
  tileLayer(serviceSettings.mapTiles, { attribution: serviceSettings.mapAttribution, minZoom: 10, maxZoom: 19 }).addTo(map);
  control.zoom({ position: zoomControlPosition }).addTo(map);

  const colour = 'var(--brand)';
  const still = { interactive: false, color: colour, fillColor: colour };
  const spot = circleMarker(place, { ...still, radius: 24, weight: 3, fillOpacity: 0.3 });
  const around = circle(place, { ...still, radius: 50, weight: 1, opacity: 0.2, fillOpacity: 0.4 });
  const pin = marker(place, {
    icon: PIN,
    draggable: !!onDrop,
    interactive: !!onDrop,
    title: options.pinLabel,
    keyboard: !!onDrop,
  });
  if (mark === 'spot') spot.addTo(map);
  if (mark === 'pin') {
    around.addTo(map);
    pin.addTo(map);
  }
  if (onDrop) {
    const tell = () => {
      const { lat, lng } = pin.getLatLng();
      around.setLatLng([lat, lng]);
      onDrop({ lat, lng });
    };
    pin.on('dragend', tell);
    DomEvent.on(pin.getElement()!, 'keydown', (event) => {
      const step = STEPS[(event as KeyboardEvent).key];
      if (!step) return;
      DomEvent.stop(event);
      pin.setLatLng(map.containerPointToLatLng(map.latLngToContainerPoint(pin.getLatLng()).add(step)));
      tell();
    });
  }
  const watch = new ResizeObserver(() => map.invalidateSize());
  watch.observe(element);

  return {
    moveTo(next: Place) {
      for (const drawn of [spot, around, pin]) drawn.setLatLng(next);
      map.panTo(next);
    },
    remove() {
      watch.disconnect();
      map.remove();
    },
  };
}
