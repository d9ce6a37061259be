import 'expo'
import {phone} from '../../scripts/phone/person'
import {connectivity, type ConnectionState} from './index'

const ask = async (times: number) => {
  for (let time = 0; time < times; time++) await connectivity.fetch()
  return connectivity.fetch()
}

test('questions start nothing: nobody is told and the internet is not tried', async () => {
  phone.connect(false)
  const hear = jest.fn<void, [ConnectionState]>()
  const stop = connectivity.subscribe(hear)
  await ask(1)
  expect(hear).not.toHaveBeenCalled()

  await new Promise<void>(done => {
    connectivity.subscribe(({isInternetReachable}) => isInternetReachable && done())
    phone.connect(true)
  })
  const before = [hear.mock.calls.length, phone.requests.length]
  expect(await ask(5)).toMatchObject({isConnected: true, type: 'wifi'})
  expect([hear.mock.calls.length, phone.requests.length]).toEqual(before)

  phone.connect(false)
  expect(hear).toHaveBeenLastCalledWith(expect.objectContaining({isConnected: false}))
  const {length} = hear.mock.calls
  expect(await ask(5)).toMatchObject({isConnected: false, type: 'none'})
  expect(hear).toHaveBeenCalledTimes(length)

  stop()
  phone.connect(true)
  expect(hear).toHaveBeenCalledTimes(length)
})
