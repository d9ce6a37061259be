/*
 * Checks that preloading a stack asks for its own code and its first screen's, but not for a later
 * screen's.
 */
import {screenOf} from './screenOf'
import {type Screens, showScreens} from './screenTable'

test('the code of a stack and of the screen that it opens with is asked for at once', () => {
  const asked: string[] = []
  // Never settles: the test looks only at what was asked for.
  const load = (name: string) => () => new Promise<never>(() => asked.push(name))
  showScreens({
    SEARCH_OPTIONS_STACK: {load: load('stack')},
    SEARCH_OPTIONS_SCREEN: {load: load('first'), in: 'SEARCH_OPTIONS_STACK'},
    SEARCH_BY_MRT: {load: load('later'), in: 'SEARCH_OPTIONS_STACK'},
  } as Partial<Screens> as Screens)
  void screenOf('SEARCH_OPTIONS_STACK').preload!()
  expect(asked.toSorted()).toEqual(['first', 'stack'])
})
