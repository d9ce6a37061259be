/**
 * On iOS the bundler picks this file over `backGlyph.ts`.
 */
export const backGlyph = 'zv-back-ios'
