import {StackActions} from '@react-navigation/native'
import {useEffect} from 'react'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {inAppBrowser} from '@/platform/in-app-browser'
import {linking} from '@/platform/linking'
import {leaveWindows} from '@/platform/modal/leaveWindows'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {linkTarget} from './linkTarget'

function open(link: string | null) {
  if (!link) return
  const target = linkTarget(link)
  // Phones hand over whole folders of the site.
  if (!target && link.startsWith(`${buildConfig.WEB_URL}/`)) void inAppBrowser.open(link).catch(() => {})
  if (!target || !isOffered(target.screen)) return
  leaveWindows()
  // Above whatever is open, also above a page of the same kind.
  const opening = StackActions.push(target.screen, target.params)
  if (navigationRef.isReady()) return navigationRef.dispatch(opening)
  const remove = navigationRef.addListener('ready', () => {
    remove()
    navigationRef.dispatch(opening)
  })
}

/** Opens what links lead to: the one that started the app, and those that come later. */
export function Links() {
  useEffect(() => {
    void linking.getInitialURL().then(open, () => {})
    return linking.subscribe(open)
  }, [])
  return null
}
