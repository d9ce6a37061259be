/*
 * Presents the benefits of answering the loan questions and leads on to them. Before that it asks
 * the shared lead model whether the earlier answers still hold, and if so gives way to the landing
 * screen. The button sends a tracking event and then opens the questions, passing on whether the
 * visit began at the listings.
 */
import {useLayoutEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../financeMembers'
import {approvalTexts} from './texts/approvalTexts'
import {useMortgageSegmentEvent} from './useMortgageSegmentEvent'

/**
 * Merges this route's parameters into the shared interface; it exists for the type checker and
 * leaves nothing at run time.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    MORTGAGE_BENEFITS_SCREEN: {isFromListings?: boolean}
  }
}

export async function loadMortgageBenefitsScreen() {
  await approvalTexts.load()
  return MortgageBenefitsScreen
}

/** What somebody gains from answering a few questions about their loan. */
function MortgageBenefitsScreen({navigation, route}: ScreenProps<'MORTGAGE_BENEFITS_SCREEN'>) {
  const {t} = useLocale()
  const {ipaScreen: ids} = useAutomationTest()
  const {inPrincipleApprovalLeadModel: lead} = useStore(financeMembers)
  const {sendMortgageEvent} = useMortgageSegmentEvent()

  // Who has been through the questions lately sees what became of them.
  useLayoutEffect(() => {
    // A layout effect runs before the screen is painted, so the benefits do not flash up first.
    // Replacing, rather than navigating, keeps this screen from waiting behind the landing screen
    // on the way back. A request or skip from 10 days ago leads there; one from 31 days ago, or
    // none at all, stays here. The component is no observer and the effect depends on the model
    // object alone, so answers given later do not trigger it.
    if (!lead.resetToOnBoarding) navigation.replace(ROUTES.IN_PRINCIPLE_APPROVAL_LANDING_SCREEN)
  }, [lead, navigation])

  // The route may have come without parameters, in which case isFromListings is passed on as
  // undefined.
  function goToInPrincipleApprovalOnboardingScreen() {
    sendMortgageEvent('MortgageBenefits', 'LOCMortgageLandingStart', 'MortgageBenefits')
    navigation.navigate(ROUTES.IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN, {isFromListings: route.params?.isFromListings})
  }

  // Each number completes a text key, so a further benefit needs both a new number in the list and
  // a text whose key ends in it.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} typography="title/s">
          {t('in_principal_approval_benefits_title')}
        </Text>
        {([1, 2, 3, 4, 5] as const).map(number => (
          <View key={number} style={styles.line}>
            <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} color="icon/success/primary" />
            <Text typography="body/s" style={styles.text}>
              {t(`in_principal_approval_benefits_item_${number}`)}
            </Text>
          </View>
        ))}
        <Text typography="body/xs" color="text/active/secondary">
          {t('in_principal_approval_benefits_footer_text')}
        </Text>
      </ScrollView>
      <BottomShelf
        primaryLabel={t('in_principal_approval_benefits_footer_cta')}
        onPressPrimary={goToInPrincipleApprovalOnboardingScreen}
        primaryId={ids.letsGetStartedButton}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 16, padding: 16, paddingBottom: 32},
  line: {flexDirection: 'row', gap: 12},
  text: {flex: 1},
})
