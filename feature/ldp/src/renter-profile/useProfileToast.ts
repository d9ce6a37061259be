import {useEffect} from 'react'
import {profileUpdateSubject} from '@/core/change-streams/changeStreams'
import {listingText} from '../texts/listingText'
import {ToastService} from '../toast/ToastService'

/** Who comes back from telling more of themselves is told that it has arrived. */
export function useProfileToast() {
  useEffect(() => {
    const updates = profileUpdateSubject.subscribe(() => ToastService.show({text: listingText('title_updated_preferences')}))
    return () => updates.unsubscribe()
  }, [])
}
