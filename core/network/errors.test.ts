import {blockedByCloudflare} from './errors'

test.each([
  [403, {'CF-Ray': '1', 'Content-Type': 'text/html; charset=utf-8'}, true],
  [403, {'cf-ray': '1', 'content-type': 'application/json'}, false],
  [403, {'cf-ray': '1'}, false],
  [403, {'content-type': 'text/html'}, false],
  [503, {'cf-ray': '1', 'content-type': 'text/html'}, false],
])('%d with %j is a block of bot protection: %s', (status, headers, blocked) => {
  expect(blockedByCloudflare({response: {status, headers: new Headers(headers as Record<string, string>)}})).toBe(blocked)
})
