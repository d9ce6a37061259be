/*
 * Checks the key-value records against a second handle on the same store, so that a value cached
 * in a record would show up as a failure. The container and the handle serve the whole file, and
 * what one test stores is still there for the next.
 */
import {Container} from '@/core/container/Container'
import {KeyValueStore} from '@/platform/key-value'
import {StorageModule} from '../StorageModule'
import {listen} from '../testing/listen'
import {AuthRecord} from './AuthRecord'
import {CurrentUserIdRecord} from './CurrentUserIdRecord'
import {debugMMKV, DebugApiEnvironmentKey, DebugApiEnvironmentRecord} from './DebugApiEnvironmentRecord'
import {LocaleRecord} from './LocaleRecord'

const container = new Container()
container.load(StorageModule)

// The older layer opens the store for itself.
const otherHandle = new KeyValueStore()

test.each([
  [undefined, 'en'],
  ['th-TH', 'th'],
  ['en-TH', 'en'],
  ['th', 'en'],
])('the stored locale %s is read as the language %s', (stored, language) => {
  // The first case stores nothing and so has to run before the others, whose values stay behind.
  const record = container.get(LocaleRecord)
  if (stored) otherHandle.set('LANGUAGE_TYPE', stored)
  expect(record.get()).toBe(language)
})

test('the login is followed, whoever writes it', () => {
  const login = container.get(AuthRecord)
  const isSignedIn = listen(login.observeExist())
  const tokens = {accessToken: 'a', refreshToken: 'r'}
  otherHandle.set('AUTH', JSON.stringify(tokens))
  expect(login.get()).toEqual(tokens)
  login.set({accessToken: 'b', refreshToken: 's'})
  expect(JSON.parse(otherHandle.getString('AUTH')!)).toEqual({accessToken: 'b', refreshToken: 's'})
  // Another key's write is filtered out. The list holds false from the start, true for each of the
  // two writes and false for the first delete; the second finds no key and reports nothing.
  otherHandle.set('CURRENT_USER_ID', 'u')
  otherHandle.delete('AUTH')
  otherHandle.delete('AUTH')
  expect(isSignedIn).toEqual([false, true, true, false])
  // Broken JSON reads as no tokens, although the key exists.
  otherHandle.set('AUTH', '{')
  expect(login.get()).toEqual({accessToken: '', refreshToken: ''})
})

test('an empty user id removes the stored one', () => {
  const user = container.get(CurrentUserIdRecord)
  user.delete()
  const ids = listen(user.observe())
  user.set('u')
  user.set('')
  expect(ids).toEqual([undefined, 'u', undefined])
  expect(user.exist()).toBe(false)
})

test('the API environment lies in a store of its own', () => {
  debugMMKV.set(DebugApiEnvironmentKey, 'Staging')
  expect(container.get(DebugApiEnvironmentRecord).get()).toBe('Staging')
  expect(otherHandle.contains(DebugApiEnvironmentKey)).toBe(false)
})
