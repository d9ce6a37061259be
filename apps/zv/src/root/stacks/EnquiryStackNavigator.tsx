/*
 * Runs an enquiry about a listing, from the form to the one-time password page. The listing and
 * the switches in the app state decide whether the stack opens on the older e-mail form or on the
 * newer enquiry form. Both forms are registered with the same params and differ in when they are
 * titled as a message to a developer.
 */
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import type {AppState} from '@/core/older/AppState'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {LoaderProvider} from '@zv/base/providers/LoaderProvider'
import {ROUTES} from '@zv/base/routes/routes'
import {PromotedType} from '@zv/listings/listingConstants'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {VandraNavigationBar} from '@zv/navigation/bars/VandraNavigationBar'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {useListingMapper} from '@zv/navigation/useListingMapper'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

type LeadFlags = Pick<AppState, 'isLegacyLeadFlowSupported' | 'isDslType1AdsEnabled' | 'isDefFlowEnabled'>
type LeadListing = Pick<ListingRecord, 'isDeveloperProject' | 'promotedType'>

export const getInitialRouteName = ({isLegacyLead}: {isLegacyLead: boolean}) =>
  isLegacyLead ? ROUTES.EMAIL_AGENT_SCREEN : ROUTES.SEND_ENQUIRY_SCREEN

/** Developers' listings moved to the newer form one kind at a time. */
export function isLegacyLead({isDeveloperProject, promotedType}: LeadListing, flags: LeadFlags) {
  // Other listings depend on a single flag. Developers' listings have two, one for Type1 and one
  // for the rest, and a flag that is on means the newer form: a Type1 project with
  // isDslType1AdsEnabled set gives false and so opens SEND_ENQUIRY_SCREEN, whatever
  // isDefFlowEnabled says.
  if (!isDeveloperProject) return flags.isLegacyLeadFlowSupported
  return promotedType === PromotedType.Type1 ? !flags.isDslType1AdsEnabled : !flags.isDefFlowEnabled
}

export function EnquiryStackNavigator({route}: ScreenProps<'ENQUIRY_STACK'>) {
  const {t} = useLocale()
  const {appState} = useStore()
  const {closeButton, pageHeader} = useAutomationTest().sendEnquiryScreen
  const [initialParams] = useState(route.params)
  // The route can bring the listing as a record or as JSON. The mapped result is used for the
  // first route and for the titles alike, so the two cannot disagree.
  const listing = useListingMapper(initialParams?.listing, initialParams?.listingJson)
  const header = titleBar({leftButtonType: 'cancel', id: {leftButtonId: closeButton, titleId: pageHeader}})
  const toDeveloper = {title: t('contact_developer')}
  // Spreading false adds nothing, so the title is set only when the condition holds: for any
  // developer project on the older form, but only for Type1 on the newer one.
  const screens = useScreens('ENQUIRY_STACK', {
    EMAIL_AGENT_SCREEN: {initialParams, options: {headerShown: true, header, ...(listing.isDeveloperProject && toDeveloper)}},
    SEND_ENQUIRY_SCREEN: {
      initialParams,
      options: {headerShown: true, header, ...(listing.promotedType === PromotedType.Type1 && toDeveloper)},
    },
    OTP_SCREEN: {options: {headerShown: true, header: ({options}) => <VandraNavigationBar title={options.title ?? ''} />}},
  })
  return (
    <LoaderProvider>
      <Stack.Navigator
        initialRouteName={getInitialRouteName({isLegacyLead: isLegacyLead(listing, appState)})}
        screenOptions={{headerShown: false, ...cardOptions}}
      >
        {screens}
      </Stack.Navigator>
    </LoaderProvider>
  )
}
