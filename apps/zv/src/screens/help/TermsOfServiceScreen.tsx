/*
 * Shows the terms of service as a web page filling the screen, with the address taken from the
 * store's URL service.
 */
import {WebFrame} from '@/platform/web-frame'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'

export const TermsOfServiceScreen = () => (
  <WebFrame source={{uri: useStore().urlService.termsOfServiceUrl}} title={useLocale().t('terms_of_service')} style={{flex: 1}} />
)
