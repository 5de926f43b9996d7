/*
 * Blocks the screen with a spinner, shown unless `visible` is false.
 */
import { BlockingSpinner } from '../loaders/BlockingSpinner';

export const LoaderWithModal = ({ visible = true }: { visible?: boolean }) => (
  <BlockingSpinner isShown={visible} dim="rgba(0,0,0,0.5)" boxStyle={{ borderRadius: 10, padding: 25 }} />
);
