/** Which phones a piece of setup advice is for. Models count before system levels. */
export type DeviceFilter = { model?: readonly string[]; apiLevel?: readonly number[] };

/** The filter's models are parts of names in lower case, and so is the phone's. */
export function applyFilters(filter: DeviceFilter, model: string, apiLevel: number): boolean {
  if (filter.model) {
    return filter.model.some((part) => model.includes(part));
  }
  return filter.apiLevel?.includes(apiLevel) ?? false;
}
