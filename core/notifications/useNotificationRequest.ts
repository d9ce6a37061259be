import {useEffect} from 'react'
import {Platform} from 'react-native'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'

async function ask() {
  const {PermissionType, requestPermission} = await import('@/platform/permissions')
  await requestPermission(PermissionType.Notifications)
}

/** Has the phone ask whether the app may show notifications, while that is open. Browsers answer to a press only. */
export function useNotificationRequest(isDue = true) {
  useEffect(() => {
    if (isDue && Platform.OS !== 'web') void afterFirstScreen().then(ask)
  }, [isDue])
}
