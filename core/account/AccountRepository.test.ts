import {firstValueFrom, map, of, timer} from 'rxjs'
import type {UserAnswer, UsersApi} from '@/core/api/mobile-bff/UsersApi'
import {UserDao} from '@/core/storage/in-memory/daos/UserDao'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {listen} from '@/core/storage/testing/listen'
import {keyValueStore} from '@/platform/key-value'
import {AccountRepository} from './AccountRepository'

test('a user is waited for once; later changes reach whoever follows them, and a failure then takes nobody away', async () => {
  const answers: ((answer: Promise<UserAnswer>) => void)[] = []
  const api = {me: () => new Promise(resolve => answers.push(resolve))} as unknown as UsersApi
  const id = new CurrentUserIdRecord(keyValueStore)
  const account = new AccountRepository(new UserDao(new NonPersistentDatabase('app')), api, id)
  const user = {umstId: 'u1', status: 'Active', roles: ['USER'], firstName: 'Mei'} as Partial<UserAnswer> as UserAnswer
  id.set('u1')

  const first = firstValueFrom(account.observeCurrentUser())
  answers[0](Promise.resolve(user))
  expect(await first).toMatchObject({firstname: 'Mei'})

  expect(await firstValueFrom(account.observeCurrentUser())).toMatchObject({firstname: 'Mei'})
  const names = listen(account.observeCurrentUser())
  answers[1](Promise.resolve({...user, firstName: 'Mei Ling'}))
  answers[2](Promise.reject(new Error('503')))
  await new Promise(resolve => setTimeout(resolve))
  expect(names.at(-1)).toMatchObject({firstname: 'Mei Ling'})
})

test('a service that fails before the database has answered takes nobody away either', async () => {
  const user = {firstname: 'Mei'}
  const api = {me: () => Promise.reject(new Error('503'))} as unknown as UsersApi
  const dao = {observeUserCount: () => timer(10).pipe(map(() => 1)), observeUser: () => of(user)} as unknown as UserDao
  const id = new CurrentUserIdRecord(keyValueStore)
  id.set('u1')
  expect(await firstValueFrom(new AccountRepository(dao, api, id).observeCurrentUser())).toBe(user)
})
