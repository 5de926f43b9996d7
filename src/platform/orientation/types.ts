/** The app stands upright, but for pages that can also be read lying down. A browser turns by itself. */
export interface Orientation {
  allowAll(): Promise<void>;
  lockPortrait(): Promise<void>;
}
