/*
 * Shows the site's about us page under a translated title and handles no messages from it.
 */
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'

export const AboutUsScreen = () => <SitePage model={useStore(pageMembers).aboutUsViewModel} title={useLocale().t('about_us')} />
