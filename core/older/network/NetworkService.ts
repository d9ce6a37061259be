import {ConnectionError, HTTPError, NetworkError, SignedOutError} from '@/core/network/errors'
import {PATIENCE_MS} from '@/core/network/transport'
import {patient} from '@/platform/pace'
import {encodeQuery} from './encodeQuery'
import {abortedError, type ErrorRecord, noNetworkError, timeoutError} from './errorRecords'
import {type CloudFlareHandler, handleCloudFlare} from './handleCloudFlare'
import {type Answer, type Client, type ClientRequest, RefusedAnswer, sendRequest} from './sendRequest'
import {getUserAgent} from './userAgent'

export interface RequestOptions {
  authToken?: string | null
  /** Sends no bearer token. */
  ignoreAuth?: boolean
  headers?: Record<string, string>
  /** Milliseconds; 16000 when absent or zero. */
  timeout?: number
  /** Query of a request whose `data` travels in the body. */
  param?: object
  /** Options of the query-string encoder. */
  qs?: {encode?: boolean}
  abortController?: AbortController
  /** Accepted beside 200, 201 and 304. */
  validateStatuses?: readonly number[]
}

export interface CommonOptions extends RequestOptions {
  onCloudFlareError?: CloudFlareHandler
}

export interface ServiceRequest {
  path: string
  baseApi: string
  /** The query of a GET or DELETE, else the body. */
  data?: object
  options?: RequestOptions
  /** Belongs to the options. Spread in here it would be lost without a word. */
  authToken?: never
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

const ACCEPTED_STATUSES = [200, 201, 304]

/** The older layer's way to every service. A failed call rejects with an `ErrorRecord`, never with an exception of another form. */
export class NetworkService {
  private readonly client: Client

  constructor(private readonly commonOptions: CommonOptions = {}) {
    this.client = handleCloudFlare({client: sendRequest, onCloudFlareError: commonOptions.onCloudFlareError})
  }

  get<T = any>(request: ServiceRequest) {
    return this.request<T>('GET', request)
  }
  post<T = any>(request: ServiceRequest) {
    return this.request<T>('POST', request)
  }
  put<T = any>(request: ServiceRequest) {
    return this.request<T>('PUT', request)
  }
  patch<T = any>(request: ServiceRequest) {
    return this.request<T>('PATCH', request)
  }
  delete<T = any>(request: ServiceRequest) {
    return this.request<T>('DELETE', request)
  }

  private request<T>(method: Method, {path, baseApi, data, options}: ServiceRequest): Promise<Answer<T>> {
    return this.call(baseApi + path, {method, data, ...this.commonOptions, ...options})
  }

  async call<T = any>(url: string, options: RequestOptions & {method: Method; data?: object}): Promise<Answer<T>> {
    const {abortController = new AbortController(), timeout: milliseconds = 0} = options
    const timeout = milliseconds ? patient(milliseconds) : PATIENCE_MS
    let timedOut = false
    const timer = setTimeout(() => {
      timedOut = true
      abortController.abort()
    }, timeout)
    try {
      return await this.client(requestOf(url, options, abortController.signal))
    } catch (error) {
      if (timedOut) throw timeoutError(timeout)
      if (abortController.signal.aborted) throw abortedError
      throw errorRecordOf(error)
    } finally {
      clearTimeout(timer)
    }
  }
}

function requestOf(url: string, options: RequestOptions & {method: Method; data?: object}, signal: AbortSignal): ClientRequest {
  const {method, data, param, qs, authToken, ignoreAuth, validateStatuses = []} = options
  const headers: Record<string, string> = {
    ...getUserAgent(),
    ...(authToken && !ignoreAuth && {Authorization: `Bearer ${authToken}`}),
    ...options.headers,
  }
  const request = {method, headers, signal, acceptedStatuses: [...ACCEPTED_STATUSES, ...validateStatuses]}
  if (data && (method === 'GET' || method === 'DELETE')) return {...request, url: withQuery(url, data, qs)}

  const address = param ? withQuery(url, param, qs) : url
  if (headers['Content-Type']?.includes('application/x-www-form-urlencoded')) {
    return {...request, url: address, body: encoded(data ?? {}, qs)}
  }
  if (!data) return {...request, url: address}
  return {...request, url: address, headers: {'Content-Type': 'application/json', ...headers}, body: JSON.stringify(data)}
}

function withQuery(url: string, query: object, options?: RequestOptions['qs']) {
  const text = encoded(query, options)
  return text ? `${url}${url.includes('?') ? '&' : '?'}${text}` : url
}

/** Callers may turn percent-encoding off; what would end or change a value is escaped all the same. */
function encoded(data: object, options?: RequestOptions['qs']) {
  return options?.encode === false ? encodeQuery(data, text => text.replace(/[&#+%\s]/g, encodeURIComponent)) : encodeQuery(data)
}

/** An exception of either HTTP layer, as the older one hands it on. */
export function errorRecordOf(error: any): ErrorRecord {
  if (error instanceof ConnectionError && !error.mayHaveArrived) return noNetworkError
  if (error instanceof ConnectionError || error instanceof NetworkError) return {...noNetworkError, mayHaveArrived: true}
  if (error instanceof SignedOutError) return abortedError
  const {message, code} = error
  if (error instanceof HTTPError) return {message, status: error.response.status}
  if (!(error instanceof RefusedAnswer)) return {message, code}
  return {message: error.response.data || message, code, status: error.response.status}
}
