import {makeAutoObservable, runInAction} from 'mobx'
import {asyncStorage} from '@/platform/async-storage'
import {forget, persist} from './persist'

class Notes {
  data = {title: 'new'}
  draft = 'here only'

  constructor() {
    makeAutoObservable(this)
  }
}

test('a store finds again what it kept, and nothing else', async () => {
  const first = new Notes()
  await persist(first, 'notes', ['data']).hydrateStore()
  runInAction(() => {
    first.data.title = 'kept'
    first.draft = 'gone'
  })
  expect(await asyncStorage.getItem('notes')).toBe('{"data":{"title":"kept"}}')

  const second = new Notes()
  await persist(second, 'notes', ['data']).hydrateStore()
  expect(second).toMatchObject({data: {title: 'kept'}, draft: 'here only'})
})

test('an unreadable entry leaves the defaults', async () => {
  await asyncStorage.setItem('notes', '{broken')
  const notes = new Notes()
  await persist(notes, 'notes', ['data']).hydrateStore()
  expect(notes.data.title).toBe('new')
})

test('what is forgotten is gone from the store and from the device', async () => {
  const notes = new Notes()
  await persist(notes, 'notes', ['data']).hydrateStore()
  runInAction(() => {
    notes.data.title = 'mine'
  })
  await asyncStorage.setItem('unused', '{}')
  forget(['notes', 'unused'])
  expect(notes.data.title).toBe('new')
  expect([await asyncStorage.getItem('notes'), await asyncStorage.getItem('unused')]).toEqual([null, null])
})
