import {runInNewContext} from 'node:vm'
import {cookieScript} from './cookieScript'

const home = 'https://www.kelmora.example/profile'

test.each<[string, string, string, string[], boolean?]>([
  ['our site', 'https://www.kelmora.example', '', ['auth_at=A=1', 'auth_rt=R']],
  ['our site, which has renewed one of them', 'https://www.kelmora.example', 'seen=1; auth_at=B', ['auth_rt=R']],
  ['our site, after another login', 'https://www.kelmora.example', 'auth_at=B; auth_rt=B', ['auth_at=A=1', 'auth_rt=R'], true],
  ['another site', 'https://www.kelmora.example.evil.example', '', []],
])('%s gets the cookies that it lacks', (_, origin, cookie, expected, newer = false) => {
  const put: string[] = []
  const document = {
    get cookie() {
      return cookie
    },
    set cookie(text: string) {
      put.push(text)
    },
  }
  runInNewContext(cookieScript(home, {auth_at: 'A=1', auth_rt: 'R'}, newer), {location: {origin}, document})
  expect(put.map(text => text.split(';')[0])).toEqual(expected)
  for (const text of put) expect(text).toMatch(/SameSite=Strict; Secure$/)
})
