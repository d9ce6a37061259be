interface AnalyticsSink {
  log(name: string, properties?: object): void
}

let hasSaidSo = false

/** The device's own analytics service. This build has none: it says so once and drops what it is handed. */
export const analyticsSink: AnalyticsSink = {
  log() {
    if (!hasSaidSo) console.info('No second analytics service in this build: events are not forwarded.')
    hasSaidSo = true
  },
}
