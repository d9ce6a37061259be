import ky from 'ky'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {connectivity} from '@/platform/connectivity'
import {keyValueStore} from '@/platform/key-value'
import {patient} from '@/platform/pace'
import {ConnectionError, isWebPage, NetworkError, SignedOutError} from './errors'

/** Milliseconds that people wait for an answer, whichever layer asks: searches work on a slow line, and so do the homes that they find. */
export const PATIENCE_MS = patient(16_000)
/** The same for what they send: what nobody waits for any more arrives all the same, and once more when they try again. */
export const SENDING_MS = 60_000

const user = new CurrentUserIdRecord(keyValueStore)

/** Not every service takes it as a bearer token. */
const carriesLogin = ({headers}: Request) => headers.has('authorization') || headers.has('accesstoken')

async function send(request: Request, init?: RequestInit): Promise<Response> {
  const asker = carriesLogin(request) ? user.get() : undefined
  // Who doesn't know yet lets it be tried.
  const {isConnected, isInternetReachable} = await connectivity.fetch()
  if (isConnected === false) throw new ConnectionError()
  const {response, text} = await answerOf(request, init, {isPersonal: asker !== undefined, wasReachable: isInternetReachable !== false})
  // Whatever is made of the answer, shown or stored, would be the next user's.
  if (asker !== undefined && asker !== user.get()) throw new SignedOutError()
  if (response.ok && isWebPage(text)) throw new ConnectionError()
  return response
}

interface Sending {
  isPersonal: boolean
  wasReachable: boolean
}

async function answerOf(request: Request, init: RequestInit | undefined, {isPersonal, wasReachable}: Sending) {
  /** Each system has words of its own for a line that broke: whoever asked hears the same of all. */
  async function tellBrokenLine(error: unknown): Promise<never> {
    if (request.signal?.aborted) throw error
    throw (await connectivity.fetch()).isInternetReachable
      ? new NetworkError(request, {cause: error as Error})
      : new ConnectionError(wasReachable)
  }
  try {
    const response = await fetch(request, init)
    const isJson = response.headers.get('content-type')?.includes('json')
    // The user may sign out while a long answer comes in, so a personal one is read to its end.
    const text = isPersonal || !isJson ? await response.clone().text() : ''
    // Any other may still break off while it is read.
    const read = response.text.bind(response)
    response.text = () => read().catch(tellBrokenLine)
    return {response, text}
  } catch (error) {
    return tellBrokenLine(error)
  }
}

/**
 * What both HTTP layers send through. It tells a missing connection from a service that does not answer, lets no web page pass as an answer
 * and nothing reach a user who hasn't asked for it, and never repeats a request.
 */
export const transport = ky.create({fetch: send as typeof fetch, retry: 0, timeout: PATIENCE_MS})
