import {serviceOrigin} from '@/platform/service-origin'

/** Every service, or those named. */
export type Services = true | string[]

export interface Switches {
  slow?: number
  slowServices?: Services
  slowAfter?: boolean
  failing?: Services
  offline?: Services
  blocked?: Services
  html?: Services
  empty?: Services
  expiredToken?: boolean
  refusedRefresh?: boolean
  unreadable?: boolean
  unauthorized?: boolean
  expiredCodes?: boolean
  daysLater?: number
}

/** Asks the sandbox something, or tells it to do something. Where the app talks to real services there is none. */
export async function steerSandbox<Answer>(path: string, body?: object): Promise<Answer> {
  const headers = {'content-type': 'application/json'}
  const answer = await fetch(`${serviceOrigin}/sandbox/${path}`, body && {method: 'POST', headers, body: JSON.stringify(body)})
  if (!answer.ok) throw new Error(await answer.text())
  return answer.json()
}
