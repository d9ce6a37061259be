import {ConnectionError} from './errors'

/** To catch the failure of an import: code that does not arrive is a matter of the connection. */
export function blameConnection(error: Error): never {
  throw error.name === 'AsyncRequireError' ? new ConnectionError() : error
}
