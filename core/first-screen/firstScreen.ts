import {whenIdle} from '@/platform/idle'

let resolve: () => void

/** Resolves when the first screen is up and the processor has a moment. Work that this screen doesn't need waits for it. */
export const firstScreen = new Promise<void>(done => {
  resolve = done
})

/** To be called by each app's root once its first screen is drawn. */
export function firstScreenIsUp() {
  whenIdle(resolve)
}
