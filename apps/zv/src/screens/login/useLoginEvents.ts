import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {LoginEventAction, LoginPasswordType} from '@zv/analytics/vocabulary/login'
import {useStore} from '@zv/base/hooks/useStore'
import type {LoginParams} from '@zv/navigation/RouteParams'

interface Events {
  /** When the screen opens. */
  view?: LoginEventAction
  /** When somebody goes back without having signed in. */
  cancel?: LoginEventAction
}

/** Counts the steps of a login, each with who asked for it. */
export function useLoginEvents({productSource}: LoginParams, {view, cancel}: Events = {}) {
  const {trackLogin} = useAnalytics()
  const {authModel} = useStore()
  const navigation = useNavigation()
  const track = (eventAction: LoginEventAction, passwordType?: LoginPasswordType) => trackLogin({eventAction, passwordType, productSource})

  useEffect(() => {
    if (view) trackLogin({eventAction: view, productSource})
  }, [trackLogin, view, productSource])

  useEffect(() => {
    if (!cancel) return
    return navigation.addListener('beforeRemove', () => {
      if (!authModel.isLoggedIn) trackLogin({eventAction: cancel, productSource})
    })
  }, [navigation, authModel, trackLogin, cancel, productSource])

  return track
}
