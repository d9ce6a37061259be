import {persist} from '@/core/older/persist'
import {asyncStorage} from '@/platform/async-storage'
import {Members} from './Members'

class Walls {
  colour = 'white'
  private readonly persisted = persist<Walls>(this, 'walls', ['colour'])
  hydrateStore() {
    return this.persisted.hydrateStore()
  }
}

test('members are made once, when somebody needs them, with what the device kept', async () => {
  await asyncStorage.setItem('walls', '{"colour":"red"}')
  const wallMembers = new Members().with({walls: () => new Walls()})
  const opened = wallMembers.newStore()
  const make = jest.fn(({walls}: {walls: Walls}) => ({walls}))
  // Its code has come with a later screen.
  const store = wallMembers.with({roof: make}).of(opened)
  expect(make).not.toHaveBeenCalled()
  expect(store.roof.walls.colour).toBe('red')
  expect(store.roof).toBe(store.roof)
  expect(store.walls).toBe(opened.walls)
})
