/** What lies above every screen, each while the app store asks for it. */
export function Overlays() {
  return null;
}
