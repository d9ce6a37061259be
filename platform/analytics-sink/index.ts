interface AnalyticsSink {
  /** The last ones, the newest last. */
  readonly told: readonly {name: string; facts?: object}[]
  /** By which the service knows whoever uses the app, so that others can join to it what they hear. Empty where there is no service. */
  readonly userAppID: string
  log(name: string, properties?: object): void
  /** Facts of whoever uses the app. They go with all that is logged from now on. */
  setUserProperty(properties: object): void
}

const MOST = 200
const told: {name: string; facts?: object}[] = []

function keep(name: string, facts?: object) {
  told.push({name, facts})
  if (told.length > MOST) told.shift()
}

/** This build has no analytics service on the device: what it would be told stays here, where the developer tools list it. */
export const analyticsSink: AnalyticsSink = {told, userAppID: '', log: keep, setUserProperty: properties => keep('user', properties)}
