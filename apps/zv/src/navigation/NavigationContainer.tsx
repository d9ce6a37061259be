import {DefaultTheme, NavigationContainer as Container} from '@react-navigation/native'
import {useEffect, useState, type ReactNode} from 'react'
import {addBreadcrumb} from '@/core/report/captureException'
import {AppMetricsModule} from '@/platform/metrics'
import {PerformanceMonitor} from '../root/PerformanceMonitor'
import {followHistory, initialState} from './browser/history'
import './quietStateWarnings'
import {TopLevelNavigationService} from './TopLevelNavigationService'

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: 'transparent'}}
const documentTitle = {formatter: (options?: {title?: string}) => (options?.title ? `${options.title} · Zorvani` : 'Zorvani')}

export function NavigationContainer({children}: {children?: ReactNode}) {
  useState(() => void PerformanceMonitor.startTrace('navigationLoaded'))

  useEffect(followHistory, [])

  function onReady() {
    void PerformanceMonitor.stopTrace('navigationLoaded').then(
      milliseconds => AppMetricsModule.addMetric('navigationLoaded', milliseconds),
      () => {},
    )
  }

  function onStateChange() {
    addBreadcrumb({category: 'navigation', message: TopLevelNavigationService.currentRouteName()})
  }

  return (
    <Container
      ref={TopLevelNavigationService.navigationRef}
      initialState={initialState}
      theme={theme}
      documentTitle={documentTitle}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      {children}
    </Container>
  )
}
