import {lazy, Suspense, useState} from 'react'
import {useMaintenance} from '@/core/maintenance/useMaintenance'
import {useStore} from '@zv/base/hooks/useStore'
import {listingsServiceAnswers} from './listingsServiceAnswers'

const MaintenanceNotice = lazy(async () => ({default: (await import('./MaintenanceNotice')).MaintenanceNotice}))

/** Covers the app while the back-end is under maintenance. */
export function MaintenanceScreen() {
  const store = useStore()
  const [isLeft, setIsLeft] = useState(false)
  const isUnderMaintenance = useMaintenance(() => listingsServiceAnswers(store))
  if (!isUnderMaintenance || isLeft) return null
  return (
    <Suspense>
      <MaintenanceNotice onLeave={() => setIsLeft(true)} />
    </Suspense>
  )
}
