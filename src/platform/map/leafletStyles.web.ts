/**
 * What Leaflet needs to lay a map out, without the looks of its controls, and the callout. Its own style sheet would be
 * linked from the app's first page.
 */
const styles = `
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-layer
  { position: absolute; left: 0; top: 0; }
.leaflet-container { overflow: hidden; background: #e9ecef; outline-offset: -3px; -webkit-tap-highlight-color: transparent; }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none; }
.leaflet-container .leaflet-tile { max-width: none !important; max-height: none !important; }
.leaflet-tile { visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-popup-pane { z-index: 700; }
.leaflet-control-container { display: none; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.leaflet-tile-container { pointer-events: none; }
.leaflet-interactive { cursor: pointer; }
.leaflet-popup { position: absolute; margin-bottom: 6px; text-align: center; }
.leaflet-popup-tip-container
  { position: absolute; left: 50%; width: 16px; height: 8px; margin-left: -8px; overflow: hidden; pointer-events: none; }
.leaflet-popup-tip { width: 10px; height: 10px; margin: -5px auto 0; transform: rotate(45deg); background: #050f24; }
.map-callout
  { min-height: 44px; padding: 6px 16px; border: 0; border-radius: 22px; background: #050f24; color: #fff;
    font: 600 13px Inter-SemiBold, sans-serif; white-space: nowrap; cursor: pointer; }
`;

/**
 * The page's one style element for maps, shared by all calls. Nothing here takes it out again, so
 * the rules outlive a map that is removed and serve the next one.
 */
let sheet: HTMLStyleElement | undefined;

/**
 * Adds the rules at the first call and does nothing at later ones, so a map may call it each time
 * it mounts. The call belongs before Leaflet creates the map: without these rules the panes and
 * tiles would lack their absolute position and stand in the normal flow of the page.
 */
export function addLeafletStyles() {
  if (sheet) return;
  sheet = document.createElement('style');
  // Filled before it is appended, so the rules apply together as soon as the element is in the
  // document.
  sheet.textContent = styles;
  document.head.append(sheet);
}
