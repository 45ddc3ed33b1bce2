/**
 * Draws nothing: whoever mounts it gets an empty place.
 */
export default function LocalsFiltersSubnavbar() {
  return null;
}
