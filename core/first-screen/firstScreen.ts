import {whenIdle} from '@/platform/idle'

/** Milliseconds after which a turn comes on a processor that never rests. */
const PATIENCE = 500

const waiting: (() => void)[] = []
let isUp = false

/**
 * Lets work wait that the first screen doesn't need. Resolves once that screen is up and it is the caller's turn: one after another, each
 * when the processor has a moment, so that the screen answers its first touches.
 */
export function afterFirstScreen(): Promise<void> {
  return new Promise(resolve => {
    waiting.push(resolve)
    if (isUp) whenIdle(next, PATIENCE)
  })
}

export const isFirstScreenUp = () => isUp

/** To be called by each app's root once its first screen is drawn. */
export function firstScreenIsUp() {
  isUp = true
  whenIdle(next, PATIENCE)
}

function next() {
  waiting.shift()?.()
  if (waiting.length > 0) whenIdle(next, PATIENCE)
}
