import {render} from '@testing-library/react'
import type {ReactElement, ReactNode} from 'react'
import {TextConfigProvider} from './base/text/TextConfigProvider'
import {ThemeProvider} from './styles/theme'

const KitProviders = ({children}: {children?: ReactNode}) => (
  <ThemeProvider>
    <TextConfigProvider>{children}</TextConfigProvider>
  </ThemeProvider>
)

/** For tests: draws a component as a screen of the app would. */
export const renderInKit = (element: ReactElement) => render(element, {wrapper: KitProviders})
