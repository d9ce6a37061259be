const networks: Partial<Record<string, string>> = {facebook: 'Facebook', google: 'Google', apple: 'Apple'}

/** What a finished login tells, by how people signed in. */
export function LoginTrackingEventData(method: string): {eventAction: string; passwordType?: string} {
  if (networks[method]) return {eventAction: `${networks[method]} Login Successful`}
  return method === 'otp' || method === 'password' ? {eventAction: 'Login Successful', passwordType: method} : {eventAction: ''}
}
