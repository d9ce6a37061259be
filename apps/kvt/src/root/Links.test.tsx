import {act, waitFor} from '@testing-library/react'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {linking} from '@/platform/linking'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {Links} from './Links'

test('a link opens above the page that another one led to, and what the app doesn’t have opens nothing', async () => {
  let follow!: (link: string) => void
  jest.spyOn(linking, 'getInitialURL').mockResolvedValue('vedidazev://app/property/1')
  jest.spyOn(linking, 'subscribe').mockImplementation(listener => {
    follow = listener
    return () => {}
  })
  offerRoutes(['PropertyDetails'])
  const {opened, goBack} = renderInApp({Home: Links, PropertyDetails: () => null})
  await waitFor(() => expect(opened()).toMatchObject([{params: {id: '1'}}]))
  act(() => follow('vedidazev://app/property/2'))
  act(() => follow('vedidazev://app/great-property-deals'))
  expect(opened()).toMatchObject([{params: {id: '1'}}, {params: {id: '2'}}])
  goBack()
  expect(opened()).toMatchObject([{params: {id: '1'}}])
})
