import {lazy, Suspense, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useMaintenance} from '@/core/maintenance/useMaintenance'
import {hiddenTab} from '@/core/navigation/tabs/hiddenTab'
import {useStore} from '@zv/base/hooks/useStore'

const MaintenanceNotice = lazy(async () => ({default: (await import('./MaintenanceNotice')).MaintenanceNotice}))

/** Covers the app while the back-end is under maintenance. Nobody gets to what lies below, by a screen reader either. */
export function MaintenanceScreen({children}: {children: ReactNode}) {
  const store = useStore()
  const [isLeft, setIsLeft] = useState(false)
  const isUnderMaintenance = useMaintenance(async () => (await import('./listingsServiceAnswers')).listingsServiceAnswers(store))
  const isCovered = isUnderMaintenance && !isLeft
  return (
    <>
      <View style={[StyleSheet.absoluteFill, isCovered && hiddenTab]}>{children}</View>
      {isCovered && (
        <Suspense>
          <MaintenanceNotice onLeave={() => setIsLeft(true)} />
        </Suspense>
      )}
    </>
  )
}
