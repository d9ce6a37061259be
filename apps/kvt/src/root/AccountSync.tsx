import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {login} from '@/core/account/login'
import {installationId} from '@/core/config/installationId'
import {engagement} from '@/platform/engagement'
import {init} from '@kvt/analytics/event'
import {setUserProperty} from '@kvt/analytics/setUserProperty'
import {leads} from '@kvt/listings/contact/leadRequest'
import {syncEngagement} from '@kvt/user/syncEngagement'
import {useUser} from '@kvt/user/useUser'

/** Keeps the services that count and write to people in step with who is signed in. */
export const AccountSync = observer(function AccountSync() {
  const {account, isLoggedIn} = useUser()
  useEffect(() => {
    init()
    const following = login.handovers.subscribe(init)
    engagement.addAlias(installationId(), 'kvt_anonymous_id')
    return () => following.unsubscribe()
  }, [])
  useEffect(() => {
    void leads.tellWaiting()
  }, [])
  useEffect(() => {
    // While the account is on its way, nobody knows more than before.
    if (!account && isLoggedIn) return
    setUserProperty(account)
    void syncEngagement(account)
  }, [account, isLoggedIn])
  return null
})
