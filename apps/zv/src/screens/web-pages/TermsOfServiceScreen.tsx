/*
 * Shows the site's terms of service under a translated title and handles no messages from them.
 */
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'

export const TermsOfServiceScreen = () => (
  <SitePage model={useStore(pageMembers).termsOfServiceViewModel} title={useLocale().t('terms_of_service')} />
)
