import {blockedByCloudflare} from '@/core/network/errors'
import {type Client, RefusedAnswer} from './sendRequest'

export type CloudFlareHandler = (block: {rayId: string}) => void

/** A client that tells the handler when bot protection blocks a request. The request fails all the same. */
export function handleCloudFlare({client, onCloudFlareError}: {client: Client; onCloudFlareError?: CloudFlareHandler}): Client {
  return async request => {
    try {
      return await client(request)
    } catch (error) {
      if (error instanceof RefusedAnswer && blockedByCloudflare(error)) onCloudFlareError?.({rayId: error.response.headers.get('cf-ray')!})
      throw error
    }
  }
}
