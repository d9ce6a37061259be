/*
 * Puts the app's navigators into the navigation root, ties them to the browser's history and
 * reports screen views. The first render starts a trace and builds the history, whose initial
 * state the root begins with. When the root is ready, and on each state change after that, `look`
 * passes the present sight and the one before it to the report.
 */
import {useEffect, useRef, useState, type ReactNode} from 'react'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {browserHistory} from '@/core/navigation/history/browserHistory'
import {NavigationRoot} from '@/core/navigation/NavigationRoot'
import {addBreadcrumb} from '@/core/report/captureException'
import {AppMetricsModule} from '@/platform/metrics'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useStore} from '@zv/base/hooks/useStore'
import {PerformanceMonitor} from '@zv/base/PerformanceMonitor'
import './quietStateWarnings'
import {isToCome, reportScreenView, type Sight} from './screen-views/reportScreenView'
import {type Screens, showScreens, site} from './screenTable'
import {TopLevelNavigationService} from './TopLevelNavigationService'

const {navigationRef, currentRouteName} = TopLevelNavigationService

interface NavigationContainerProps {
  screens: Screens
  children?: ReactNode
}

/** Holds everything that navigates, and keeps count of the screens that people see. */
export function NavigationContainer({screens, children}: NavigationContainerProps) {
  const analytics = useAnalytics()
  const store = useStore()
  const lastSight = useRef<Sight>({})
  // A state's initializer runs during the first render, so the trace starts before the children
  // render; an effect would run after them.
  useState(() => void PerformanceMonitor.startTrace('navigationLoaded'))
  // Built once: a later change of the `screens` prop has no effect here.
  const [history] = useState(() => {
    showScreens(screens)
    return browserHistory(navigationRef, site())
  })
  // Whatever `follow` returns serves as the effect's cleanup.
  useEffect(() => history.follow(), [history])

  function look() {
    // Read before the ref is overwritten, because the report runs later, when the ref may already
    // hold a newer sight.
    const before = lastSight.current
    const now: Sight = {name: currentRouteName(), state: navigationRef.getRootState()}
    // A sight still to come isn't remembered. After A, then B still to come, then C, the report
    // for C gets A as the one before.
    if (!isToCome(now, store)) lastSight.current = now
    addBreadcrumb({category: 'navigation', message: now.name})
    afterInteractions(() => reportScreenView(now, before, analytics, store))
  }

  function onReady() {
    look()
    // When the trace can't be stopped, the metric is left out and the empty handler swallows the
    // rejection.
    void PerformanceMonitor.stopTrace('navigationLoaded').then(
      milliseconds => AppMetricsModule.addMetric('navigationLoaded', milliseconds),
      () => {},
    )
  }

  return (
    <NavigationRoot navigation={navigationRef} initialState={history.initialState} onReady={onReady} onStateChange={look}>
      {children}
    </NavigationRoot>
  )
}
