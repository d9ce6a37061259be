import {firstTurns, nextTurns, type TurnsEvent} from './useTurns'

test.each<[string, TurnsEvent[], string]>([
  ['a section waits for those above it', [1, 2], '...'],
  ['all come with the first', [1, 2, 0], '012'],
  ['none waits for ever', [1, 'timeIsUp'], '.1.'],
  ['one that is late pushes none down', [1, 'timeIsUp', 0], '.1.'],
  ['one that is late may still come last', [1, 'timeIsUp', 0, 2], '.12'],
  ['all have their place at the next visit', [1, 'timeIsUp', 0, 'visit'], '01.'],
])('%s', (_name, events, expected) => {
  const {shown} = events.reduce(nextTurns, firstTurns(3))
  expect(shown.map((isShown, section) => (isShown ? section : '.')).join('')).toBe(expected)
})
