/** The phone takes its launch image away by itself. */
export function hideLaunchImage() {}
