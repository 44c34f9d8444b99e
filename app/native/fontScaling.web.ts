/** A browser has no font scale of its own for an app's text. */
export function turnOffFontScaling() {}
