import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {installationId} from '@/core/config/installationId'
import {buildConfig} from '@/platform/build-config'
import {engagement} from '@/platform/engagement'
import {useStore} from '../hooks/useStore'

/** Tells the engagement service whose phone this is. */
export const LoginObserver = observer(() => {
  const umstid = useStore().authModel.umstIds
  useEffect(() => {
    if (umstid) engagement.changeUser(umstid)
    engagement.addAlias(installationId(), `${buildConfig.COUNTRY}_anonymous_id`)
  }, [umstid])
  return null
})
