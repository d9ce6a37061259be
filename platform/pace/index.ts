/** Milliseconds that people wait for us while something slides, fades or is guarded. Tests stretch them all, or take them away. */
export const paced = (ms: number) => ms * ((globalThis as {__PACE__?: number}).__PACE__ ?? 1)
