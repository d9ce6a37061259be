import type {ResponsePromise} from 'ky'
import type {ServiceIdentifier} from '@/core/container/injectable'

/** Members without a value are not sent. */
export type Query = Record<string, string | number | boolean | null | undefined>

export interface HttpClientOptions {
  searchParams?: Query
  json?: unknown
  body?: string
  headers?: Record<string, string>
  /** Milliseconds, where people wait for less than usual. */
  timeout?: number
}

type Operation = (path: string, options?: HttpClientOptions) => ResponsePromise

export interface ServiceDefaults {
  headers?: Record<string, string>
  /** A service that hears nothing of the user. */
  context?: {isAnonymous: boolean}
}

/** The way of the modular layer to every service: it knows the market, the language and the login. */
export interface HttpClient {
  readonly get: Operation
  readonly post: Operation
  readonly put: Operation
  readonly patch: Operation
  readonly delete: Operation
  /** The same client, with a service's address before every path. */
  extend(defaults: ServiceDefaults & {prefix: string}): HttpClient
}

/** Container token of the one shared client. */
export const HttpClient: ServiceIdentifier<HttpClient> = Symbol('HttpClient')
