/*
 * Shows a button that leads to the enquiry form for a project's developer, or nothing when neither
 * the agent prop nor the listing names a lister. A press goes to the lead gate, which is given
 * write as its action. That action tells the parent first and then pushes the enquiry stack. The
 * props that aren't unpacked ride along to that screen in origin.
 */
import {useNavigation} from '@react-navigation/native'
import type {StyleProp, ViewStyle} from 'react-native'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {Button} from '@/design-system/button/Button'
import type {ContactOrigin} from '@zv/actions/contact/contactSheet'
import {useLeadGating} from '@zv/actions/contact/useLeadGating'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {Agent} from '@zv/listings/agents/Agent'
import {mapListingAgentToAgent} from '@zv/listings/agents/mapListingAgentToAgent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface DSLContactButtonProps extends ContactOrigin {
  listing: ListingRecord
  agent?: Agent
  /**
   * Isn't unpacked below, so it reaches the enquiry screen through origin.
   */
  isNewLaunch?: boolean
  /** Somebody is about to write. */
  onPress?: () => void
  /** They have written, and go on looking around. */
  onExplorePress?: () => void
  style?: StyleProp<ViewStyle>
}

/** Writes to the developer who advertises a project. */
export function DSLContactButton({listing, agent, onPress, onExplorePress, style, ...origin}: DSLContactButtonProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const pass = useLeadGating({showLeadSuccessScreen: false})
  const lister = agent ?? (listing.agent && mapListingAgentToAgent(listing.agent))
  if (!lister) return null
  const write = () => {
    onPress?.()
    // The wrapper is a function in either case, so the screen can call it even when no
    // onExplorePress was given.
    navigation.push(ROUTES.ENQUIRY_STACK, {...origin, agent: lister, listing, handlers: {onExplorePress: () => onExplorePress?.()}})
  }
  return (
    <Button style={style} onPress={() => pass({listing, leadType: LeadType.ContactForm, action: write})}>
      <Button.Text>{t('contact_developer_now')}</Button.Text>
    </Button>
  )
}
