import {asyncStorage} from '@/platform/async-storage'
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

test('who has no id there yet gets nothing that is meant for the one before', async () => {
  await syncEngagement(dana)
  told()
  await syncEngagement({...mei, comId: ''})
  expect(told()).toEqual(['removeFromAttribute logged_in_devices'])
})

test.each([
  ['as an earlier version kept it', 'c1'],
  ['as it is kept', JSON.stringify({userId: 'c1', deviceLoggedIn: true, preferredLanguage: 'en'})],
])('who comes back to their phone is the same user there, %s', async (_, kept) => {
  await asyncStorage.setItem('@storage:user:braze', kept)
  await syncEngagement()
  expect(told()).toEqual(['removeFromAttribute logged_in_devices'])
  await syncEngagement(dana)
  expect(told()).toEqual(['addToAttribute logged_in_devices', 'setAttribute preferred_app_language', `setEmail ${dana.email}`])
})
