/*
 * Shows the privacy policy as a web page filling the screen, with the address taken from the
 * store's URL service.
 */
import {WebFrame} from '@/platform/web-frame'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'

export const ViewPrivacyPolicyScreen = () => (
  <WebFrame source={{uri: useStore().urlService.privacyPolicyUrl}} title={useLocale().t('privacy_policy')} style={{flex: 1}} />
)
