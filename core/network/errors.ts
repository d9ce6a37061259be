export {HTTPError, NetworkError, TimeoutError} from 'ky'

/** The device has no usable connection. */
export class ConnectionError extends Error {
  override readonly name = 'ConnectionError'

  /** The line may have broken after a request was through. */
  constructor(readonly mayHaveArrived = false) {
    super('No internet connection')
  }
}

/** The user who asked has signed out before the answer was there. */
export class SignedOutError extends Error {
  override readonly name = 'SignedOutError'

  constructor() {
    super('The user has signed out')
  }
}

/** True when bot protection answered with its own page in place of the service. */
export function blockedByCloudflare({response: {status, headers}}: {response: Pick<Response, 'status' | 'headers'>}): boolean {
  return status === 403 && headers.has('cf-ray') && (headers.get('content-type') ?? '').includes('text/html')
}

/** Services answer with data. A page comes from something on the way to them, such as the sign-in of a hotel's Wi-Fi. */
export const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body)
