import {connectivity} from '@/platform/connectivity'
import {engagement} from '@/platform/engagement'
import {syncEngagement} from './syncEngagement'

const dana = {comId: 'c1', email: 'dana@zorvani.example'}
const mei = {comId: 'c2', email: 'mei@zorvani.example'}
const told = () => engagement.calls.splice(0).map(({operation, values}) => `${operation} ${values[0]}`)

test('a phone belongs to one user at a time, also when the last one left without a connection', async () => {
  await syncEngagement(dana)
  expect(told()).toContain('changeUser c1')
  await syncEngagement(dana)
  expect(told()).toEqual([])
  await syncEngagement({...dana, email: 'dana@home.example'})
  expect(told()).toEqual(['setEmail dana@home.example'])

  const network = jest.spyOn(connectivity, 'fetch').mockResolvedValue({isInternetReachable: false} as never)
  await syncEngagement()
  expect(told()).toEqual([])
  network.mockRestore()
  await syncEngagement(mei)
  expect(told().slice(0, 2)).toEqual(['removeFromAttribute logged_in_devices', 'changeUser c2'])
})
