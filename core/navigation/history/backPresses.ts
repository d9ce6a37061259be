import {onHardwareBack} from './hardwareBack'

const listeners: (() => boolean)[] = []

/** Who is asked before a back button leaves a screen, the newest first. Returns how to stop. */
export function onBackPress(listener: () => boolean) {
  listeners.push(listener)
  const stop = onHardwareBack(listener)
  return () => {
    listeners.splice(listeners.indexOf(listener), 1)
    stop()
  }
}

/** Whether somebody has answered it. */
export const isBackAnswered = () => listeners.findLast(listener => listener()) !== undefined

/** The arrow of a page's header leads where the phone's or browser's button does. */
export function pressBack(navigation: {goBack(): void}) {
  if (!isBackAnswered()) navigation.goBack()
}
