/*
 * Checks the life of a store member: reading it without a maker throws, providing a maker runs
 * nothing, and the first read makes it and later reads return the same object.
 */
import {asyncStorage} from '@/platform/async-storage'
import {persist} from '@/core/older/persist'
import {AppStore, provide} from './AppStore'

class Walls {
  colour = 'white'
  private readonly persisted = persist<Walls>(this, 'walls', ['colour'])
  hydrateStore() {
    return this.persisted.hydrateStore()
  }
}

declare module './AppStore' {
  interface StoreMembers {
    walls: Walls
    roofViewModel: {walls: Walls}
  }
}

test('members are made once, when somebody needs them, with what the device kept', async () => {
  await asyncStorage.setItem('walls', '{"colour":"red"}')
  const store = new AppStore()
  expect(() => store.roofViewModel).toThrow('roofViewModel')
  const make = jest.fn(({walls}: AppStore) => ({walls}))
  provide('roofViewModel', make)
  provide('walls', () => new Walls())
  expect(make).not.toHaveBeenCalled()
  // The initial colour is 'white', so 'red' can only come from the stored entry.
  expect(store.roofViewModel.walls.colour).toBe('red')
  expect(store.roofViewModel).toBe(store.roofViewModel)
})
