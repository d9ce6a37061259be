/** Calls back when the processor has a moment, and after the time-out at the latest. */
export function whenIdle(work: () => void, timeout = 2000) {
  if (globalThis.requestIdleCallback) globalThis.requestIdleCallback(work, {timeout})
  else setTimeout(work, 50)
}
