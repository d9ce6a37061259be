/** Bars, fields and cards have room for words so much larger than usual. */
export const growing = {maxFontSizeMultiplier: 1.3}
