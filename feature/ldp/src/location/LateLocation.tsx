import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {lateScreen} from '@/core/navigation/lateScreen'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'
import {failureReason} from '@/core/result-views/failureReason'
import {ResultFailure} from '@/core/result-views/ResultFailure'

/** A map is much code: it comes when the page nears the section. */
const Content = lateScreen(async () => {
  const [{Location}] = await Promise.all([import('./Location'), import('@/platform/map').then(({loadMap}) => loadMap())])
  return Location
}, Boundary)

export const LateLocation = () => (
  <View style={styles.section}>
    <Content />
  </View>
)

function Boundary({onRetry, children}: {onRetry: () => void; children: ReactNode}) {
  return (
    <ErrorBoundary
      fallback={({error, reset}) => (
        <ResultFailure
          isBrief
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

// As high as the title, the kinds of places and the map, so that the page doesn't jump.
const styles = StyleSheet.create({section: {minHeight: 480}})
