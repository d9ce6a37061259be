import {apiEnvironment} from '@/core/config/apiEnvironment'
import {HTTPError} from '@/core/network/errors'
import {serviceAddress} from '@/core/network/serviceAddress'
import {transport} from '@/core/network/transport'
import {getUserAgent} from '@/core/network/userAgent'
import {withLogin} from '@/core/network/withLogin'
import type {signInSetup} from './signInSetup'

const client = withLogin(transport)

/** The way to the sandbox's sign-in service. Whoever has another one replaces this function, and nothing else. */
export async function askSignInService<Answer>(
  {clientId, clientSecret}: ReturnType<typeof signInSetup>,
  method: string,
  json: object,
  headers?: Record<string, string>,
): Promise<Answer> {
  try {
    const address = `${serviceAddress('auth', apiEnvironment())}/authenticator/${method}`
    const app = {...getUserAgent('kvt'), 'X-CLIENTID': clientId, 'X-CLIENTSECRET': clientSecret}
    return await client.post(address, {json, headers: {...app, ...headers}}).json<Answer>()
  } catch (error) {
    if (!(error instanceof HTTPError)) throw error
    const {status} = error.response
    // Whoever guards the service says it without a code.
    const refusal = status === 429 ? '{"code": "ERR_TOO_MANY_TRIES"}' : (error.data as {error?: string} | undefined)?.error
    // By its status a refusal is told from an answer that got lost.
    throw refusal ? Object.assign(new Error(refusal), {status}) : error
  }
}
