import {MarkedText} from '@/design-system/text/MarkedText'
import {inAppBrowser} from '@/platform/in-app-browser'
import {linking} from '@/platform/linking'
import {siteAddress} from '@kvt/base/siteAddress'
import {t} from './texts'

const open = (index: number) =>
  void (index ? inAppBrowser.open(`${siteAddress()}/past-sales`) : linking.openURL(`${siteAddress()}/terms-of-service`)).catch(() => {})

/** Where the figures come from, and what they don't tell. */
export const Disclaimer = () => (
  <MarkedText typography="caption/xs" color="text/active/secondary" style={{padding: 16}} onLinkPress={open}>
    {t('disclaimer')}
  </MarkedText>
)
