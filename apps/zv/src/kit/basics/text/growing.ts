/** For a text in a bar or field of one height: it follows the phone's text size as far as there is room. */
export const growing = {allowFontScaling: true, maxFontSizeMultiplier: 1.3}
