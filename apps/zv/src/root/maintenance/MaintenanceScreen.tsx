import {lazy, Suspense} from 'react'
import {useMaintenance} from './useMaintenance'

const MaintenanceNotice = lazy(async () => ({default: (await import('./MaintenanceNotice')).MaintenanceNotice}))

/** Covers the app while the back-end is under maintenance. */
export function MaintenanceScreen() {
  if (!useMaintenance()) return null
  return (
    <Suspense>
      <MaintenanceNotice />
    </Suspense>
  )
}
