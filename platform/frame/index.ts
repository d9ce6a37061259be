/** Calls back when what has just been drawn is about to show. On phones that is at once, whatever the script goes on with. */
export const whenDrawn = (tell: () => void) => tell()
