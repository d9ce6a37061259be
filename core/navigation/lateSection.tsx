import {useEffect, useReducer, type ComponentType, type ReactNode} from 'react'
import {View} from 'react-native'
import {lateScreen} from '@/core/navigation/lateScreen'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'
import {failureReason} from '@/core/result-views/failureReason'

/** A section whose code comes when the page nears it. Until then its place is so high, so that the page hardly jumps. */
export function lateSection(load: () => Promise<ComponentType>, height?: number) {
  const Content = lateScreen(async () => {
    const Section = await load()
    return ({onShown}: {onShown: () => void}) => {
      useEffect(onShown, [onShown])
      return <Section />
    }
  }, Boundary)
  return () => {
    const [isShown, show] = useReducer(() => true, false)
    return (
      <View style={!isShown && {minHeight: height}}>
        <Content onShown={show} />
      </View>
    )
  }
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
