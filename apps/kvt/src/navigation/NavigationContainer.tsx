import {DefaultTheme, NavigationContainer as Container} from '@react-navigation/native'
import {useEffect, useState, type ReactNode} from 'react'
import {browserHistory} from '@/core/navigation/history/browserHistory'
import {navigationRef} from './navigationRef'
import {type Screens, showScreens, site} from './screenTable'

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: 'transparent'}}
const documentTitle = {formatter: (options?: {title?: string}) => (options?.title ? `${options.title} · Kelmora` : 'Kelmora')}

/** Holds everything that navigates. */
export function NavigationContainer({screens, children}: {screens: Screens; children?: ReactNode}) {
  const [history] = useState(() => {
    showScreens(screens)
    return browserHistory(navigationRef, site())
  })
  useEffect(() => history.follow(), [history])
  return (
    <Container ref={navigationRef} initialState={history.initialState} theme={theme} documentTitle={documentTitle}>
      {children}
    </Container>
  )
}
