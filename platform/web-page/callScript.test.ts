import {runInNewContext} from 'node:vm'
import {callScript} from './callScript'

test('an answer reaches only the site that asked', () => {
  const answer = jest.fn()
  const script = callScript('https://www.zorvani.example/sg', 'answer', [undefined, 'a "token"'])
  for (const origin of ['https://ads.example', 'https://www.zorvani.example']) {
    runInNewContext(script, {location: {origin}, window: {answer}})
    expect(answer.mock.calls).toEqual(origin.includes('ads') ? [] : [[undefined, 'a "token"']])
  }
})
