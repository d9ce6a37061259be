import {type Client, type ClientRequest, RefusedAnswer} from './sendRequest'

/**
 * Sends the refused request again with the new access token. Without a token, because there is none to be had, the request ends with the
 * error it first met; so every request handed out must be resumed.
 */
export type Resume = (newToken?: string) => void

/** Gets one new token for all the requests that wait. The second argument is the token that the refused request carried. */
export type UnauthorizedRequestHandler = (resume: Resume, oldToken?: string) => void

export const REFRESH_TOKEN_STATUS_CODES: readonly number[] = [401]

interface RefreshOptions {
  client: Client
  maxErrorAmount: number
  refreshStatusCodes?: readonly number[]
  onUnauthorizedRequest?: UnauthorizedRequestHandler
}

/** A client whose requests wait for a new access token when theirs is refused. */
export function refreshAuth(options: RefreshOptions): Client {
  const {client, maxErrorAmount, refreshStatusCodes = REFRESH_TOKEN_STATUS_CODES, onUnauthorizedRequest} = options

  const expired = ({url, errorCount = 0}: ClientRequest, error: unknown) =>
    error instanceof RefusedAnswer &&
    refreshStatusCodes.includes(error.response.status) &&
    errorCount < maxErrorAmount &&
    !url.includes('/jwt/refresh-token')

  const send: Client = async request => {
    try {
      return await client(request)
    } catch (error) {
      if (!onUnauthorizedRequest || !expired(request, error)) throw error
      const token = await newToken(request, onUnauthorizedRequest)
      if (!token) throw error
      return send({...request, headers: {...request.headers, Authorization: `Bearer ${token}`}, errorCount: 1})
    }
  }
  return send
}

function newToken({headers, signal}: ClientRequest, onUnauthorizedRequest: UnauthorizedRequestHandler) {
  return new Promise<string | undefined>((resolve, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason), {once: true})
    onUnauthorizedRequest(resolve, headers.Authorization?.replace('Bearer ', ''))
  })
}
