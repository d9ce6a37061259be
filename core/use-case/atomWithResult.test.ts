/*
 * Drives `atomWithResult` with a use case whose stream the tests feed by hand. `follow` mounts the
 * atom, which runs the use case and files a subject in `answers` under its id; only then can a
 * test push numbers through it and read the atom.
 */
import {atom, createStore} from 'jotai'
import {Subject, concat, of, switchMap, throwError} from 'rxjs'
import {Container} from '@/core/container/Container'
import {injectable} from '@/core/container/injectable'
import {setUpContainer} from '@/core/container/rootContainer'
import {ConnectionError} from '@/core/network/errors'
import {Loading, success, type Result} from '@/core/network/Result'
import {atomWithResult} from './atomWithResult'
import {ObservableUseCase} from './ObservableUseCase'

const reported: unknown[] = []
const answers = new Map<string, Subject<number>>()

@injectable()
class CountUseCase extends ObservableUseCase<[string], Result<number>> {
  execute(id: string) {
    // Each run files a fresh subject, replacing an earlier one with the same id.
    const answer = new Subject<number>()
    answers.set(id, answer)
    // A negative number stands for an error: -1 for a lost connection, which is expected, any
    // other for an unexpected one.
    return answer.pipe(
      switchMap(value =>
        value < 0 ? throwError(() => (value === -1 ? new ConnectionError() : new Error('no'))) : concat(of(success(value))),
      ),
    )
  }

  onException(error: unknown, _report: unknown, id: string) {
    reported.push([id, error])
  }
}

function follow() {
  const store = createStore()
  setUpContainer(store, new Container())
  const id = atom('a')
  const result = atomWithResult((run, read) => run(CountUseCase, read(id)), {initialValue: Loading})
  // Without a subscriber the atom isn't mounted, and pushed numbers would reach nobody.
  const stop = store.sub(result, () => {})
  return {store, id, stop, value: () => store.get(result)}
}

test('shows the latest value and drops what an earlier run still answers', () => {
  const {store, id, value} = follow()
  expect(value()).toBe(Loading)
  answers.get('a')!.next(1)
  expect(value()).toEqual(success(1))
  store.set(id, 'b')
  // The run for "a" was dropped when the id changed, so this 2 must not show.
  answers.get('a')!.next(2)
  answers.get('b')!.next(3)
  expect(value()).toEqual(success(3))
})

test('an error is the last value; only the unexpected one is reported', () => {
  for (const [code, reports] of [
    [-1, 0],
    [-2, 1],
  ]) {
    // Both rounds share the array, so the first round's reports must not count in the second.
    reported.length = 0
    const {value} = follow()
    answers.get('a')!.next(1)
    answers.get('a')!.next(code)
    // The error has ended the stream, so the failure stays.
    answers.get('a')!.next(5)
    expect(value()).toMatchObject({status: 'failure'})
    expect(reported).toHaveLength(reports)
  }
})
