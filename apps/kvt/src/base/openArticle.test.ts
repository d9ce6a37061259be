import {inAppBrowser} from '@/platform/in-app-browser'
import {articleAddress, openArticle} from './openArticle'

test('only web pages are opened', () => {
  const open = jest.spyOn(inAppBrowser, 'open').mockResolvedValue()
  openArticle('javascript:alert(1)')
  expect(open).not.toHaveBeenCalled()
  openArticle('https://a.example/b')
  expect(open).toHaveBeenCalledTimes(1)
})

test.each([
  ['https://a.example/b', 'android', 'https://a.example/b?platform=android'],
  ['https://a.example/b?c=1', 'web', 'https://a.example/b?c=1&platform=ios'],
  ['https://a.example/b#part', 'ios', 'https://a.example/b?platform=ios#part'],
])('%s on %s', (url, platform, address) => expect(articleAddress(url, platform)).toBe(address))
