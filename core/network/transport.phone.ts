import 'expo'
import {phone} from '../../scripts/phone/person'
import {transport} from './transport'

test('a connection that the phone has not told of yet is not a missing one', async () => {
  phone.network = {type: 'unknown', isConnected: false, isInternetReachable: false, details: {}}
  await expect(transport.get(`${phone.origin}/sandbox/homes`).json()).resolves.toBeDefined()
})
