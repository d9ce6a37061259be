/*
 * Keeps the promise of the app's root in state and draws a blank view until it brings a component.
 * An error thrown below the boundary shows the failure view instead. Its retry starts again and
 * puts the new promise into the same state.
 */
import {type ComponentType, useLayoutEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {useArrival} from '@/core/async/useArrival'
import type {Container} from '@/core/container/Container'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'
import {GestureRoot} from '@/core/sheets/GestureRoot'
import {hideLaunchImage} from '@/platform/launch-image'
import {StartFailure} from './StartFailure'
import {startUp} from './startUp'

/** The app of the running product. It draws nothing until its start is through. */
export function modularApp(modules: {install(): Container}) {
  const start = startUp(modules.install)

  return function ModularApp() {
    // React calls start itself, for the first render; later renders keep that promise.
    const [root, setRoot] = useState(start)
    return (
      <GestureRoot>
        <SafeAreaProvider>
          <ErrorBoundary
            fallback={({error, reset}) => (
              <StartFailure
                error={error}
                retry={() => {
                  // With reset alone, Root would be given the same failed promise again.
                  setRoot(start())
                  reset()
                }}
              />
            )}
          >
            <Root coming={root} />
          </ErrorBoundary>
        </SafeAreaProvider>
      </GestureRoot>
    )
  }
}

function Root({coming}: {coming: Promise<ComponentType>}) {
  const App = useArrival(coming)
  return App ? <Started App={App} /> : <View style={styles.placeholder} />
}

function Started({App}: {App: ComponentType}) {
  // Waits for App's first commit, so the launch image isn't hidden while the placeholder is up.
  useLayoutEffect(hideLaunchImage, [])
  return <App />
}

const styles = StyleSheet.create({placeholder: {flex: 1}})
