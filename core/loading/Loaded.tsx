import {Observer} from 'mobx-react-lite'
import type {ComponentType, ReactNode} from 'react'
import type {Result} from '@/core/network/Result'
import {type FailureKind, failureKindOf} from './failureKindOf'

export interface FailedProps {
  failure: FailureKind
  onRetry: () => void
  /** There are rows beside it: one line and a small button will do. */
  isRow?: boolean
}

/** How the app says that something could not be had. */
export type Failed = ComponentType<FailedProps>

/** All that a screen shows as long as there is no content. */
export interface Stages {
  /** Has the shape of what is to come. */
  loading: ReactNode
  failed: Failed
  /** Shown for an answer that holds nothing; null where that can't be. */
  empty: ReactNode
}

interface LoadedProps<Value> extends Stages {
  /** A `Load` or a `PagedList`. */
  load: {readonly result: Result<Value>; again(): unknown}
  children: (value: NonNullable<Value>) => ReactNode
}

/** What a view model has loaded, or why it isn't there. `ResultLoader` does the same for atoms. */
export function Loaded<Value>({load, loading, failed: Failure, empty, children}: LoadedProps<Value>) {
  return (
    <Observer>
      {() => {
        const {result} = load
        if (result.status === 'loading') return <>{loading}</>
        if (result.status === 'failure') return <Failure failure={failureKindOf(result.exception)} onRetry={() => void load.again()} />
        return <>{isEmpty(result.data) ? empty : children(result.data!)}</>
      }}
    </Observer>
  )
}

const isEmpty = (value: unknown) => value == null || (Array.isArray(value) && value.length === 0)
