const listeners: (() => boolean)[] = []

/** Who is asked before the back button leaves a screen, the newest first. Returns how to stop. */
export function onBackPress(listener: () => boolean) {
  listeners.push(listener)
  return () => void listeners.splice(listeners.indexOf(listener), 1)
}

/** Whether somebody has answered it. */
export const isBackAnswered = () => listeners.findLast(listener => listener()) !== undefined
