import {render, screen} from '@testing-library/react'
import {atom, createStore, Provider, useAtomValue} from 'jotai'
import {Container} from './Container'
import {hydrate, HydrateAtoms} from './HydrateAtoms'
import {getRootContainerAtom, setUpContainer} from './rootContainer'

const agentId = atom('')

test('each screen keeps the parameters it was opened with, and finds the container', () => {
  const container = new Container()
  const store = createStore()
  setUpContainer(store, container)
  const Profile = () => {
    const id = useAtomValue(agentId)
    return useAtomValue(getRootContainerAtom) === container ? <p>{id}</p> : null
  }
  const screens = (ids: string[]) => (
    <Provider store={store}>
      {ids.map((id, index) => (
        <HydrateAtoms key={index} atomValues={[hydrate(agentId, id)]}>
          <Profile />
        </HydrateAtoms>
      ))}
    </Provider>
  )
  const {rerender} = render(screens(['a', 'b']))
  rerender(screens(['c', 'b']))
  expect(screen.getAllByText(/./).map(({textContent}) => textContent)).toEqual(['a', 'b'])
})
