import {act, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {inAppBrowser} from '@/platform/in-app-browser'
import {linking} from '@/platform/linking'
import {Modal} from '@/platform/modal'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {Links} from './Links'

test('a link closes what lies over the page, but for what belongs to that', async () => {
  let follow!: (link: string) => void
  jest.spyOn(linking, 'getInitialURL').mockResolvedValue(null)
  jest.spyOn(linking, 'subscribe').mockImplementation(listener => {
    follow = listener
    return () => {}
  })
  offerRoutes(['PropertyDetails'])
  function Home() {
    const [open, setOpen] = useState(['question', 'introduction'])
    const close = (name: string) => setOpen(open.filter(other => other !== name))
    return (
      <>
        <Links />
        {open.map(name => (
          <Modal key={name} isOfPage={name === 'introduction'} onRequestClose={() => close(name)}>
            <p>{name}</p>
          </Modal>
        ))}
      </>
    )
  }
  renderInApp({Home, PropertyDetails: () => null})
  act(() => follow('vedidazev://app/property/1'))
  expect(screen.queryByText('question')).toBeNull()
  expect(screen.getByText('introduction')).toBeTruthy()
})

test('a link opens above the page that another one led to, and what the app doesn’t have in a browser if it is a page of the site', async () => {
  const browser = jest.spyOn(inAppBrowser, 'open').mockResolvedValue()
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
  const page = `${buildConfig.WEB_URL}/property/mont-kiara/sale-3`
  for (const link of [page, 'vedidazev://app/anything', 'https://elsewhere.example/property/4']) act(() => follow(link))
  expect(browser.mock.calls).toEqual([[page]])
  expect(opened()).toMatchObject([{params: {id: '1'}}, {params: {id: '2'}}])
  goBack()
  expect(opened()).toMatchObject([{params: {id: '1'}}])
})
