import {articleAddress} from './openArticle'

test.each([
  ['https://a.example/b', 'android', 'https://a.example/b?platform=android'],
  ['https://a.example/b?c=1', 'web', 'https://a.example/b?c=1&platform=ios'],
  ['https://a.example/b#part', 'ios', 'https://a.example/b?platform=ios#part'],
])('%s on %s', (url, platform, address) => expect(articleAddress(url, platform)).toBe(address))
