import {HTTPError} from '@/core/network/errors'
import {transport} from '@/core/network/transport'
import {login} from '../login'

/** For tests: the service ends the login, which nobody has asked for. */
export async function refuseLogin() {
  const refusal = Object.assign(Object.create(HTTPError.prototype), {response: {status: 400, headers: new Map()}})
  const asking = jest.spyOn(transport, 'post').mockReturnValue({json: () => Promise.reject(refusal)} as never)
  await login.renewed(login.tokens()!.accessToken)
  asking.mockRestore()
}
