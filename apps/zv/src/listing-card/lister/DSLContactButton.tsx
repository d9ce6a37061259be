import {useNavigation} from '@react-navigation/native'
import type {StyleProp, ViewStyle} from 'react-native'
import {LeadType} from '@/core/constants/enquiry'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {ContactOrigin} from '@zv/home-actions/contact/contactSheet'
import {useLeadGating} from '@zv/home-actions/contact/useLeadGating'
import {SmallButton} from '@zv/kit/controls/buttons/SmallButton'
import {useTheme} from '@zv/kit/styles/theme'
import type {Agent} from '@zv/listings/agents/Agent'
import {mapListingAgentToAgent} from '@zv/listings/agents/mapListingAgentToAgent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface DSLContactButtonProps extends ContactOrigin {
  listing: ListingRecord
  agent?: Agent
  /** Somebody is about to write. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** Writes to the developer who advertises a project. */
export function DSLContactButton({listing, agent, onPress, style, ...origin}: DSLContactButtonProps) {
  const {t} = useLocale()
  const {colors} = useTheme()
  const navigation = useNavigation<AppNavigation>()
  const {sendLead} = useLeadGating()
  const lister = agent ?? (listing.agent && mapListingAgentToAgent(listing.agent))
  if (!lister) return null
  const write = () => {
    onPress?.()
    navigation.push(ROUTES.ENQUIRY_STACK, {...origin, agent: lister, listing})
  }
  return (
    <SmallButton
      title={t('contact_developer_now')}
      numberOfTitleLine={1}
      color={colors.zv_white}
      buttonColor={colors.zv_brand_primary_high}
      withBorder={false}
      withThrottle
      style={style}
      onPress={() =>
        sendLead({
          title: t('lead_gate_developer_login_title'),
          leadType: LeadType.ContactForm,
          showLeadSuccessScreen: false,
          leadAction: write,
        })
      }
    />
  )
}
