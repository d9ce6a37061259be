/** Whoever has given up hears so at once. The work itself goes on, as others need what it brings. */
export function unlessAborted<Result>(work: Promise<Result>, signal: AbortSignal): Promise<Result> {
  return new Promise((resolve, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason), {once: true})
    work.then(resolve, reject)
  })
}
