/** Calls back when what has just been drawn is about to show. A busy browser gets there when it has done with the script. */
export const whenDrawn = (tell: () => void) => void requestAnimationFrame(tell)
