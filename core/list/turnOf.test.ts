import {startOf, turnOf} from './turnOf'

test.each([
  ['a finger that trembles changes nothing', [0, 40, 30, 60], false],
  ['who reads on goes down', [0, 60, 120], true],
  ['and still does when the list gives way a little', [0, 200, 150], true],
  ['who turns back has changed direction, wherever they are', [0, 900, 800], false],
  ['at the top there is no way down', [0, 100, 30, 0], false],
])('%s', (_, offsets, isDown) => expect(offsets.reduce(turnOf, startOf(0)).isDown).toBe(isDown))
