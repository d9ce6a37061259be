import 'expo'
import {createElement} from 'react'
import {AppRegistry} from 'react-native'
import {leave, phone} from '../../scripts/phone/person'
import {FollowedAd} from './index'

afterEach(leave)

const webView = () => phone.fabric.views().find(({props}) => 'messagingEnabled' in props)!

test('an advertisement is followed through the web, and its links are left to the app', async () => {
  const links: string[] = []
  const ad = () =>
    createElement(FollowedAd, {address: 'https://ads.example/click', onLink: link => void links.push(link), onLoadingChange: () => {}})
  AppRegistry.registerComponent('ad', () => ad)
  AppRegistry.runApplication('ad', {rootTag: 1 as never, initialProps: {}})
  while (!webView()) await new Promise(done => setTimeout(done, 10))
  for (const url of ['https://ads.example/count', 'vedidazev://app/new-property/7', 'about:blank', 'tel:999'])
    await phone.fabric.follow(webView().family, url)
  expect(links).toEqual(['vedidazev://app/new-property/7', 'tel:999'])
})
