/** Whether people point with a mouse, which can't swipe. */
export const hasMouse = false
