export interface Geocoding {
  /** The street address of a position; null when there is none. Throws when the service can't be asked. */
  getAddress(latitude: number, longitude: number): Promise<string | null>;
}
