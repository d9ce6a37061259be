export interface Metric {
  name: string
  milliseconds: number
}

const recorded: Metric[] = []

/** How long parts of the start took. They stay on the device, where the developer tools list them. */
export const AppMetricsModule = {
  recorded: recorded as readonly Metric[],
  /** When the app began, on the clock of `performance.now()`: browsers count from the start of the page. */
  began: 0,

  async addMetric(name: string, milliseconds: number) {
    recorded.push({name, milliseconds})
  },
}
