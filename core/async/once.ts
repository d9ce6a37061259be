/** The step's one result for everybody who asks. After a failure the next one to ask has it tried again. */
export function once<Result>(step: () => Promise<Result>): () => Promise<Result> {
  let running: Promise<Result> | undefined
  return () => {
    running ??= step().catch((error: unknown) => {
      running = undefined
      throw error
    })
    return running
  }
}
