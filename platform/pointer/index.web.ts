/** Whether people point with a mouse, which can't swipe. */
export const hasMouse = Boolean(globalThis.matchMedia?.('(hover: hover) and (pointer: fine)').matches)
