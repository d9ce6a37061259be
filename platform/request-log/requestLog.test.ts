import {requestLog} from '.'

test('what is written lets nobody in, and the asker still reads the answer', async () => {
  globalThis.fetch = async () => Response.json({accessToken: 'a1', id: 7}, {headers: {'set-cookie': 'auth_rt=r1'}})
  const written = jest.spyOn(console, 'info').mockImplementation()
  requestLog.install()
  requestLog.isOn = true
  const headers = {authorization: 'Bearer a0', 'content-type': 'application/json'}
  const answer = await fetch('https://auth.example/login', {method: 'POST', headers, body: '{"email":"d@e.f","password":"p1"}'})
  expect(await answer.json()).toEqual({accessToken: 'a1', id: 7})
  // The line may be written after the caller has its answer, so one timer turn passes first.
  await new Promise(resolve => setTimeout(resolve))
  const line = JSON.stringify(written.mock.calls)
  expect(line).toMatch(/POST https:\/\/auth\.example\/login - 200.*d@e\.f/)
  expect(line).not.toMatch(/a0|a1|p1|r1/)
})
