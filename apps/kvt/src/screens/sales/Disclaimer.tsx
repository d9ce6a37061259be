import {MarkedText} from '@/design-system/text/MarkedText'
import {openSitePage} from '@kvt/base/siteAddress'
import {t} from './texts'

const open = (index: number) => openSitePage(index ? 'past-sales' : 'terms-of-service')

/** Where the figures come from, and what they don't tell. */
export const Disclaimer = () => (
  <MarkedText typography="caption/xs" color="text/active/secondary" style={{padding: 16}} onLinkPress={open}>
    {t('disclaimer')}
  </MarkedText>
)
