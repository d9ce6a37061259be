import {NetworkService, type ServiceRequest} from '@/core/older/network/NetworkService'
import type {Answer} from '@/core/older/network/sendRequest'

/** Canned answers are fetched with the first request: nobody else has to carry them. */
const cannedFor = async <T>(key: string) => (await import('./mockResponse')).mockResponse[key] as Answer<T> | undefined

/** The network service with canned answers for some requests; all others go out. */
export class MockNetworkService extends NetworkService {
  override async get<T = any>(request: ServiceRequest) {
    return (await cannedFor<T>(`GET ${request.path}`)) ?? super.get<T>(request)
  }
  override async post<T = any>(request: ServiceRequest) {
    return (await cannedFor<T>(`POST ${request.path}`)) ?? super.post<T>(request)
  }
}
