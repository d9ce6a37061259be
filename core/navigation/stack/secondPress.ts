import {paced} from '@/platform/pace'

/** No longer than a page slides in: once it stands, every press counts. */
const DOUBLE_PRESS_MS = paced(250)
const FINGER = 40

export interface Press {
  /** When the finger touched, not when the app heard of it: a busy one hears late. */
  at: number
  x: number
  y: number
}

/** Two presses so near in time and place are one to whoever makes them. */
export const isSecondOf = (first: Press | undefined, {at, x, y}: Press) =>
  first !== undefined && at - first.at < DOUBLE_PRESS_MS && Math.hypot(x - first.x, y - first.y) < FINGER
