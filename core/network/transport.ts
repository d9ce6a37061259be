import ky from 'ky'
import {connectivity} from '@/platform/connectivity'
import {ConnectionError} from './errors'

// A refresh token counts once, and both layers may find the same login expired at one time: they share one answer.
const refreshes = new Map<string, Promise<Response>>()

async function send(request: Request, init?: RequestInit): Promise<Response> {
  if (!(await connectivity.fetch()).isConnected) throw new ConnectionError()
  if (!request.url.includes('/jwt/refresh-token')) return answerOf(request, init)
  const token = new URLSearchParams(await request.clone().text()).get('refresh_token') ?? ''
  const refresh = refreshes.get(token) ?? answerOf(request, init).finally(() => refreshes.delete(token))
  refreshes.set(token, refresh)
  return (await refresh).clone()
}

async function answerOf(request: Request, init?: RequestInit) {
  try {
    return await fetch(request, init)
  } catch (error) {
    if (request.signal?.aborted || (await connectivity.fetch()).isInternetReachable) throw error
    throw new ConnectionError()
  }
}

/** What both HTTP layers send through. It tells a missing connection from a service that does not answer, and never repeats a request. */
export const transport = ky.create({fetch: send as typeof fetch, retry: 0})
