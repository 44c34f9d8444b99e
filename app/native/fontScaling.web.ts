/** Browsers don't scale an app's texts separately. */
export function turnOffFontScaling() {}
