import {type Atom, useAtomValue} from 'jotai'
import {cloneElement, type ComponentType, createElement, isValidElement, type ReactElement, type ReactNode} from 'react'
import type {Result} from '@/core/network/Result'
import {failureReason} from './failureReason'
import {type FailureProps, ResultFailure} from './ResultFailure'
import {ResultLoadingIndicator} from './ResultLoadingIndicator'

type Slot = ReactElement | ComponentType

interface ResultLoaderProps {
  atom: Atom<Result<unknown>>
  /** Stands above the loading and the failure view only. */
  HeaderComponent?: Slot
  LoadingComponent?: Slot
  FailureComponent?: ComponentType<FailureProps>
  onRetry?: () => void
  /** The reason for errors that only the screen knows. */
  extraErrorReason?: (exception: unknown) => string | undefined
  children?: ReactNode
}

/** Draws its children once the result is there, and what goes on until then. */
export function ResultLoader(props: ResultLoaderProps) {
  const {atom, HeaderComponent, LoadingComponent = ResultLoadingIndicator, FailureComponent = ResultFailure, children} = props
  const {onRetry, extraErrorReason} = props
  const result = useAtomValue(atom)
  if (result.status === 'success') return children
  return (
    <>
      {HeaderComponent && draw(HeaderComponent)}
      {result.status === 'loading' ? (
        draw(LoadingComponent)
      ) : (
        <FailureComponent
          exception={result.exception}
          reason={failureReason(result.exception, extraErrorReason)}
          retry={() => onRetry?.()}
        />
      )}
    </>
  )
}

function draw(slot: Slot) {
  return isValidElement(slot) ? cloneElement(slot) : createElement(slot)
}
