export {HTTPError, NetworkError, TimeoutError} from 'ky'

/** The device has no usable connection. */
export class ConnectionError extends Error {
  override readonly name = 'ConnectionError'

  constructor() {
    super('No internet connection')
  }
}

/** True when bot protection answered with its own page in place of the service. */
export function blockedByCloudflare({response: {status, headers}}: {response: Pick<Response, 'status' | 'headers'>}): boolean {
  return status === 403 && headers.has('cf-ray') && (headers.get('content-type') ?? '').includes('text/html')
}
