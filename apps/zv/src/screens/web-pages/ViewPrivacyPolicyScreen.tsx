/*
 * Shows the site's privacy policy under a translated title and handles no messages from it.
 */
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'

export const ViewPrivacyPolicyScreen = () => (
  <SitePage model={useStore(pageMembers).privacyPolicyViewModel} title={useLocale().t('privacy_policy')} />
)
