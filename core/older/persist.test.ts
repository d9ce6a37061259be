import {makeAutoObservable, observable, runInAction} from 'mobx'
import {asyncStorage} from '@/platform/async-storage'
import {persist} from './persist'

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

test.each([
  ['an unreadable entry leaves the defaults', '{broken', {title: 'new'}],
  [
    'what an earlier version kept gets the settings that came since',
    '{"data":{"size":{"wide":2}}}',
    {title: 'new', size: {wide: 2, high: 1}},
  ],
  ['a member that is no record any more does not replace one', '{"data":{"size":null}}', {size: {wide: 1, high: 1}}],
  ['members without a default stay, and lists are kept whole', '{"data":{"marks":["b"],"own":1}}', {marks: ['b'], own: 1}],
])('%s', async (_, kept, expected) => {
  await asyncStorage.setItem('notes', kept)
  const notes = observable({data: {title: 'new', size: {wide: 1, high: 1}, marks: ['a', 'c']}})
  await persist(notes, 'notes', ['data']).hydrateStore()
  expect(notes.data).toMatchObject(expected)
})

test('what changed its place takes each step once', async () => {
  const steps = [({name}: any) => ({data: {title: name}}), ({data}: any) => ({data: {title: `${data.title}!`}})]
  await asyncStorage.setItem('notes', '{"name":"old"}')
  const start = async () => {
    const notes = new Notes()
    await persist(notes, 'notes', ['data'], steps).hydrateStore()
    return notes
  }
  const first = await start()
  expect(first.data.title).toBe('old!')
  runInAction(() => (first.data.title = 'mine'))
  expect((await start()).data.title).toBe('mine')
})

test('a store follows the end of its entry, and leaves none behind', async () => {
  const notes = new Notes()
  await persist(notes, 'notes', ['data']).hydrateStore()
  runInAction(() => (notes.data.title = 'mine'))
  await runInAction(() => asyncStorage.removeItem('notes'))
  expect([notes.data.title, await asyncStorage.getItem('notes')]).toEqual(['new', null])
})
