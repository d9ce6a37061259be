import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useImperativeHandle, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {LeadType} from '@/core/constants/enquiry'
import {unescapeHtml} from '@/core/text/masking'
import {Button} from '@/design-system/button/Button'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {LineFill} from '@/design-system/icons/LineFill'
import {PaperPlaneSendOutline} from '@/design-system/icons/PaperPlaneSendOutline'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import type {Contact, ContactSheetRef} from './contactSheet'
import {EnquiryTokenAlert} from './EnquiryTokenAlert'
import {LeadConsent} from './LeadConsent'
import {useLeadAction} from './useLeadAction'
import {waysToContact} from './waysToContact'

const looks = {
  [LeadType.WhatsApp]: {text: 'chat_on_whatsapp', icon: <WhatsappOutline />, id: 'whatsappButton'},
  [LeadType.WhatsApp2]: {text: 'chat_on_whatsapp', icon: <WhatsappOutline />, id: 'whatsappButton'},
  [LeadType.Line]: {text: 'chat_on_line', icon: <LineFill />, id: 'lineButton'},
  [LeadType.ContactForm]: {text: 'send_enquiry', icon: <PaperPlaneSendOutline />, id: 'enquireButton'},
  [LeadType.Call]: {text: 'call', icon: <CallPhoneOutline />, id: 'callButton'},
} as const

/** The ways to reach the lister of a card. A screen has one sheet for all its cards. */
export const ContactAgentBottomSheet = observer(function ContactAgentBottomSheet({ref}: {ref: ContactSheetRef}) {
  const {t} = useLocale()
  const {appState} = useStore()
  const navigation = useNavigation()
  const ids = useAutomationTest().contactAgentActionSheetScreen
  // It stays while the sheet slides away.
  const [contact, setContact] = useState<Contact>()
  const [isVisible, setVisible] = useState(false)
  const {chat, contactBy} = useLeadAction({onLeave: () => setVisible(false), onChatFailed: open})

  function open(next: Contact) {
    setContact(next)
    setVisible(true)
  }
  function close() {
    chat.reset()
    setVisible(false)
  }
  useImperativeHandle(ref, () => ({
    present(next) {
      chat.reset()
      open(next)
    },
  }))

  const isEmailed = appState.country === 'th' && !contact?.listing.isDeveloperProject
  return (
    <VandraBottomModalWrapper isVisible={isVisible} title={t('contact_agent')} onClosePress={close}>
      {contact ? (
        <View style={styles.content}>
          <View>
            <Text typography="label/m">{unescapeHtml(contact.listing.agent?.name ?? '')}</Text>
            <Text typography="body/xs" color="text/active/secondary">
              {contact.listing.localizedTitle}
            </Text>
          </View>
          {chat.failure ? <EnquiryTokenAlert onActionPress={() => contactBy(LeadType.ContactForm, contact)} /> : null}
          {waysToContact(contact.listing, appState).map((way, index) => {
            const {text, icon, id} = looks[way]
            return (
              <Button
                key={way}
                type={index ? 'secondary' : 'primary'}
                loading={way === LeadType.WhatsApp && chat.isLoading}
                onPress={() => contactBy(way, contact)}
                {...injectViewId(ids[id])}
              >
                <Button.Icon>{icon}</Button.Icon>
                <Button.Text>{t(way === LeadType.ContactForm && isEmailed ? 'email' : text)}</Button.Text>
              </Button>
            )
          })}
          {appState.isLeadPrivacyConsentEnabled ? (
            <LeadConsent
              listing={contact.listing}
              onPrivacyPolicyPress={() => {
                close()
                navigation.navigate(ROUTES.PRIVACY_POLICY_LOGIN)
              }}
            />
          ) : null}
        </View>
      ) : null}
    </VandraBottomModalWrapper>
  )
})

const styles = StyleSheet.create({content: {gap: 12}})
