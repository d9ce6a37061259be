/*
 * Shows the feedback page to guests as well as users, as it sets neither isForUsersOnly nor
 * turnsGuestsAway.
 */
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useLeaveAfterLogout} from './useLeaveAfterLogout'

export function FeedbackScreen() {
  useLeaveAfterLogout()
  return <SitePage model={useStore(pageMembers).feedbackViewModel} title={useLocale().t('feedback')} />
}
