/*
 * Shows the site's property guides under a translated title and handles no messages from them.
 */
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'

export const PropertyGuidesScreen = () => (
  <SitePage model={useStore(pageMembers).propertyGuidesViewModel} title={useLocale().t('property_guides')} />
)
