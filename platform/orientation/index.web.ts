/** Browsers turn all pages. */
export function allowRotation(_isAllowed: boolean) {}
