import type {ComponentType, ReactNode} from 'react'
import {View} from 'react-native'
import {lateScreen} from '@/core/navigation/lateScreen'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'
import {failureReason} from '@/core/result-views/failureReason'
import {BriefFailure} from '@/core/result-views/BriefFailure'

/** A section whose code comes when the page nears it. It is at least so high, so that the page doesn't jump. */
export function lateSection(load: () => Promise<ComponentType>, minHeight?: number) {
  const Content = lateScreen(load, Boundary)
  return () => (
    <View style={{minHeight}}>
      <Content />
    </View>
  )
}

function Boundary({onRetry, children}: {onRetry: () => void; children: ReactNode}) {
  return (
    <ErrorBoundary
      fallback={({error, reset}) => (
        <BriefFailure
          exception={error}
          reason={failureReason(error)}
          retry={() => {
            onRetry()
            reset()
          }}
        />
      )}
    >
      {children}
    </ErrorBoundary>
  )
}
