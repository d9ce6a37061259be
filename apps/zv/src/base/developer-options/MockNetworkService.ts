import type {Answer} from '@/core/older/network/sendRequest'
import {NetworkService, type ServiceRequest} from '@/core/older/network/NetworkService'

/** Answers by method and path, as in "GET /v1/listings". */
type CannedAnswers = Partial<Record<string, Answer>>

/** Fill in what you want answered without the service. */
export const mockResponse: CannedAnswers = {}

/** The network service with canned answers for some requests; all others go out. */
export class MockNetworkService extends NetworkService {
  override async get<T = any>(request: ServiceRequest) {
    return (mockResponse[`GET ${request.path}`] as Answer<T>) ?? super.get<T>(request)
  }
  override async post<T = any>(request: ServiceRequest) {
    return (mockResponse[`POST ${request.path}`] as Answer<T>) ?? super.post<T>(request)
  }
}
