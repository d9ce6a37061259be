import {cookiesIn, headerOf} from './cookies'

test.each([
  [
    'auth_at=A; Path=/; Expires=Wed, 21 Oct 2026 07:28:00 GMT, auth_idt=I; Secure, auth_rt=R=1',
    {auth_at: 'A', auth_idt: 'I', auth_rt: 'R=1'},
  ],
  ['auth_at=; Path=/,auth_rt=R', {auth_rt: 'R'}],
  [null, {}],
])('the cookies in %p', (header, cookies) => expect(cookiesIn(header)).toEqual(cookies))

test.each([
  ['somebody signed in', {auth_at: 'A', auth_rt: 'R=1'}, {Cookie: 'auth_at=A;auth_rt=R=1'}],
  ['a guest', {}, {}],
])('what %s sends', (_, cookies, headers) => expect(headerOf(cookies)).toEqual(headers))
