/*
 * Renders a component for tests inside the safe area, theme and text providers.
 */
import {render} from '@testing-library/react'
import type {ReactElement, ReactNode} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {TextConfigProvider} from '../basics/text/TextConfigProvider'
import {ThemeProvider} from '../styles/theme'

/**
 * SafeAreaProvider holds its children back until it knows its measures; the initial ones let them
 * draw at once. The bottom inset of 34 enters toast margins, such as 34 + 16 in AlertToast.
 */
const KitProviders = ({children}: {children?: ReactNode}) => (
  <SafeAreaProvider initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 34, left: 0}}}>
    <ThemeProvider>
      <TextConfigProvider>{children}</TextConfigProvider>
    </ThemeProvider>
  </SafeAreaProvider>
)

/** For tests: draws a component as a screen of the app would. */
export const renderInKit = (element: ReactElement) => render(element, {wrapper: KitProviders})
