import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useLeaveAfterLogout} from './useLeaveAfterLogout'

/** What the site knows of the user, for them to change. */
export const ProfileScreen = observer(function ProfileScreen() {
  const {authModel, profileViewModel} = useStore(pageMembers)
  useLeaveAfterLogout()
  // Forms of the app begin with what was changed here.
  useEffect(() => () => void authModel.updateDetails(), [authModel])
  return (
    <SitePage
      model={profileViewModel}
      title={useLocale().t('my_profile')}
      audience={authModel.isLoggedIn}
      isForUsersOnly
      resets="covered"
    />
  )
})
