import {orUnknown} from '@/core/async/orUnknown'
import {whenIdle} from '@/platform/idle'

/** Milliseconds after which a turn comes on a processor that never rests. */
const PATIENCE = 500

/** Milliseconds after which the rest goes on without a part that doesn't come. Whoever has left for another screen would wait there, too. */
const LONGEST_MS = 3000

/** What the screen in sight can't do without. */
const awaited = new Set<Promise<unknown>>()
const waiting: (() => void)[] = []
let isUp = false
let wasAnythingAwaited = false

/**
 * Lets work wait that the first screen doesn't need. Resolves once that screen is up and it is the caller's turn: one after another, each
 * when the processor has a moment, so that the screen answers its first touches, and none while a page that they opened is on its way.
 */
export function afterFirstScreen(): Promise<void> {
  return new Promise(resolve => {
    waiting.push(resolve)
    if (isUp) whenIdle(next, PATIENCE)
  })
}

export const isFirstScreenUp = () => isUp

/** All that the first screen needs is there and being drawn. Meanwhile the line has nothing to do. */
export const isLineFree = () => !isUp && !wasAnythingAwaited

/** Without it, the screen in sight would be half there: its code, or the homes that somebody opens the app at. */
export function screenNeeds<Part>(part: Promise<Part>): Promise<Part> {
  wasAnythingAwaited = true
  const arrival: Promise<unknown> = orUnknown(part, LONGEST_MS).then(() => awaited.delete(arrival))
  awaited.add(arrival)
  return part
}

/** Once nothing is on its way any more that the first screen needs, or it takes too long. */
export const firstScreenIsWhole = async () => {
  if (!isUp) await nothingIsAwaited()
}

async function nothingIsAwaited() {
  do {
    await Promise.all(awaited)
    // What has come may ask for more as soon as it is drawn.
    await new Promise<void>(resolve => whenIdle(resolve, PATIENCE))
  } while (awaited.size > 0)
}

/** To be called by each app's root once it is drawn. */
export function firstScreenIsUp() {
  void firstScreenIsWhole().then(() => {
    isUp = true
    next()
  })
}

function next() {
  if (awaited.size > 0) return void nothingIsAwaited().then(next)
  waiting.shift()?.()
  if (waiting.length > 0) whenIdle(next, PATIENCE)
}
