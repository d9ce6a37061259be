import {TRANSACTION_SITE, TRANSACTION_SITE_ADDRESS} from '@/core/insights/transactions/transactionSite'
import {MarkedText} from '@/design-system/text/MarkedText'
import {linking} from '@/platform/linking'
import {openSitePage} from '@kvt/base/siteAddress'
import {t} from './texts'

const links = [
  () => void linking.openURL(TRANSACTION_SITE_ADDRESS).catch(() => {}),
  () => openSitePage('terms-of-service'),
  () => openSitePage('past-sales'),
]

/** Where the figures come from, and what they don't tell. */
export const Disclaimer = () => (
  <MarkedText typography="caption/xs" color="text/active/secondary" style={{padding: 16}} onLinkPress={index => links[index]()}>
    {t('disclaimer', {site: TRANSACTION_SITE})}
  </MarkedText>
)
