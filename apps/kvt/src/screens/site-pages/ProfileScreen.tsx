/*
 * Shows the site's profile page, goes back after a sign-out, and fetches the account again when
 * the screen is left by somebody still logged in.
 */
import {useEffect} from 'react'
import {Platform} from 'react-native'
import {OwnPage} from '@/core/account/OwnPage'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {useAudience} from '@/core/account/useAudience'
import {siteAddress} from '@kvt/base/siteAddress'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {useUser} from '@kvt/user/useUser'
import {KelmoraPage} from './KelmoraPage'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Profile: undefined
  }
}

/** What the site knows of the user, for them to change. */
export function ProfileScreen({navigation}: ScreenProps<'Profile'>) {
  const user = useUser()
  useAfterSignOut(() => navigation.goBack())
  // "Me" shows what was changed here.
  useEffect(() => () => void (user.isLoggedIn && user.refreshAccount()), [user])
  // `KelmoraPage` spreads its remaining props after its own `audience`, so the one given here
  // takes the place of `isLoggedIn`.
  return (
    <OwnPage>
      <KelmoraPage url={`${siteAddress('profile')}?platform=${Platform.OS}`} title="Profile" audience={useAudience()} />
    </OwnPage>
  )
}
