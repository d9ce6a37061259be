/*
 * Turns a use case into an atom: the factory gets `run`, which takes the use case from the root
 * container and invokes it, and `read`, which reads other atoms. The initial value stands until
 * the stream emits.
 */
import {atom, type Atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import type {Observable} from 'rxjs'
import type {Newable} from '@/core/container/injectable'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import type {Failure} from '@/core/network/Result'
import type {ObservableUseCase} from './ObservableUseCase'

type Run = <Args extends unknown[], Value>(useCase: Newable<ObservableUseCase<Args, Value>>, ...args: Args) => Observable<Value | Failure>

type Read = <Value>(source: Atom<Value>) => Value

/** The latest value of a use case's stream, followed for as long as a screen reads it. */
export function atomWithResult<Value, Initial>(factory: (run: Run, read: Read) => Observable<Value>, options: {initialValue: Initial}) {
  const source = atomWithObservable(
    get => {
      const container = get(getRootContainerAtom)
      // `get` itself serves as `read`, so an atom read in the factory becomes a dependency, and
      // its change starts a new run.
      return factory((useCase, ...args) => container.get(useCase).invoke(...args), get)
    },
    options as {initialValue: Value | Initial},
  )
  return atom(get => get(source) as Value | Initial)
}
