/** Milliseconds that people wait for us while something slides, fades or is guarded. Tests stretch them all, or take them away. */
export const paced = (ms: number) => ms * ((globalThis as {__PACE__?: number}).__PACE__ ?? 1)

/** Milliseconds that we wait for an answer before we go on without. Journeys wait longer: their machine may be busy. */
export const patient = (ms: number) => ms * ((globalThis as {__PATIENCE__?: number}).__PATIENCE__ ?? 1)
