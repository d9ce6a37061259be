import {useNavigation} from '@react-navigation/native'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {LeadType, Messenger} from '@/core/enquiry/enquiryTypes'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {LineColor} from '@/design-system/icons/LineColor'
import {constructMessage} from '@zv/actions/contact/constructMessage'
import type {ContactOrigin, ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {initiateLineChat, initiatePhoneCall, initiateWhatsappChat} from '@zv/actions/contact/startChat'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SmallButton} from '@zv/kit/controls/buttons/SmallButton'
import {CONSUMER_ICONS, type GlyphName} from '@zv/kit/icons/font/Icon'
import {useTheme} from '@zv/kit/styles/theme'
import {mapListingAgentToAgent} from '@zv/listings/agents/mapListingAgentToAgent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {infoStyles} from '../info/infoStyles'
import {LeadContactButton} from './LeadContactButton'

export interface ContactInfoProps extends ContactOrigin {
  listingTestIds?: Partial<Record<'contactAgentCTA' | 'emailButton' | 'lineButton' | 'whatsappButton' | 'callButton', string>>
  listing: ListingRecord
  contactSheetRef?: ContactSheetRef
  /** Runs the way of getting in touch that somebody chose, if they may. Without it there are no direct buttons. */
  onLeadPress?: (leadType: LeadType, leadAction: () => void) => void
  /** Called in place of the plain chat. */
  onWhatsAppPress?: (chat: {listing: ListingRecord; currentPage?: AnalyticOrigin}) => void
}

interface Way {
  title: TextKey
  /** LINE has a logo in place of a glyph. */
  icon?: GlyphName
  id?: string
  leadType: LeadType
  act: () => void
}

/** The ways to reach the lister of a card: one button for a sheet of them, or in older markets the ways themselves. */
export function ContactInfo({listingTestIds, listing, contactSheetRef, onLeadPress, onWhatsAppPress, ...origin}: ContactInfoProps) {
  const {t} = useLocale()
  const {appState} = useStore()
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(infoStyles)
  const navigation = useNavigation<AppNavigation>()
  const {agent} = listing
  const {currentPage = AnalyticOrigin.ListingSearch} = origin

  if (!appState.isLegacyLeadFlowSupported) {
    return (
      <LeadContactButton
        originPage={AnalyticOrigin.HomePage}
        location="ListingCard"
        {...origin}
        currentPage={currentPage}
        id={listingTestIds?.contactAgentCTA}
        listing={listing}
        contactSheetRef={contactSheetRef}
        style={styles.contact}
      />
    )
  }
  if (!onLeadPress) return null

  const {mobileNumber, lineId} = agent ?? {}
  function writeAs(): Way {
    if (appState.supportedMessenger === Messenger.Line && lineId) {
      const act = () => void initiateLineChat(lineId, t)
      return {title: 'line', id: listingTestIds?.lineButton, leadType: LeadType.Line, act}
    }
    if (appState.supportedMessenger === Messenger.WhatsApp && mobileNumber) {
      const chat = () => void initiateWhatsappChat(mobileNumber, constructMessage(listing, t))
      const act = onWhatsAppPress ? () => onWhatsAppPress({listing, currentPage: origin.currentPage}) : chat
      return {title: 'whatsapp', icon: CONSUMER_ICONS.WhatsApp, id: listingTestIds?.whatsappButton, leadType: LeadType.WhatsApp, act}
    }
    const act = () => {
      if (agent) navigation.navigate(ROUTES.ENQUIRY_STACK, {...origin, currentPage, listing, agent: mapListingAgentToAgent(agent)})
    }
    return {title: 'email', icon: CONSUMER_ICONS.Email, id: listingTestIds?.emailButton, leadType: LeadType.Email, act}
  }
  const ways = [writeAs()]
  if (mobileNumber) {
    const act = () => void initiatePhoneCall(mobileNumber, t)
    ways.push({title: 'call', icon: CONSUMER_ICONS.Call, id: listingTestIds?.callButton, leadType: LeadType.Call, act})
  }

  return (
    <View style={styles.buttons}>
      {ways.map(({title, icon, id, leadType, act}) => (
        <SmallButton
          key={title}
          id={id}
          title={t(title)}
          prefixIcon={icon}
          prefixComponent={icon ? undefined : <LineColor width={20} height={20} />}
          color={colors.zv_grey_darker}
          style={styles.button}
          onPress={() => onLeadPress(leadType, act)}
        />
      ))}
    </View>
  )
}
