/**
 * Used where no platform file such as `backGlyph.ios.ts` takes precedence.
 */
export const backGlyph = 'zv-back-android'
