import {orUnknown} from '@/core/async/orUnknown'
import {whenIdle} from '@/platform/idle'

/** Milliseconds after which a turn comes on a processor that never rests. */
const PATIENCE = 500

/** Milliseconds after which the rest goes on without a part that doesn't come. Whoever has left for another screen would wait there, too. */
const LONGEST_MS = 3000

const parts: Promise<unknown>[] = []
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

/** All that the first screen needs is there and being drawn. Meanwhile the line has nothing to do. */
export const isLineFree = () => !isUp && parts.length === 0

/** Without it, the first screen would be half there: its code, or the homes that somebody opens the app at. */
export function firstScreenNeeds<Part>(part: Promise<Part>): Promise<Part> {
  if (!isUp) parts.push(part)
  return part
}

/** Once nothing is on its way any more that the first screen needs, or it takes too long. */
export const firstScreenIsWhole = () => orUnknown(allParts(), LONGEST_MS)

async function allParts() {
  for (let known = 0; !isUp && known < parts.length;) {
    known = parts.length
    await Promise.allSettled(parts)
    // What has come may ask for more as soon as it is drawn.
    await new Promise<void>(resolve => whenIdle(resolve, PATIENCE))
  }
}

/** To be called by each app's root once it is drawn. */
export function firstScreenIsUp() {
  void firstScreenIsWhole().then(() => {
    isUp = true
    whenIdle(next, PATIENCE)
  })
}

function next() {
  waiting.shift()?.()
  if (waiting.length > 0) whenIdle(next, PATIENCE)
}
