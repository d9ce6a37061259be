/*
 * Turns one button into two ways of contact: the enquiry form for a developer's project, and the
 * contact sheet for other listings or wherever the sheet is asked for. The choice is made once, in
 * opensForm, and both the visibility check and the press follow it. The form way goes to the lead
 * gate, with an action that reports the lead and then opens the enquiry stack. The sheet way skips
 * that gate and presents the sheet through the caller's ref.
 */
import {useNavigation} from '@react-navigation/native'
import type {StyleProp, ViewStyle} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectViewId} from '@/core/automation/injectViewId'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import type {ContactOrigin, ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {useDeveloperLead} from '@zv/actions/contact/useDeveloperLead'
import {useLeadGating} from '@zv/actions/contact/useLeadGating'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Button, type ButtonProps} from '@zv/kit/controls/buttons/vandra-button/Button'
import type {Agent} from '@zv/listings/agents/Agent'
import {mapListingAgentToAgent} from '@zv/listings/agents/mapListingAgentToAgent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface LeadContactButtonProps extends ContactOrigin {
  id?: string
  listing: ListingRecord
  agent?: Agent
  contactSheetRef?: ContactSheetRef
  /** The sheet also for a developer's project. */
  shouldShowBottomSheetCTA?: boolean
  unitIndex?: number
  isFromDeeplink?: boolean
  isNewLaunch?: boolean
  buttonText?: string
  /**
   * When set, buttonType decides the look and theme is ignored.
   */
  withNewDesign?: boolean
  buttonType?: ButtonProps['type']
  theme?: 'WHITE' | 'PRIMARY'
  style?: StyleProp<ViewStyle>
}

/** Gets people in touch with the lister. It shows where there is something to open. */
export function LeadContactButton(props: LeadContactButtonProps) {
  const {
    id,
    listing,
    contactSheetRef,
    shouldShowBottomSheetCTA = false,
    buttonText,
    withNewDesign,
    buttonType,
    theme = 'WHITE',
    style,
  } = props
  const {t} = useLocale()
  const {appState} = useStore()
  const openForm = useEnquiryForm(props)
  const pass = useLeadGating({showLeadSuccessScreen: false})
  const {trackClickContactAgent} = useAnalytics()
  const {isDeveloperProject, isDeveloperUnitListing} = listing
  const {currentPage = AnalyticOrigin.ListingSearch, originPage, searchId, location, agent} = props
  const opensForm = Boolean(isDeveloperProject) && !shouldShowBottomSheetCTA
  const lister = agent ?? (listing.agent && mapListingAgentToAgent(listing.agent))
  // The form needs a lister but no sheet. The sheet way needs the ref, and for a project a lister
  // as well, so a project without an agent shows no button even when a sheet is at hand.
  if (opensForm ? !lister : !contactSheetRef || (isDeveloperProject && !lister)) return null

  function press() {
    if (opensForm) return pass({listing, leadType: LeadType.ContactForm, action: openForm})
    // Skipped for projects; on the form way their leads are reported by useDeveloperLead, inside
    // the gated action.
    if (!isDeveloperProject) trackClickContactAgent({currentPage, originPage, searchId, agent, listing})
    // While the ref is still empty, before the sheet is mounted, the press opens nothing.
    contactSheetRef?.current?.present({searchId, location, originPage, currentPage, agent, listing})
  }

  const isEnquiry = isDeveloperProject || (appState.developerUnitListingEnquiryEnabled && isDeveloperUnitListing)
  const title = buttonText ?? t(isEnquiry ? 'enquire' : 'contact_agent')
  const plainType = theme === 'PRIMARY' ? 'primary' : 'secondary'
  return (
    <Button small type={withNewDesign ? buttonType : plainType} style={[{minWidth: 30}, style]} onPress={press} {...injectViewId(id)}>
      <Button.Text>{title}</Button.Text>
    </Button>
  )
}

function useEnquiryForm({listing, agent, unitIndex, isFromDeeplink, isNewLaunch, ...origin}: LeadContactButtonProps) {
  const navigation = useNavigation<AppNavigation>()
  const report = useDeveloperLead()
  return () => {
    // The rest of the props still holds view matters such as style, so these four are picked by
    // name before anything goes on to the screen.
    const {currentPage = AnalyticOrigin.ListingSearch, originPage, searchId, location} = origin
    // Reports count this button's leads among sales and rents, those of new launches too.
    report({currentPage, originPage, searchId, listing, agent, isFromDeeplink})
    navigation.push(ROUTES.ENQUIRY_STACK, {
      searchId,
      location,
      originPage,
      currentPage,
      listing,
      unitIndex,
      isFromDeeplink,
      isNewLaunch,
      agent: agent ?? (listing.agent && mapListingAgentToAgent(listing.agent)),
    })
  }
}
