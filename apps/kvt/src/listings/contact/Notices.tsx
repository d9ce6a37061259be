import {useState} from 'react'
import {MarkedText} from '@/design-system/text/MarkedText'
import {buildConfig} from '@/platform/build-config'
import {linking} from '@/platform/linking'
import {t} from './texts'

const openPage = (index: number) =>
  void linking.openURL(buildConfig.WEB_URL + ['/terms-of-service', '/privacy-policy'][index]).catch(() => {})

/** What somebody agrees to who gets in touch. */
export const ContactNotice = () => (
  <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={openPage}>
    {t('contact_disclaimer')}
  </MarkedText>
)

/** Says that messages take a way around, and what that means. */
export function ViaNotice() {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={() => setOpen(!isOpen)}>
        {t('whatsapp_business_lead_capture')}
      </MarkedText>
      {isOpen && (
        <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={openPage}>
          {t('whatsapp_business_pic_full_statement')}
        </MarkedText>
      )}
    </>
  )
}
