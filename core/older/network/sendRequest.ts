import {transport} from '@/core/network/transport'
import {withLogin} from '@/core/network/withLogin'

export interface ClientRequest {
  url: string
  method: string
  headers: Record<string, string>
  body?: string
  signal: AbortSignal
  acceptedStatuses: readonly number[]
}

export interface Answer<T = any> {
  /** The body: parsed when it is JSON, else its text. */
  data: T
  headers: Headers
  status: number
}

/** An answer whose status the caller doesn't accept. */
export class RefusedAnswer extends Error {
  readonly code = 'ERR_REFUSED'

  constructor(readonly response: Answer) {
    super(`Request failed with status code ${response.status}`)
  }
}

export type Client = (request: ClientRequest) => Promise<Answer>

// Each call has a limit of its own, and statuses that it accepts.
const send = withLogin(transport.extend({timeout: false, throwHttpErrors: false})).extend({totalTimeout: false})

export const sendRequest: Client = async ({url, method, headers, body, signal, acceptedStatuses}) => {
  const response = await send(url, {method, headers, body, signal})
  const answer = {data: parsed(await response.text()), headers: response.headers, status: response.status}
  if (!acceptedStatuses.includes(answer.status)) throw new RefusedAnswer(answer)
  return answer
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}
