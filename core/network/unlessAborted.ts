/** Whoever has given up hears so at once. The work itself goes on, as others need what it brings. */
export function unlessAborted<Result>(work: Promise<Result>, signal: AbortSignal): Promise<Result> {
  return new Promise((resolve, reject) => {
    // Phones keep the reason to themselves.
    signal.addEventListener('abort', () => reject(signal.reason ?? new Error('Given up')), {once: true})
    work.then(resolve, reject)
  })
}
