/*
 * Registers the app's screens, ties navigation to the browser's history and draws the children
 * inside the navigation root.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {browserHistory} from '@/core/navigation/history/browserHistory'
import {NavigationRoot} from '@/core/navigation/NavigationRoot'
import {navigationRef} from './navigationRef'
import {type Screens, showScreens, site} from './screenTable'

/** Holds everything that navigates. */
export function NavigationContainer({screens, children}: {screens: Screens; children?: ReactNode}) {
  // A state initializer runs before the children are drawn. `showScreens` must come first, because
  // `site()` reads the table it fills.
  const [history] = useState(() => {
    showScreens(screens)
    return browserHistory(navigationRef, site())
  })
  useEffect(() => history.follow(), [history])
  return (
    <NavigationRoot navigation={navigationRef} initialState={history.initialState}>
      {children}
    </NavigationRoot>
  )
}
