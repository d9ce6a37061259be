import {AppMetricsModule} from '@/platform/metrics'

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

/** Keeps how long work has taken, unless it fails. */
export async function timed<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  await PerformanceMonitor.startTrace(name)
  const result = await work()
  void PerformanceMonitor.stopTrace(name).then(milliseconds => AppMetricsModule.addMetric(name, milliseconds))
  return result
}
