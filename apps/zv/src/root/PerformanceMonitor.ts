const started = new Map<string, number>()

/** Timers of the start, by name. */
export const PerformanceMonitor = {
  async startTrace(name: string): Promise<void> {
    started.set(name, performance.now())
  },

  /** Gives the milliseconds since the trace was started. */
  async stopTrace(name: string): Promise<number> {
    const start = started.get(name)
    if (start === undefined) throw new Error(`The trace "${name}" was not started`)
    started.delete(name)
    return Math.round(performance.now() - start)
  },
}
